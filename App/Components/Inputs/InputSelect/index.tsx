import { useRef, useState } from 'react';
import { Dimensions, Keyboard } from 'react-native';
import type { View } from 'react-native';

import { focusInBrowser } from 'App/Components/Overlays/Overlay/focusInBrowser';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { Locales } from 'App/Platform/Locales';
import { ScreenMetrics } from 'App/Theme/Metrics';

import { ChoiceField } from '../ChoiceField';
import { getFieldLook } from '../TextInput/FieldFrame';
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
  testID?: string;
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
  testID,
}: InputSelectProps<Option>) => {
  const field = useRef<View>(null);
  const [place, setPlace] = useState<ListPlace>();
  const chosen = options.find(({ idOption }) => idOption === currentId);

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
      <ChoiceField
        ref={field}
        label={labelText}
        icon={place ? 'chevron-up' : 'chevron-down'}
        hasValue={!!chosen?.value}
        isOpen={!!place}
        required={required}
        disabled={disabled}
        error={errorMessage}
        onPress={open}
        testID={testID}
      >
        <TypographyText numberOfLines={1} style={chosen?.emptyOption && { color: getFieldLook().quiet }}>
          {chosen?.value ?? '\u00a0'}
        </TypographyText>
      </ChoiceField>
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
