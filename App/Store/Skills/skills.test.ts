import { expect, test } from 'vitest';

import * as SkillsApi from 'App/Api/SkillsApi';
import type { Role, Skill } from 'App/Mappers/Skills/mappers';
import { openSignedInStore } from 'sandbox/signedInStore';

import { platformLoad } from '../core/platformCall';
import { getUser } from '../Session/actions';
import { sessionTaskRows } from '../Session/sagas';
import { SessionReducerSelectors } from '../Session/selectors';
import * as Actions from './actions';
import { skillsTaskRows } from './sagas';

const open = async () => {
  const opened = await openSignedInStore([...skillsTaskRows, ...sessionTaskRows], { username: 'yara.haddad' });
  const { ask, store } = opened;
  const [role] = await ask<Role[]>((callbacks) =>
    platformLoad(SkillsApi.getRoleSuggestions)({ searchText: 'barista coach' }, callbacks),
  );
  const skills = await ask<Skill[]>((callbacks) =>
    platformLoad(SkillsApi.getMatchingSkills)({ roleCode: role!.code, searchText: 'milk' }, callbacks),
  );
  const save = () =>
    ask((callbacks) => Actions.setRoleSkills(role!, [{ ...skills[0]!, expertise: 'EXPERT' }], callbacks));
  const getProfile = () => {
    const { userOccupation, areasOfImprovement, isUserProfiledWithSkills } =
      SessionReducerSelectors.getKestruneSettings(store.getState()) ?? {};
    return {
      job: userOccupation?.name,
      skills: areasOfImprovement?.map(({ name, expertise }) => [name, expertise]),
      isComplete: isUserProfiledWithSkills,
    };
  };
  return { ...opened, role: role!, skills, save, getProfile };
};

const blank = { job: undefined, skills: undefined, isComplete: false };
const saved = { job: 'Barista Coach', skills: [['Milk steaming', 'EXPERT']], isComplete: true };

test('what a learner saves is in her record at once and after the next read', async () => {
  const { ask, save, getProfile, person } = await open();
  expect(getProfile()).toEqual(blank);
  await save();
  expect(getProfile()).toEqual(saved);
  await ask((callbacks) => getUser(String(person.id), callbacks));
  expect(getProfile()).toEqual(saved);
});

test('it is there too when the record can’t be read again', async () => {
  const { sandbox, save, getProfile } = await open();
  sandbox.disturb('GET /manage/v1/user/session', { status: 500 });
  await save();
  expect(getProfile()).toEqual(saved);
});

test('a refusal with status 200 is a failure and changes nothing', async () => {
  const { sandbox, save, getProfile } = await open();
  sandbox.disturb('PUT /manage/v1/objectives/profile', { status: 200, body: { data: { success: false } } });
  await expect(save()).rejects.toMatchObject({ code: 0 });
  expect(getProfile()).toEqual(blank);
});

test('a skill that was never rated is sent as a beginner’s; suggestions are those of the job', async () => {
  const { ask, sandbox, role, skills } = await open();
  await ask((callbacks) => Actions.setRoleSkills(role, skills, callbacks));
  expect(sandbox.received('PUT /manage/v1/objectives/profile').at(-1)?.body).toEqual({
    areas_of_improvement: [
      { id: skills[0]?.id, code: 'milk-steaming', name: 'Milk steaming', expertise: 1, isSelected: true },
    ],
    occupation: {
      id: role.id,
      code: 'barista-coach',
      name: 'Barista Coach',
      is_custom: false,
      canonical_code: 'barista-coach',
      canonical_name: 'Barista Coach',
    },
  });
  const suggested = await ask<Skill[]>((callbacks) =>
    platformLoad(SkillsApi.getSkillsSuggestions)({ roleCode: role.code }, callbacks),
  );
  expect([suggested.length, suggested[0]?.name]).toEqual([25, 'Coffee tasting']);
});
