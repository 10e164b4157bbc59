import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomAction } from 'App/Components/Buttons/BottomAction';
import { Button } from 'App/Components/Buttons/Button';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { addCurrencyToPrice } from 'App/I18n/numbers';
import { getInternalStatus, InternalStatus } from 'App/Mappers/Course/statuses';
import { WritingButtons } from 'App/Pages/Cards/WritingButtons';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { Spacing } from 'App/Theme/Metrics';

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

export const PriceRow = ({ price }: { price: number }) => {
  const { label, symbol } = useAppSelector(AppConfigReducerSelectors.getCurrency);
  return (
    <View style={styles.price}>
      <TypographyText typography="title_04" numberOfLines={1} style={styles.priceTitle}>
        {t('mobile.Course price')}
      </TypographyText>
      <TypographyText typography="title_04" numberOfLines={1} testID="Course_Price">
        {price > 0 ? addCurrencyToPrice(label, symbol, price) : t('app.Free')}
      </TypographyText>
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
    <BottomAction.Bar isColumn>
      {canWrite && (
        <WritingButtons
          hasComments={widgets.hasComments}
          hasQuestions={widgets.hasQuestions}
          onPress={widgets.showComments}
          page="Course"
        />
      )}
      {hasPrice && <PriceRow price={getPrice(visit.course)} />}
      {note}
      {button && (
        <Button.Raised
          label={button.label}
          textStyle="uppercase"
          fullWidth
          loading={visit.isBusy || button.isLoading}
          onPress={button.onPress}
          testID={`Course_Bottom_${button.label}`}
        />
      )}
    </BottomAction.Bar>
  );
};

const styles = StyleSheet.create({
  price: { flexDirection: 'row', gap: Spacing.md, paddingVertical: Spacing.xs },
  priceTitle: { flex: 1 },
});
