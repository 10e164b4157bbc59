import type { PropsWithChildren, Ref } from 'react';
import { Platform, ScrollView, type StyleProp, type ViewStyle } from 'react-native';

import { KeyboardAvoidingContainer } from './KeyboardAvoidingContainer';

interface FormScrollProps {
  contentStyle?: StyleProp<ViewStyle>;
  ref?: Ref<ScrollView>;
}

/** Keeps the focused field above the keyboard. On iOS the scroll view does so itself, on Android when it shrinks. */
export const FormScroll = ({ contentStyle, ref, children }: PropsWithChildren<FormScrollProps>) => {
  const scroll = (
    <ScrollView
      ref={ref}
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={contentStyle}
    >
      {children}
    </ScrollView>
  );
  return Platform.OS === 'ios' ? scroll : <KeyboardAvoidingContainer>{scroll}</KeyboardAvoidingContainer>;
};
