import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';

import { t } from 'App/I18n/i18n';

import { TextButton } from '../Buttons/Button';
import { Checkbox } from './Checkbox';

export interface CheckboxGroupProps {
  /** Rows whose labels can be the same need an `id`. */
  checkboxList: readonly { id?: string; label: string; checked: boolean; disabled?: boolean; onPress: () => void }[];
  /** −1: all. */
  maxElements?: number;
  forceOpen?: boolean;
  disableRipple?: boolean;
}

export const CheckboxGroup = ({
  checkboxList,
  maxElements = -1,
  forceOpen = false,
  disableRipple,
}: CheckboxGroupProps) => {
  const [opened, setOpened] = useState(false);
  // A button in place of a single row would save nothing.
  const closed = !opened && !forceOpen && maxElements >= 0 && checkboxList.length >= maxElements + 2;
  const shown = closed ? checkboxList.slice(0, maxElements) : checkboxList;
  const open = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setOpened(true);
  };
  return (
    <View>
      {shown.map(({ id, ...checkbox }) => (
        <Checkbox key={id ?? checkbox.label} {...checkbox} disableRipple={disableRipple} />
      ))}
      {closed && (
        <View style={styles.more}>
          <TextButton
            label={`${t('app5813.Show more')} (${checkboxList.length - maxElements})`}
            textStyle="none"
            onPress={open}
          />
        </View>
      )}
    </View>
  );
};

// In line with the labels above it.
const styles = StyleSheet.create({ more: { marginStart: 22 } });
