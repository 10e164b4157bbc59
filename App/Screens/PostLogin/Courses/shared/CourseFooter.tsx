import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from 'App/Components/Buttons/Button';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { getInternalStatus, InternalStatus } from 'App/Mappers/Course/statuses';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';
import { addCurrencyToPrice } from 'App/Utils/Basics/TextHelpers';

import { getPrice } from './courseFacts';
import type { CourseBodyProps } from './CourseVisit.types';
import type { CourseWidgets } from './useCourseWidgets';

export interface MainButton {
  label: string;
  onPress: () => void;
  isLoading?: boolean;
}

export interface CourseFooterProps extends CourseBodyProps {
  button: MainButton | undefined;
  /** Their buttons for writing show while the first tab does. */
  widgets?: CourseWidgets;
  /** Stands above the button, such as the countdown of a webinar. */
  note?: ReactNode;
  /** For somebody who doesn't pay, such as an instructor. */
  hidesPrice?: boolean;
}

/** On narrower phones the two buttons would take a line each. */
const WIDTH_FOR_ICONS = 360;

const WritingButtons = ({ widgets: { hasComments, hasQuestions, showComments } }: { widgets: CourseWidgets }) => {
  const styles = getStyles();
  const hasIcons = useWindowDimensions().width >= WIDTH_FOR_ICONS;
  return (
    <View style={styles.writing}>
      {hasQuestions && (
        <View style={styles.writingButton}>
          <Button.Text
            label={t('app5813.Ask the Expert')}
            icon={hasIcons ? 'ask-expert' : undefined}
            textStyle="none"
            fullWidth
            onPress={() => showComments('question')}
            accessibilityLabel="Course_Ask_Expert_Button"
          />
        </View>
      )}
      {hasComments && (
        <View style={styles.writingButton}>
          <Button.Text
            label={t('event_manager.New Comment')}
            icon={hasIcons ? 'new-comment' : undefined}
            textStyle="none"
            fullWidth
            onPress={() => showComments('comment')}
            accessibilityLabel="Course_New_Comment_Button"
          />
        </View>
      )}
    </View>
  );
};

export const PriceRow = ({ price }: { price: number }) => {
  const { label, symbol } = useAppSelector(AppConfigReducerSelectors.getCurrency);
  return (
    <View style={getStyles().price}>
      <TypographyText typography="title_04" numberOfLines={1} style={getStyles().priceTitle}>
        {t('mobile.Course price')}
      </TypographyText>
      <TypographyText typography="title_04" numberOfLines={1} accessibilityLabel="Course_Price">
        {price > 0 ? addCurrencyToPrice(label, symbol, price) : t('app.Free')}
      </TypographyText>
    </View>
  );
};

export const FooterFrame = ({ children }: PropsWithChildren) => {
  const styles = getStyles();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.footer, { paddingBottom: Spacing.xs + bottom }]}>
      <View style={styles.column}>{children}</View>
    </View>
  );
};

/** What the learner can do next. A course that keeps them out has none. */
export const CourseFooter = ({ visit, button, widgets, note, hidesPrice }: CourseFooterProps) => {
  const isEcommerceActive = useAppSelector(AppConfigReducerSelectors.isEcommerceActive);
  const status = getInternalStatus(visit.course);
  if (status === InternalStatus.CANT_ENTER || status === InternalStatus.LOCKED) return null;

  const canWrite = visit.activeTab === 0 && widgets && (widgets.hasComments || widgets.hasQuestions);
  const hasPrice = isEcommerceActive && status !== InternalStatus.PLAY && !visit.isAnEnrolledPowerUser && !hidesPrice;
  if (!canWrite && !hasPrice && !note && !button) return null;
  return (
    <FooterFrame>
      {canWrite && <WritingButtons widgets={widgets} />}
      {hasPrice && <PriceRow price={getPrice(visit.course)} />}
      {note}
      {button && (
        <Button.Raised
          label={button.label}
          textStyle="uppercase"
          fullWidth
          loading={visit.isBusy || button.isLoading}
          onPress={button.onPress}
          accessibilityLabel={`Course_Bottom_${button.label}`}
        />
      )}
    </FooterFrame>
  );
};

const getStyles = themedStyles(() => ({
  footer: {
    paddingTop: Spacing.xs,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ColorsHelper.get('color_border_neutral'),
    backgroundColor: ColorsHelper.get('color_layout_surface'),
  },
  column: {
    width: '100%',
    maxWidth: LayoutMetrics.MAX_FLUID_LAYOUT_WIDTH,
    alignSelf: 'center',
    gap: Spacing.xs,
    paddingHorizontal: Spacing.md,
  },
  writing: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -Spacing.sm, marginVertical: -Spacing.xxs },
  writingButton: { flexGrow: 1 },
  price: { flexDirection: 'row', gap: Spacing.md, paddingVertical: Spacing.xs },
  priceTitle: { flex: 1 },
}));
