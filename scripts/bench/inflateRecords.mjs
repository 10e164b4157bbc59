/** Runs in the page: makes 50 courses of 100 objects out of the two that are downloaded. A fifth are SCORM chapters. */
export const inflateRecords = async () => {
  const database = await new Promise((resolve) => {
    indexedDB.open('zelmo').addEventListener('success', ({ target }) => resolve(target.result));
  });
  const ask = (mode, send) =>
    new Promise((resolve) => {
      send(database.transaction('lists', mode).objectStore('lists')).addEventListener('success', ({ target }) =>
        resolve(target.result),
      );
    });
  const names = ['Course', 'CourseStatus', 'CourseMetadata', 'Resource', 'Tracking'];
  const lists = await Promise.all(
    names.map(async (name) => JSON.parse(await ask('readonly', (store) => store.get(name)))),
  );
  const [courses, statuses, maps, resources, trackings] = lists;
  const { originalDomain, userId } = statuses[0];
  const cmiList = [
    { key: 'cmi.suspend_data', value: 'x'.repeat(2000) },
    ...Array.from({ length: 25 }, (_, index) => ({ key: `cmi.interactions.${index}.result`, value: 'correct' })),
  ];
  const add = (list, fields, ...key) =>
    list.push({ ...list[0], ...fields, primaryKey: JSON.stringify([originalDomain, ...key]) });

  for (let number = 1; number <= 48; number += 1) {
    const courseId = String(-number);
    const tree = Array.from({ length: 104 }, (_, place) => ({
      ...courses[0].tree[0],
      loId: `${number}00${place}`,
      resourceId: `${number}-${place}`,
      type: place % 5 ? 'video' : 'scormorg',
    }));
    add(courses, { courseId, tree, name: `Downloaded course ${number}` }, courseId);
    add(
      statuses,
      { courseId, tree: tree.map(({ loId }) => ({ loId, status: 'completed', locked: false })) },
      courseId,
      userId,
    );
    add(
      maps,
      { courseId, tree: tree.map(({ loId }) => ({ loId, downloaded: true, prerequisites: [] })) },
      courseId,
      userId,
    );
    for (const { loId, resourceId, type } of tree) {
      const tracks =
        type === 'video' ? { bookmark: 12 } : { scoItems: [{ scoId: '1', cmiList, originalTotalTime: 'PT1H' }] };
      add(resources, { resourceId, type }, resourceId, type);
      add(trackings, { courseId, loId, resourceId, type, tracks }, userId, courseId, loId);
    }
  }
  for (const [index, name] of names.entries()) {
    const rows = lists[index];
    for (let place = 0; place * 25 < rows.length; place += 1) {
      const piece = JSON.stringify(rows.slice(place * 25, (place + 1) * 25)).slice(1, -1);
      await ask('readwrite', (store) => store.put(piece, [name, place]));
    }
    await ask('readwrite', (store) => store.put(Math.random(), name));
  }
  database.close();
  return { rows: trackings.length, bytes: JSON.stringify(trackings).length };
};

/** Runs in the page. */
export const findInRecords = (text) =>
  new Promise((resolve) => {
    indexedDB.open('zelmo').addEventListener('success', ({ target }) => {
      const all = target.result.transaction('lists').objectStore('lists').getAll();
      all.addEventListener('success', () => resolve(all.result.some((value) => String(value).includes(text))));
    });
  });
