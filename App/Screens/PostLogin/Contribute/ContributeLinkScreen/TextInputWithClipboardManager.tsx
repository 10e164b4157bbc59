import { useCallback, useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';

import { usePresence } from 'App/Components/hooks/usePresence';
import { TextInput, type TextInputProps } from 'App/Components/Inputs/TextInput';
import { FontIcon } from 'App/Components/Media/FontIcon';
import { ElevationStyles } from 'App/Components/shared/ElevationStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { AppActivity } from 'App/Platform/AppActivity';
import { Clipboard } from 'App/Platform/Clipboard';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing, TOUCH_TARGET } from 'App/Theme/Metrics';

import { toWebAddress } from './toWebAddress';

const FADE_MS = 300;

/** The last web address seen on the clipboard. It is read at first, on every return to the app, and on demand. */
const useCopiedAddress = (isWanted: boolean) => {
  const [address, setAddress] = useState('');
  const read = useCallback(() => {
    Clipboard.getText().then(
      (text) => setAddress((last) => toWebAddress(text) ?? last),
      // A system that refuses the clipboard leaves nothing to offer.
      () => undefined,
    );
  }, []);
  useEffect(() => {
    if (!isWanted) return undefined;
    read();
    return AppActivity.addListener((state) => state === 'active' && read());
  }, [isWanted, read]);
  return [address, read] as const;
};

const Suggestion = ({ address, isVisible, onPick }: { address: string; isVisible: boolean; onPick: () => void }) => {
  const { progress, present } = usePresence(isVisible, FADE_MS, FADE_MS);
  if (!present) return null;
  const backgroundColor = ColorsHelper.get('color_dialog_background_light');
  return (
    <Animated.View style={[styles.floating, { opacity: progress, transform: [{ scale: progress }] }]}>
      <Pressable
        role="button"
        onPress={onPick}
        style={({ pressed }) => [styles.suggestion, { backgroundColor }, ElevationStyles.get(pressed ? 6 : 2)]}
      >
        <FontIcon name="clipboard" size={20} color={ColorsHelper.get('color_icon_neutral')} />
        <TypographyText typography="subtitle" numberOfLines={1} style={styles.address}>
          {address}
        </TypographyText>
      </Pressable>
    </Animated.View>
  );
};

interface AddressFieldProps extends Omit<TextInputProps, 'onFocus'> {
  text: string;
  onChangeText: (text: string) => void;
  onClear: () => void;
}

/** A field for an address, which offers a copied one for as long as the typed text could become it. */
export const TextInputWithClipboardManager = ({ onClear, ...input }: AddressFieldProps) => {
  const { text, disabled, onChangeText } = input;
  const [copied, readClipboard] = useCopiedAddress(!disabled);
  return (
    <View>
      <TextInput
        {...input}
        autoCapitalize="none"
        keyboardType="url"
        icon="close"
        iconAction={onClear}
        iconAccessibilityLabel={t('standard.Clear')}
        onFocus={disabled ? undefined : readClipboard}
      />
      <Suggestion
        address={copied}
        isVisible={copied !== text && copied.startsWith(text)}
        onPick={() => onChangeText(copied)}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  floating: { position: 'absolute', top: '100%', width: '100%', paddingTop: Spacing.xxs },
  suggestion: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xs,
    minHeight: TOUCH_TARGET,
    paddingHorizontal: Spacing.md,
    borderRadius: Radius.radius_default,
  },
  address: { flex: 1 },
});
