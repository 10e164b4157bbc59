import { useRef, useState } from 'react';
import { Dimensions, Keyboard } from 'react-native';
import type { View } from 'react-native';

import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { FontIcon } from 'App/Components/Media/FontIcon';
import { focusInBrowser } from 'App/Components/Overlays/Overlay/focusInBrowser';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { Locales } from 'App/Platform/Locales';
import { ScreenMetrics, Spacing } from 'App/Theme/Metrics';

import { FieldFrame, getFieldLabel, getFieldLook } from '../TextInput/FieldFrame';
import { OptionList } from './OptionList';
import type { SelectOption } from './OptionList';
import { placeList } from './placeList';
import type { ListPlace } from './placeList';

export type { SelectOption } from './OptionList';

export interface InputSelectProps<Option extends SelectOption> {
  labelText?: string;
  options: readonly Option[];
  currentId?: string;
  onPressChoice: (option: Option) => void;
  /** Called whenever the list closes. */
  onBlur?: () => void;
  required?: boolean;
  disabled?: boolean;
  errorMessage?: string;
  /** In a side sheet the list is as wide as the sheet allows. */
  sideSheetMode?: boolean;
  accessibilityLabel?: string;
}

export const InputSelect = <Option extends SelectOption>({
  labelText = '',
  options,
  currentId,
  onPressChoice,
  onBlur,
  required = false,
  disabled = false,
  errorMessage,
  sideSheetMode = false,
  accessibilityLabel,
}: InputSelectProps<Option>) => {
  const styles = getStyles();
  const field = useRef<View>(null);
  const [place, setPlace] = useState<ListPlace>();
  const chosen = options.find(({ idOption }) => idOption === currentId);
  const label = getFieldLabel(labelText, required && !disabled, disabled);

  const open = () => {
    if (options.length === 0) return;
    Keyboard.dismiss();
    field.current?.measureInWindow((x, y, width, height) => {
      const sheetWidth = sideSheetMode ? ScreenMetrics.sideSheetWidth : undefined;
      setPlace(
        placeList({ x, y, width, height }, Dimensions.get('window'), options.length, {
          sheetWidth,
          rtl: Locales.isRightToLeft(),
        }),
      );
    });
  };
  const close = () => {
    setPlace(undefined);
    focusInBrowser(field.current);
    onBlur?.();
  };

  return (
    <>
      <RippleTouchable
        ref={field}
        accessibilityLabel={accessibilityLabel}
        aria-expanded={!!place}
        disabled={disabled}
        rippleOpacity={0}
        onPress={open}
        style={styles.field}
      >
        <FieldFrame
          isLabelSpoken
          label={label}
          raised={!!chosen?.value}
          focused={!!place}
          disabled={disabled}
          error={errorMessage}
          end={<FontIcon name={place ? 'chevron-up' : 'chevron-down'} size={20} style={styles.chevron} />}
        >
          <TypographyText numberOfLines={1} style={chosen?.emptyOption && styles.empty}>
            {chosen?.value ?? '\u00a0'}
          </TypographyText>
        </FieldFrame>
      </RippleTouchable>
      {place && (
        <OptionList
          options={options}
          currentId={currentId}
          place={place}
          label={labelText}
          onClose={close}
          onChoose={(option) => {
            onPressChoice(option);
            close();
          }}
        />
      )}
    </>
  );
};

const getStyles = themedStyles(() => ({
  field: { width: '100%' },
  chevron: { marginEnd: Spacing.xs },
  empty: { color: getFieldLook().quiet },
}));
