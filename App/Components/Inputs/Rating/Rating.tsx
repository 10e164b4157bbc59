import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextButton } from 'App/Components/Buttons/Button';
import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog/context';
import { t } from 'App/I18n/i18n';
import { Spacing } from 'App/Theme/Metrics';
import type { DefaultDialogParams } from 'App/Utils/Overlays/Overlays.types';

import { Stars } from './Stars';

export interface RatingProps {
  size?: string;
  selectedStars?: number;
  totalStars?: number;
  /** The rating is being sent. */
  loading?: boolean;
  enableRating?: boolean;
  /** `close` closes the dialog. */
  onRatingSubmit?: (stars: number, close: () => void) => void;
}

/** The stars of a content, and the dialog in which the reader gives some. */
export const Rating = ({
  size = 'sm',
  selectedStars = 0,
  totalStars = 5,
  loading = false,
  enableRating = false,
  onRatingSubmit,
}: RatingProps) => {
  const { showModalDialog, hideModalDialog, updateContentModalDialog } = useModalDialogContext();
  const [isOpen, setIsOpen] = useState(false);
  const [stars, setStars] = useState(0);

  const close = () => {
    setIsOpen(false);
    hideModalDialog();
  };
  const getDialog = (chosen: number, busy: boolean): DefaultDialogParams => ({
    type: 'default',
    title: t('mobile.Do you like this content?'),
    dismissable: !busy,
    onClose: close,
    content: (
      <View style={styles.dialog}>
        <Stars totalStars={totalStars} onRating={setStars} testID="rating-stars" />
      </View>
    ),
    buttons: [
      { text: t('app5813.Cancel'), type: 'text', theme: 'secondary', disabled: busy, action: close },
      {
        text: t('mobile.Rate now'),
        type: 'text',
        theme: 'primary',
        disabled: chosen === 0,
        loading: busy,
        action: () => onRatingSubmit?.(chosen, close),
      },
    ],
  });
  const open = () => {
    setStars(0);
    setIsOpen(true);
    showModalDialog(getDialog(0, false));
  };
  const update = useEffectEvent((chosen: number, busy: boolean) => {
    if (isOpen) updateContentModalDialog(getDialog(chosen, busy));
  });
  useEffect(() => update(stars, loading), [stars, loading]);

  if (selectedStars === 0 && !enableRating) return null;
  return (
    <View style={styles.rating}>
      {/* Empty stars would say that it is bad, and not that nobody has rated it. */}
      {selectedStars > 0 && (
        <Stars readOnly showValue size={size} selectedStars={selectedStars} totalStars={totalStars} />
      )}
      {enableRating && (
        <View style={styles.button}>
          <TextButton label={t('mobile.Rate this content')} onPress={open} testID="rate_content" />
        </View>
      )}
    </View>
  );
};

const BUTTON_PADDING = 12;

const styles = StyleSheet.create({
  rating: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Spacing.xs + BUTTON_PADDING },
  // On a line of its own the label begins where the stars do.
  button: { marginStart: -BUTTON_PADDING },
  dialog: { alignItems: 'center', paddingVertical: Spacing.xs },
});
