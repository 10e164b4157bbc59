import { useState } from 'react';

import { useActionSheetContext } from 'App/Components/Overlays/ActionSheet/context';
import { Dialog } from 'App/Components/Overlays/ModalDialog/Dialog';
import { t } from 'App/I18n/i18n';
import type { Role, Skill } from 'App/Mappers/Skills/mappers';
import { useRequest } from 'App/Requests/useRequest';
import { setRoleSkills } from 'App/Store/Skills/actions';
import { ActionType } from 'App/Utils/Overlays/ActionType';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { LevelChoice } from '../shared/LevelChoice';

interface SkillProfile {
  role: Role | undefined;
  skills: readonly Skill[];
  /** A change builds on the list, which has to be the newest. */
  isReading: boolean;
}

/** The menu of a skill, and the dialog that it leads to: for another level, or before the skill is deleted. */
export const useSkillChange = ({ role, skills, isReading }: SkillProfile) => {
  const { openActionSheet } = useActionSheetContext();
  const [save, isSaving] = useRequest(setRoleSkills);
  /** With the level that is being chosen. */
  const [rated, setRated] = useState<Skill>();
  const [deleted, setDeleted] = useState<Skill>();

  const close = () => {
    setRated(undefined);
    setDeleted(undefined);
  };
  const saveSkills = (next: Skill[]) => role && save(role, next, { onSuccess: close });

  const start = (skill: Skill) => {
    // A save outlasts its dialog, and the next one has to build on it.
    if (isSaving) return;
    openActionSheet([
      {
        id: 'action::rating',
        type: ActionType.SIMPLE_ACTION,
        icon: 'thumbs',
        title: t('standard.Update Rating'),
        onPress: () => setRated(skill),
      },
      {
        id: 'action::delete',
        type: ActionType.SIMPLE_ACTION,
        icon: 'delete',
        title: t('standard.Delete'),
        disabled: skills.length === 1,
        onPress: () => setDeleted(skill),
      },
    ]);
  };

  const cancel = { text: t('standard.Cancel'), theme: 'secondary', action: close } as const;
  const confirm = { disabled: isReading, loading: isSaving };
  const dialog = (
    <>
      {rated && (
        <Dialog
          title={rated.name}
          content={
            <LevelChoice
              name={rated.name}
              expertise={rated.expertise}
              onChange={(expertise) => setRated({ ...rated, expertise })}
            />
          }
          onClose={close}
          buttons={[
            cancel,
            {
              ...confirm,
              text: t('standard.Save'),
              theme: 'primary',
              action: () => {
                trackUserActivity('SKILLS_PROFILE_UPDATE_LEVEL');
                saveSkills(
                  skills.map((skill) => (skill.code === rated.code ? { ...skill, expertise: rated.expertise } : skill)),
                );
              },
            },
          ]}
        />
      )}
      {deleted && (
        <Dialog
          title={t('mobile.Delete skill')}
          content={t(
            'mobile.If you delete the selected skill the platform will remove the content related to the skill from the My Skills channel and you will lose your progress on it In addition you will no longer receive updates on the content related to this skill Do you want to proceed?',
          )}
          onClose={close}
          buttons={[
            cancel,
            {
              ...confirm,
              text: t('standard.Delete'),
              theme: 'alert',
              action: () => {
                trackUserActivity('SKILLS_PROFILE_DELETE');
                saveSkills(skills.filter(({ code }) => code !== deleted.code));
              },
            },
          ]}
        />
      )}
    </>
  );
  return { start, dialog };
};
