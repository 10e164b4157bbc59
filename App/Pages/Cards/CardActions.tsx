import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { loadingProperties } from 'App/Components/Accessibility/properties';
import { IconButton } from 'App/Components/Buttons/IconButton';
import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { ProgressRing } from 'App/Components/Feedback/ProgressRing';
import { SpinnerRing } from 'App/Components/Feedback/Spinner';
import { FontIcon } from 'App/Components/Media/FontIcon';
import { t } from 'App/I18n/i18n';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Icons } from 'App/Theme/Icons';

import type { CardAction, CardSubAction } from './CardData.types';

interface CardActionsProps {
  cardAction?: CardAction | undefined;
  cardSubAction?: CardSubAction | undefined;
  title: string;
}

/** Room that each takes beside the others. */
export const ACTION_SIZE = 36;

const Turning = ({ id }: { id: string }) => (
  <View {...loadingProperties()} testID={id} style={styles.place}>
    <SpinnerRing size={18} thickness={2} color={ColorsHelper.get('color_choice_knob_active')} />
  </View>
);

const Stoppable = ({ id, progress, onPress }: { id: string; progress: number; onPress: () => void }) => (
  <RippleTouchable
    testID={id}
    accessibilityLabel={t('standard.Cancel')}
    hitSlop={4}
    onPress={onPress}
    style={[styles.place, styles.round]}
  >
    <ProgressRing
      size={20}
      progress={progress}
      color={ColorsHelper.get('color_choice_knob_active')}
      trackColor={ColorsHelper.get('color_loading_neutral')}
    >
      <FontIcon name="stop" size={10} />
    </ProgressRing>
  </RippleTouchable>
);

/** The controls of a card. They answer presses of their own, also on a card that doesn't. */
export const CardActions = memo(({ cardAction, cardSubAction, title }: CardActionsProps) => {
  const id = title || 'card-title';
  const loadingId = `${id}-action-loading`;
  return (
    <>
      {cardSubAction?.type === 'CONTENT-DOWNLOADED' && (
        <View testID={`${id}-icon-downloaded`} style={styles.place}>
          <FontIcon name={Icons.get('phone')} size={18} accessibilityLabel={t('mobile.Already downloaded')} />
        </View>
      )}
      {cardSubAction?.type === 'INDETERMINATE-SPINNER' && <Turning id={loadingId} />}
      {cardAction?.type === 'ELLIPSIS-VERT' && (
        <IconButton
          name={Icons.get('more-vert')}
          size="sm"
          onPress={cardAction.onPress}
          testID={`card-ellipsis-${id}`}
          accessibilityLabel={`${t('admin.Options')}, ${title}`}
        />
      )}
      {cardAction?.type === 'PROGRESS-SPINNER' && cardAction.progress > 0 && (
        <Stoppable id={loadingId} progress={cardAction.progress} onPress={cardAction.onPress} />
      )}
      {cardAction?.type === 'INDETERMINATE-SPINNER' && <Turning id={loadingId} />}
    </>
  );
});

const styles = StyleSheet.create({
  place: { width: ACTION_SIZE, height: ACTION_SIZE, alignItems: 'center', justifyContent: 'center' },
  round: { borderRadius: ACTION_SIZE / 2 },
});
