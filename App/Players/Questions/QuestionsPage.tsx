import { type PropsWithChildren, type ReactNode, type Ref, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { announce } from 'App/Components/Accessibility/announce';
import { focusScreen } from 'App/Components/Accessibility/focusScreen';
import { formColumns, FormScroll, type FormScrollHandle } from 'App/Components/Frames/FormScroll';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing } from 'App/Theme/Metrics';

interface QuestionsPageProps {
  /** From 0. */
  page: number;
  pagesCount: number;
  heading?: ReactNode;
  testID?: string;
  ref?: Ref<FormScrollHandle>;
}

/** One page of a test or a survey. Give each its own key: it begins at its top, and says its number. */
export const QuestionsPage = ({
  page,
  pagesCount,
  heading,
  children,
  ...scroll
}: PropsWithChildren<QuestionsPageProps>) => {
  const styles = getStyles();
  const counter = pagesCount > 1 ? `${t('test._TEST_PAGES')} ${page + 1} ${t('standard.of')} ${pagesCount}` : '';
  useEffect(() => {
    focusScreen();
    if (counter) announce(counter);
  }, [counter]);
  return (
    <FormScroll {...scroll} contentStyle={[formColumns.wide, styles.column]}>
      {heading}
      {counter ? (
        <View style={styles.counter}>
          <TypographyText typography="link_02" color="secondary" testID={`quiz-page-count-${page + 1}`}>
            {counter}
          </TypographyText>
          <View style={styles.track}>
            <View style={[styles.done, { width: `${Math.min(100, (100 * (page + 1)) / pagesCount)}%` }]} />
          </View>
        </View>
      ) : null}
      {children}
    </FormScroll>
  );
};

const DOUBLE_PRESS_MS = 250;

/**
 * The ways to the pages before and after, at the end of a page. The second press of a double press on the page before would
 * pass this one over, or send the last one without its answers, so a shield takes it. Keys reach the buttons at once.
 */
export const PageButtons = ({ children }: PropsWithChildren) => {
  const [isNew, setIsNew] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsNew(false), DOUBLE_PRESS_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={getStyles().buttons}>
      {children}
      {isNew && <View collapsable={false} style={StyleSheet.absoluteFill} />}
    </View>
  );
};

const getStyles = themedStyles(() => ({
  // A message that stays must leave the buttons in reach.
  column: { paddingBottom: 80 },
  counter: { flexDirection: 'row', alignItems: 'center', gap: Spacing.sm },
  track: { flex: 1, borderRadius: Radius.radius_pill, backgroundColor: ColorsHelper.get('color_loading_neutral') },
  done: { height: 4, borderRadius: Radius.radius_pill, backgroundColor: ColorsHelper.get('color_accent_primary') },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: Spacing.xs,
  },
}));
