import { useState } from 'react';
import { Keyboard } from 'react-native';

import * as SkillsApi from 'App/Api/SkillsApi';
import { ToolbarActionType } from 'App/Components/Bars/Toolbar/ToolbarActionType';
import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { NothingHere } from 'App/Components/Feedback/LoadState';
import { Spinner } from 'App/Components/Feedback/Spinner';
import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { t } from 'App/I18n/i18n';
import type { Role } from 'App/Mappers/Skills/mappers';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { useRequest } from 'App/Requests/useRequest';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { useLeave } from 'App/Skeleton/useLeave';
import { platformLoad } from 'App/Store/core/platformCall';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { setRoleSkills } from 'App/Store/Skills/actions';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { SearchedList } from '../shared/SearchedList';
import { useListSearch } from '../shared/useListSearch';

const getTexts = (isChange: boolean) =>
  isChange
    ? {
        title: t('standard.Change Job'),
        placeholder: t('mobile.Type in your new job'),
        action: t('standard.Done'),
        slate: {
          svg: 'OnTheWay',
          title: t('mobile.New career on the way?'),
          subtitle: t('mobile.Tell us your new job or the job you aspire to so we can recommend some skills for you'),
        },
      }
    : {
        title: t('skills.Job'),
        placeholder: t('skills.Job'),
        action: t('standard.Next'),
        slate: {
          svg: 'Working',
          title: t('skills.Help us finding the right skills for you'),
          subtitle: t(
            'skills.Start by telling us what is your job, so that we can help you find something new to learn to improve your skills',
          ),
        },
      };

const getRoleSuggestions = platformLoad(SkillsApi.getRoleSuggestions);

/** Asks for the learner's job: the first time on the way to her skills, later to change it at once. */
export const RoleSelectionScreen = ({ navigation }: ScreenProps<typeof Screen.ROLE_SELECTION>) => {
  const leave = useLeave();
  const isChange = useAppSelector(SessionReducerSelectors.getLoggedUserRole) !== undefined;
  const isEnabled = useAppSelector(SessionReducerSelectors.isSkillsEnabledFromKestruneSettings);
  const skills = useAppSelector(SessionReducerSelectors.getAllSkills);
  const search = useListSearch<Role>((searchText, callbacks) => getRoleSuggestions({ searchText }, callbacks), {
    hasOpeningList: false,
  });
  const [chosen, setChosen] = useState<Role>();
  const [save, isSaving] = useRequest(setRoleSkills);

  // Another search leaves nothing chosen that the learner doesn't see.
  const role = search.items.find((item) => item === chosen);
  const { title, placeholder, action, slate } = getTexts(isChange);
  const onPress = () => {
    if (!role) return;
    Keyboard.dismiss();
    if (!isChange) {
      navigation.navigate(Screen.SKILL_SELECTION, { type: 'DEFAULT', selectedRole: role });
      return;
    }
    trackUserActivity('SKILLS_PROFILE_CHANGE_JOB');
    save(role, skills, { onSuccess: leave });
  };

  const getBody = () => {
    if (!isEnabled) return <NothingHere />;
    if (isSaving) return <Spinner />;
    return (
      <SearchedList
        search={search}
        placeholder={placeholder}
        empty={<BlankSlate type="svg" {...slate} />}
        extraData={role}
        renderItem={(item) => (
          <ListSimpleItem
            type="radio"
            title={item.name}
            selected={item === role}
            onPress={() => setChosen(item)}
            testID={`item-${item.name}`}
          />
        )}
      />
    );
  };

  return (
    <Skeleton
      type="Navigation"
      title={title}
      homeIcon="arrow-left"
      onHomePress={leave}
      offlineBannerType="Interactable"
      backgroundColor={ColorsHelper.get('color_layout_surface')}
      actions={[{ type: ToolbarActionType.SIMPLE_ACTION, label: action, disabled: !role || isSaving, onPress }]}
    >
      {getBody()}
    </Skeleton>
  );
};
