import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { TopLayer } from 'App/Components/Overlays/Overlay/TopLayer';
import { useBackKey } from 'App/Components/Overlays/Overlay/useBackKey';
import { ElevationStyles } from 'App/Components/shared/ElevationStyles';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { i18n, t } from 'App/I18n/i18n';
import { DateTimePicker } from 'App/Platform/DateTimePicker';
import type { PickerMode } from 'App/Platform/DateTimePicker/types';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing } from 'App/Theme/Metrics';

import { getFieldLook } from '../TextInput/FieldFrame';

interface PickerDialogProps {
  label: string;
  mode: PickerMode;
  initial: Date;
  /** With nothing when the dialog is dismissed. */
  onClose: (date: Date | undefined) => void;
}

/** Not the client's one dialog, since a date field may stand in that itself. */
export const PickerDialog = ({ label, mode, initial, onClose }: PickerDialogProps) => {
  const styles = getStyles();
  const { width, height } = useWindowDimensions();
  const [date, setDate] = useState<Date | undefined>(initial);
  const cancel = () => onClose(undefined);
  const confirm = () => date && onClose(date);
  useBackKey(true, cancel);
  const look = getFieldLook();
  return (
    <TopLayer label={label} onRequestClose={cancel}>
      <View style={[styles.backdrop, { width, height }]}>
        <View style={styles.card}>
          <TypographyText typography="title_04" role="heading" numberOfLines={2} style={styles.title}>
            {label}
          </TypographyText>
          <View style={styles.control}>
            <DateTimePicker.Control
              mode={mode}
              initial={initial}
              label={label}
              languageTag={i18n.languageTag}
              colors={{ text: look.text, accent: look.focus, border: look.border }}
              onChange={setDate}
              onSubmit={confirm}
            />
          </View>
          <View style={styles.buttons}>
            <Button.Text
              label={t('standard.Cancel')}
              theme="secondary"
              textStyle="uppercase"
              accessibilityLabel="datetimepicker-cancel"
              onPress={cancel}
            />
            <Button.Text
              label={t('standard.Confirm')}
              textStyle="uppercase"
              accessibilityLabel="datetimepicker-confirm"
              disabled={!date}
              onPress={confirm}
            />
          </View>
        </View>
        <Pressable style={StyleSheet.absoluteFill} onPress={cancel} accessible={false} tabIndex={-1} aria-hidden />
      </View>
    </TopLayer>
  );
};

const getStyles = themedStyles(() => ({
  backdrop: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: Spacing.xs,
    backgroundColor: ColorsHelper.withAlpha(ColorsHelper.get('color_layout_overlay_dark'), 0.6),
  },
  // The calendar of iOS takes 320 points and more.
  card: {
    zIndex: 1,
    width: '100%',
    maxWidth: 360,
    borderRadius: Radius.radius_large,
    backgroundColor: ColorsHelper.get('color_dialog_background_light'),
    ...ElevationStyles.get(6),
  },
  title: { padding: Spacing.md, paddingTop: Spacing.lg },
  control: { alignItems: 'center' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: Spacing.xs, padding: Spacing.sm },
}));
