export type PlatformKind = 'everything' | 'maintenance' | 'blocked' | 'spaces' | 'classic';

export interface Platform {
  kind: PlatformKind;
  /** "http://localhost:4000" */
  address: string;
  /** "localhost:4000", what the platform calls its own domain */
  host: string;
  /** "http://localhost:4010": the origin of all that is not the platform's own, such as content, storage and tools. */
  foreignAddress: string;
  /** The same server by another name, "http://127.0.0.1:4010": a site that must never see the learner's keys. */
  strangerAddress: string;
}

/** Sample data of one feature. Each platform gets its own copy, made when it is first asked for. */
export interface DataDefinition<Data extends object> {
  create: (platform: Platform) => Data;
}

export const defineData = <Data extends object>(create: (platform: Platform) => Data): DataDefinition<Data> => ({
  create,
});

/** Gives a feature's data; changing them changes what the platform answers. */
export type ReadData = <Data extends object>(definition: DataDefinition<Data>) => Data;

const copy = (data: object): object => {
  try {
    // A clone has the fields alone.
    return Object.setPrototypeOf(structuredClone(data), Object.getPrototypeOf(data));
  } catch {
    // An archive that is still being packed can't be cloned, and no request changes it.
    return data;
  }
};

export const createDataReader = (platform: Platform) => {
  let copies = new Map<unknown, object>();
  const read: ReadData = <Data extends object>(definition: DataDefinition<Data>): Data => {
    const own = copies.get(definition) ?? definition.create(platform);
    copies.set(definition, own);
    // Only `create` of this very definition puts something under its key.
    return own as Data;
  };
  const keep = () => {
    const kept = new Map([...copies].map(([definition, own]) => [definition, copy(own)]));
    return () => void (copies = kept);
  };
  return { read, keep };
};
