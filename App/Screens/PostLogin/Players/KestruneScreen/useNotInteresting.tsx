import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import * as AssetApi from 'App/Api/AssetApi';
import { Checkbox } from 'App/Components/Inputs/Checkbox';
import { useConfirm } from 'App/Components/Overlays/ModalDialog/useConfirm';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { ContentExclusion } from 'App/Mappers/Asset/records';
import type { CuratedContent } from 'App/Navigation/RouteInputs';
import { toExcludedNotice } from 'App/Pages/Curation/excludedNotice';
import { KeyValueStorage } from 'App/Platform/KeyValueStorage';
import { useRequest } from 'App/Requests/useRequest';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { platformCall } from 'App/Store/core/platformCall';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { Spacing } from 'App/Theme/Metrics';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

/** A dialog's content is drawn once, so the box keeps its own tick and tells the screen of it. */
const Explanation = ({ wasTicked, onTick }: { wasTicked: boolean; onTick: (isTicked: boolean) => void }) => {
  const [isTicked, setIsTicked] = useState(wasTicked);
  const label = t('mobile.Do not ask me again');
  const toggle = () => {
    setIsTicked(!isTicked);
    onTick(!isTicked);
  };
  return (
    <View style={styles.explanation}>
      <TypographyText>
        {t(
          'mobile.It will be hidden and your action will help the platform to track unwanted content and to improve future content suggestions',
        )}
      </TypographyText>
      <Checkbox
        label={label}
        checked={isTicked}
        testID={`checkbox-noGroup-${label}-notRequired-${isTicked ? 'selected' : 'unselected'}`}
        onPress={toggle}
      />
    </View>
  );
};

/** Asks, tells the platform, offers to undo it, and leaves the page unless the learner does. */
export const useNotInteresting = (item: CuratedContent) => {
  const navigation = useNavigation();
  const confirm = useConfirm();
  const { showSnackbar } = useSnackbarContext();
  const [mark, isMarking] = useRequest(platformCall(AssetApi.markKestruneContentNotInteresting));
  const [undo] = useRequest(platformCall(AssetApi.undoMarkKestruneContentNotInteresting));
  const aliasDomain = useAppSelector(AppConfigReducerSelectors.getAliasDomain);
  const userId = useAppSelector(SessionReducerSelectors.getLoggedUserId);
  const dontAskKey = `${aliasDomain}-${userId}`;
  const isTicked = useRef(false);
  const offer = useRef<ContentExclusion>(undefined);

  const offerUndo = (exclusion: ContentExclusion) => {
    offer.current = exclusion;
    trackUserActivity('VD_KR_MARK_CONTENT_NOT_INTERESTING');
    const undoExclusion = () => {
      offer.current = undefined;
      trackUserActivity('VD_UNDO_MARK_CONTENT_NOT_INTERESTING');
      undo({ exclusionId: exclusion.id });
    };
    showSnackbar({
      ...toExcludedNotice(undoExclusion),
      onClose() {
        if (offer.current === exclusion && navigation.isFocused()) navigation.goBack();
      },
    });
  };
  const send = () =>
    mark(
      {
        assetId: item.id,
        title: item.title,
        description: item.description ?? '',
        linkUrl: item.uri,
        skill: item.areasOfImprovement?.[0]?.areaOfImprovementId ?? '',
      },
      { onSuccess: offerUndo },
    );
  const proceed = () => {
    send();
    if (isTicked.current) KeyValueStorage.setItem(dontAskKey, 'true');
  };
  const start = () => {
    if (KeyValueStorage.getItem(dontAskKey) === 'true') return send();
    confirm({
      title: t('mobile.Do you want to mark this content as not interesting?'),
      content: <Explanation wasTicked={isTicked.current} onTick={(tick) => (isTicked.current = tick)} />,
      label: t('mobile.Proceed'),
      action: proceed,
    });
  };
  return [start, isMarking] as const;
};

const styles = StyleSheet.create({ explanation: { gap: Spacing.xs } });
