import { createContext, useContext, useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { PropsWithChildren, Ref } from 'react';
import { Keyboard, Platform, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ScreenMetrics, Spacing } from 'App/Theme/Metrics';

import { KeyboardAvoidingContainer } from './KeyboardAvoidingContainer';

/** Kept free between a field and the keyboard. */
const CLEARANCE = Spacing.xl;

// Browsers tell nothing of their keyboard; they make the window smaller.
const getKeyboardTop = () => (Keyboard.isVisible() ? Keyboard.metrics()?.screenY : undefined) ?? Infinity;

/** A browser gives up a smooth scroll as soon as somebody types. */
const isSmooth = Platform.OS !== 'web';

/** Scrolls as far as it takes to show the whole of one view, but never its top out of sight. */
const makeKeeper = () => {
  let scroll: ScrollView | null = null;
  /** Stands where the content begins. What `onScroll` reports is older than what is measured, and the form may be moving. */
  let origin: View | null = null;
  let kept: View | null = null;

  const measure = (view: View | null | undefined, use: (top: number, height: number, originTop: number) => void) => {
    let originTop = 0;
    origin?.measureInWindow((_x, top) => void (originTop = top));
    view?.measureInWindow((_x, top, _width, height) => use(top, height, originTop));
  };
  const reveal = () =>
    scroll?.getNativeScrollRef()?.measureInWindow((_left, areaTop, _areaWidth, areaHeight) =>
      measure(kept, (top, height, originTop) => {
        const edge = Math.min(areaTop + areaHeight, getKeyboardTop());
        const distance = Math.min(top + height + CLEARANCE - edge, top - areaTop);
        // Also when all of it shows: a scroll on its way to the first error would take it out of sight.
        scroll?.scrollTo({ y: areaTop - originTop + Math.max(0, distance), animated: isSmooth });
      }),
    );
  return {
    reveal,
    scrollToTop: () => scroll?.scrollTo({ y: 0 }),
    scrollToView: (view: View | null | undefined) =>
      measure(view, (top, _height, originTop) => scroll?.scrollTo({ y: Math.max(0, top - originTop - Spacing.md) })),
    setScroll: (view: ScrollView | null) => void (scroll = view),
    setOrigin: (view: View | null) => void (origin = view),
    keep: (view: View | null) => {
      kept = view;
      reveal();
      return () => void (kept = kept === view ? null : kept);
    },
  };
};

const KeeperContext = createContext<ReturnType<typeof makeKeeper> | undefined>(undefined);

export interface FormScrollHandle {
  scrollToTop: () => void;
  /** Brings a view of the form to the top. */
  scrollToView: (view: View | null | undefined) => void;
}

interface FormScrollProps {
  /** `formColumns.wide` without it. */
  contentStyle?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<FormScrollHandle>;
}

/** Keeps the focused field above the keyboard. On iOS the scroll view makes the room itself, on Android it shrinks. */
export const FormScroll = ({ contentStyle, testID, ref, children }: PropsWithChildren<FormScrollProps>) => {
  const [keeper] = useState(makeKeeper);
  useImperativeHandle(ref, () => keeper, [keeper]);
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidShow', keeper.reveal);
    return () => subscription.remove();
  }, [keeper]);

  const scroll = (
    <ScrollView
      ref={keeper.setScroll}
      testID={testID}
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={Platform.OS === 'ios' ? 'on-drag' : 'none'}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={contentStyle ?? formColumns.wide}
      onLayout={keeper.reveal}
    >
      <View ref={keeper.setOrigin} style={styles.origin} />
      <KeeperContext value={keeper}>{children}</KeeperContext>
    </ScrollView>
  );
  return Platform.OS === 'ios' ? scroll : <KeyboardAvoidingContainer>{scroll}</KeyboardAvoidingContainer>;
};

/** The system shows only the line that is typed in. While active, this shows all of its content: a field with what it says. */
export const AboveKeyboard = ({ isActive, children }: PropsWithChildren<{ isActive: boolean }>) => {
  const keeper = useContext(KeeperContext);
  const view = useRef<View>(null);
  useEffect(() => (isActive ? keeper?.keep(view.current) : undefined), [isActive, keeper]);
  return (
    <View ref={view} onLayout={() => isActive && keeper?.reveal()} style={styles.field}>
      {children}
    </View>
  );
};

const column: ViewStyle = {
  width: '100%',
  alignSelf: 'center',
  gap: Spacing.md,
  padding: Spacing.md,
  paddingBottom: Spacing.xxl,
};

/** Fields below one another, with the usual margins and gaps. */
export const formColumns = StyleSheet.create({
  wide: { ...column, maxWidth: ScreenMetrics.TABLET_LAYOUT_WIDTH },
  narrow: { ...column, maxWidth: ScreenMetrics.FORM_WIDTH },
});

const styles = StyleSheet.create({
  origin: { position: 'absolute', top: 0 },
  field: { width: '100%', gap: Spacing.xs },
});
