import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { DIALOG_VEIL, DialogCard } from 'App/Components/Overlays/ModalDialog/DialogCard';
import { Backdrop } from 'App/Components/Overlays/Overlay/Backdrop';
import { TopLayer } from 'App/Components/Overlays/Overlay/TopLayer';
import { useBackKey } from 'App/Components/Overlays/Overlay/useBackKey';
import { i18n, t } from 'App/I18n/i18n';
import { DateTimePicker } from 'App/Platform/DateTimePicker';
import type { PickerMode } from 'App/Platform/DateTimePicker/types';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';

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
  const { width, height } = useWindowDimensions();
  const [date, setDate] = useState<Date | undefined>(initial);
  const cancel = () => onClose(undefined);
  const confirm = () => date && onClose(date);
  useBackKey(true, cancel);
  const look = getFieldLook();
  const veil = ColorsHelper.withAlpha(ColorsHelper.get('color_layout_overlay_dark'), DIALOG_VEIL);
  return (
    <TopLayer label={label} onRequestClose={cancel}>
      <View style={[styles.backdrop, { width, height, backgroundColor: veil }]}>
        <View style={styles.card}>
          <DialogCard
            press={(action) => action()}
            params={{
              type: 'default',
              title: label,
              content: (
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
              ),
              buttons: [
                {
                  text: t('standard.Cancel'),
                  theme: 'secondary',
                  testID: 'datetimepicker-cancel',
                  action: cancel,
                },
                {
                  text: t('standard.Confirm'),
                  testID: 'datetimepicker-confirm',
                  disabled: !date,
                  action: confirm,
                },
              ],
            }}
          />
        </View>
        <Backdrop onPress={cancel} />
      </View>
    </TopLayer>
  );
};

const styles = StyleSheet.create({
  backdrop: { alignItems: 'center', justifyContent: 'center' },
  // Above the ground that closes it.
  card: { zIndex: 1, flexShrink: 1 },
  // The calendar of iOS takes 320 points and more.
  control: { alignItems: 'center', marginHorizontal: -Spacing.lg },
});
