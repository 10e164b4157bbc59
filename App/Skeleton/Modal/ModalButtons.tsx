import { StyleSheet, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { Spacing } from 'App/Theme/Metrics';

import type { ModalButton } from './Modal.types';

const kinds = { raised: Button.Raised, flat: Button.Outlined, outlined: Button.Outlined, text: Button.Text };

interface ModalButtonsProps {
  buttons: readonly ModalButton[];
  isRow: boolean;
  onNext: () => void;
}

export const ModalButtons = ({ buttons, isRow, onNext }: ModalButtonsProps) => (
  <View style={[styles.buttons, isRow && styles.row]}>
    {buttons.map(({ text, type, action }) => {
      const Kind = kinds[type] ?? Button.Text;
      return (
        <Kind
          key={text}
          label={text}
          testID={text}
          textStyle="uppercase"
          fullWidth={!isRow}
          onPress={action ?? onNext}
        />
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  buttons: { gap: Spacing.xs },
  row: { flexDirection: 'row', justifyContent: 'center' },
});
