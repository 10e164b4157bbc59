import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { formColumns, FormScroll } from 'App/Components/Frames/FormScroll';
import { FormInput } from 'App/Components/Inputs/FormInput';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { AdditionalField } from 'App/Mappers/Registration/records';
import { none } from 'App/Store/core/none';
import { Spacing } from 'App/Theme/Metrics';

import { BusyCover } from '../shared/BusyCover';
import { MissingFieldsBanner } from '../shared/MissingFieldsBanner';
import { isDrawn } from './userFields';
import type { UserFieldsForm } from './useUserFields';

interface AdditionalFieldsViewProps {
  form: UserFieldsForm;
  introduction: string;
  fields: readonly AdditionalField[];
  /** Shown on request. */
  filledFields?: readonly AdditionalField[];
  button: { label: string; testID?: string; onPress: () => void };
  isBusy: boolean;
}

export const AdditionalFieldsView = ({
  form: { scroll, mandatoryErrorsCount, toInput },
  introduction,
  fields,
  filledFields = none,
  button,
  isBusy,
}: AdditionalFieldsViewProps) => {
  const [showsAll, setShowsAll] = useState(false);
  const draw = (some: readonly AdditionalField[]) =>
    some.filter(isDrawn).map((field) => <FormInput key={field.fieldId} {...toInput(field)} />);
  return (
    <>
      <FormScroll ref={scroll} testID="additional_fields-vertical_scrollview" contentStyle={formColumns.narrow}>
        <MissingFieldsBanner count={mandatoryErrorsCount} />
        <TypographyText>{introduction}</TypographyText>
        {draw(fields)}
        {showsAll && (
          <TypographyText style={styles.review}>
            {t('mobile.Review the additional fields that you have already filled in')}
          </TypographyText>
        )}
        {showsAll && draw(filledFields)}
        <View style={styles.buttons}>
          <Button.Raised fullWidth textStyle="uppercase" loading={isBusy} {...button} />
          {!showsAll && filledFields.some(isDrawn) && (
            <Button.Outlined
              fullWidth
              textStyle="uppercase"
              label={t('mobile.Review all additional fields')}
              disabled={isBusy}
              onPress={() => setShowsAll(true)}
            />
          )}
        </View>
      </FormScroll>
      <BusyCover isBusy={isBusy} />
    </>
  );
};

const styles = StyleSheet.create({
  review: { marginTop: Spacing.xs },
  buttons: { gap: Spacing.sm, marginTop: Spacing.xs },
});
