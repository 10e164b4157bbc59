import { useMemo, useState } from 'react';
import { Keyboard } from 'react-native';

import * as SkillsApi from 'App/Api/SkillsApi';
import { ToolbarActionType } from 'App/Components/Bars/Toolbar/ToolbarActionType';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { t } from 'App/I18n/i18n';
import type { Skill } from 'App/Mappers/Skills/mappers';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { platformLoad } from 'App/Store/core/platformCall';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { SKILLS_LIMIT } from 'App/Utils/Constants/sizes';

import { getLimitNotice } from '../shared/limitNotice';
import { SkillChoice } from '../shared/SkillChoice';
import { useListSearch } from '../shared/useListSearch';

const getMatchingSkills = platformLoad(SkillsApi.getMatchingSkills);
const getSkillsSuggestions = platformLoad(SkillsApi.getSkillsSuggestions);

/** New skills for the learner, among those of her job. She rates them next. */
export const SkillSelectionScreen = ({ navigation, route }: ScreenProps<typeof Screen.SKILL_SELECTION>) => {
  const { selectedRole: role } = route.params;
  const tell = useTell();
  const toggles = useAppSelector(AppConfigReducerSelectors.getFeatureToggles);
  const owned = useAppSelector(SessionReducerSelectors.getAllSkills);
  const [selected, setSelected] = useState<Skill[]>([]);
  const search = useListSearch<Skill>(
    (text, callbacks) =>
      text
        ? getMatchingSkills({ roleCode: role.code, searchText: text }, callbacks)
        : getSkillsSuggestions({ roleCode: role.code }, callbacks),
    { hasOpeningList: RemoteConfig.get('SKILLS_SUGGESTIONS_ENABLED', { toggles }) },
  );
  const items = useMemo(
    () => search.items.filter((item) => !owned.some(({ code }) => code === item.code)),
    [search.items, owned],
  );

  const allowance = SKILLS_LIMIT - owned.length;
  const onNext = () => {
    Keyboard.dismiss();
    if (selected.length > allowance) tell(getLimitNotice(), { isError: true });
    else navigation.navigate(Screen.SKILLS_RATING, { role, skills: selected });
  };
  return (
    <Skeleton
      type="Navigation"
      title={t('standard.Skills')}
      homeIcon="arrow-left"
      onHomePress={navigation.goBack}
      offlineBannerType="Interactable"
      backgroundColor={ColorsHelper.get('color_layout_surface')}
      actions={[
        {
          type: ToolbarActionType.SIMPLE_ACTION,
          label: t('standard.Next'),
          disabled: selected.length === 0,
          onPress: onNext,
        },
      ]}
    >
      <SkillChoice
        search={{ ...search, items }}
        placeholder={t('mobile.Search skills you are interested in')}
        openingTitle={t('mobile.Suggestions for your job')}
        selected={selected}
        onChangeSelected={setSelected}
        allowance={allowance}
      />
    </Skeleton>
  );
};
