import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { useOwnCopy } from 'App/Components/hooks/useOwnCopy';
import { FIELD_START } from 'App/Components/Text/textSides';
import { t } from 'App/I18n/i18n';
import { Spacing, TOUCH_TARGET } from 'App/Theme/Metrics';
import { Typographies } from 'App/Theme/Typographies';

import { HomeButton } from './HomeButton';
import { ToolbarActions } from './ToolbarActions';
import { ToolbarFrame } from './ToolbarFrame';
import { ToolbarIconButton } from './ToolbarIconButton';
import { getToolbarLook } from './toolbarLook';
import { ToolbarTitle } from './ToolbarTitle';
import type { ToolbarBaseProps } from './types';

export interface SearchToolbarProps extends ToolbarBaseProps {
  initValue?: string;
  /** Opens in search mode, with the keyboard up. */
  focusInit?: boolean;
  placeholder?: string;
  /** Has to stay the same function between drawings: a new one is told at once that the query is empty. */
  onChangeQuery?: (text: string) => void;
  onReset?: () => void;
  onSubmit?: (text: string) => void;
}

export const SearchToolbar = ({
  theme = 'color',
  enableShadow,
  title = '',
  actions,
  homeIcon,
  onHomePress,
  initValue = '',
  focusInit = false,
  placeholder,
  onChangeQuery,
  onReset,
  onSubmit,
  isLoading,
}: SearchToolbarProps) => {
  const look = getToolbarLook(theme);
  const field = useRef<TextInput>(null);
  const [searching, setSearching] = useState(focusInit);
  const [text, setText] = useOwnCopy(initValue);

  useEffect(() => onChangeQuery?.(''), [onChangeQuery]);

  const focus = useEffectEvent(() => field.current?.focus());
  useEffect(() => {
    if (searching) focus();
  }, [searching]);

  const change = (next: string) => {
    setText(next);
    onChangeQuery?.(next);
  };
  const clear = () => {
    change('');
    onReset?.();
    field.current?.focus();
  };
  const submit = () => {
    const query = text.trim();
    if (query !== '') onSubmit?.(query);
  };

  const home = searching ? 'arrow-left' : homeIcon;
  return (
    <ToolbarFrame theme={theme} enableShadow={enableShadow} isLoading={isLoading}>
      {home ? <HomeButton icon={home} theme={theme} onPress={onHomePress} /> : null}
      {searching ? (
        <>
          <TextInput
            ref={field}
            testID="globalsearch-text-input"
            aria-label={placeholder ?? t('standard.Search')}
            value={text}
            onChangeText={change}
            onSubmitEditing={submit}
            placeholder={placeholder}
            placeholderTextColor={look.muted}
            selectionColor={look.accent}
            returnKeyType="search"
            inputMode="search"
            autoCorrect={false}
            spellCheck={false}
            style={[Typographies.body, styles.input, { color: look.title }]}
          />
          {text !== '' && (
            <ToolbarIconButton
              id="navigation_button_clear"
              label={t('standard.Clear')}
              icon="close"
              theme={theme}
              onPress={clear}
            />
          )}
        </>
      ) : (
        <>
          <View style={[styles.title, !home && styles.indented]}>
            <ToolbarTitle title={title} theme={theme} />
          </View>
          <ToolbarIconButton
            id="navigation_button_search"
            label={t('standard.Search')}
            icon="search"
            theme={theme}
            onPress={() => setSearching(true)}
          />
        </>
      )}
      <ToolbarActions actions={actions} theme={theme} hasTitle={!searching && title !== ''} />
    </ToolbarFrame>
  );
};

const styles = StyleSheet.create({
  input: {
    flex: 1,
    // Browsers give a field a width of its own, which would push the button that clears it out of a small window.
    minWidth: 0,
    height: TOUCH_TARGET,
    paddingHorizontal: Spacing.xs,
    lineHeight: undefined,
    textAlign: FIELD_START,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  title: { flex: 1 },
  indented: { paddingStart: Spacing.sm },
});
