import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import * as AssetApi from 'App/Api/AssetApi';
import * as SkillsApi from 'App/Api/SkillsApi';
import { ToolbarActionType } from 'App/Components/Bars/Toolbar/ToolbarActionType';
import { t } from 'App/I18n/i18n';
import type { TemporaryAsset } from 'App/Mappers/Contribute/records';
import type { Skill } from 'App/Mappers/Skills/mappers';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { useRequest } from 'App/Requests/useRequest';
import { SkillChoice } from 'App/Screens/PostLogin/Skills/shared/SkillChoice';
import { useListSearch } from 'App/Screens/PostLogin/Skills/shared/useListSearch';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { useLeave } from 'App/Skeleton/useLeave';
import { removeContribution } from 'App/Store/Contribute/actions';
import { platformCall, platformLoad } from 'App/Store/core/platformCall';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

import { ContributeSpinner } from '../shared/ContributeSpinner';
import { useGoForward } from '../shared/useGoForward';

const getMatchingSkills = platformLoad(SkillsApi.getMatchingSkills);

const useSkillStep = (asset: TemporaryAsset, skills: readonly Skill[]) => {
  const leave = useLeave();
  const { goForward, tellIfGone } = useGoForward();
  const isLastStep = asset.isPrivate;
  const [save, isSaving] = useRequest(platformCall(AssetApi.updateAsset), {
    onDone: () => isLastStep && tellIfGone(t('mobile.Your content has been saved successfully')),
  });
  const [remove, isRemoving] = useRequest(removeContribution);
  const isBusy = isSaving || isRemoving;

  // A deletion that keeps failing must not keep the learner here: the second one leads out however it ends.
  const deletions = useRef(0);
  useEffect(() => {
    if (!isRemoving && deletions.current > 1) leave();
  }, [isRemoving, leave]);

  return {
    isBusy,
    isLastStep,
    onNext() {
      Keyboard.dismiss();
      const skillCodes = skills.map(({ code }) => code);
      save({ ...asset, skillCodes, users: [], channels: [] }, { onSuccess: () => goForward(asset) });
    },
    onBack() {
      if (isBusy) return;
      deletions.current += 1;
      remove({ id: asset.id }, { onSuccess: leave });
    },
  };
};

/** Asks which skills the new asset is about. Going back gives the asset up. */
export const ContributeSkillSelectionScreen = ({ route }: ScreenProps<typeof Screen.CONTRIBUTE_SKILL_SELECTION>) => {
  const [selected, setSelected] = useState<Skill[]>([]);
  const search = useListSearch<Skill>((searchText, callbacks) => getMatchingSkills({ searchText }, callbacks), {
    hasOpeningList: true,
  });
  const { isBusy, isLastStep, onNext, onBack } = useSkillStep(route.params.asset, selected);
  return (
    <ContributeSpinner isVisible={isBusy}>
      <Skeleton
        type="Navigation"
        title={t('skill.Assign skills')}
        homeIcon="arrow-left"
        onHomePress={onBack}
        offlineBannerType="Interactable"
        backgroundColor={ColorsHelper.get('color_layout_surface')}
        actions={[
          {
            type: ToolbarActionType.SIMPLE_ACTION,
            label: t(isLastStep ? 'standard.Save' : 'standard.Next'),
            disabled: isBusy,
            onPress: onNext,
          },
        ]}
      >
        <SkillChoice
          search={search}
          placeholder={t('mobile.Search')}
          selected={selected}
          onChangeSelected={setSelected}
        />
      </Skeleton>
    </ContributeSpinner>
  );
};
