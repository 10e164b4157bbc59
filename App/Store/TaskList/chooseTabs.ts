import type { TaskListTabs } from 'App/Mappers/Pages/widgetSettings';
import { getOwn } from 'App/Utils/Basics/getOwn';
import { USER_LEVEL } from 'App/Utils/Constants/accounts';

type Level = keyof TaskListTabs;

const powerUserLevels: Level[] = ['learner', 'admin', 'expert', 'instructor'];
const levelsOfUsers: Record<string, Level[]> = {
  [USER_LEVEL.USER]: ['learner'],
  [USER_LEVEL.POWER_USER]: powerUserLevels,
  [USER_LEVEL.SUPER_ADMIN]: [...powerUserLevels, 'superadmin'],
};

/** The kinds of task that concern a user of this level. What everybody learns by counts as the learner's alone. */
export const chooseTabs = (tabs: TaskListTabs, userLevel: string): TaskListTabs => {
  const levels = getOwn(levelsOfUsers, userLevel) ?? [];
  const pick = (level: Level) => (levels.includes(level) ? tabs[level] : []);
  const learner = pick('learner');
  const pickOthers = (level: Level) => pick(level).filter((kind) => !learner.includes(kind));
  return {
    learner,
    admin: pickOthers('admin'),
    expert: pickOthers('expert'),
    instructor: pickOthers('instructor'),
    superadmin: pickOthers('superadmin'),
  };
};
