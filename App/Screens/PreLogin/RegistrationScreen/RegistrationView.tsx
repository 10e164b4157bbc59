import { StyleSheet, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { formColumns, FormScroll } from 'App/Components/Frames/FormScroll';
import { Checkbox } from 'App/Components/Inputs/Checkbox';
import { FormInput } from 'App/Components/Inputs/FormInput';
import { ENDS_WITHOUT_BLANK } from 'App/Components/Text/lineEnds';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';

import { MissingFieldsBanner } from '../shared/MissingFieldsBanner';
import { Privacy } from '../shared/Privacy';
import type { RegistrationModel } from './useRegistration';

const RegionalConsent = ({
  document,
  isAccepted,
  onToggle,
  onOpen,
}: RegistrationModel['consents']['regional'][number]) => (
  <View style={styles.regional}>
    <Checkbox
      checked={isAccepted}
      onPress={onToggle}
      accessibilityLabel={`${t('admin_directory._ACCEPT')} ${document}`}
    />
    <TypographyText style={styles.sentence}>
      {`${t('admin_directory._ACCEPT')} `}
      <TypographyText color="accent" style={styles.link} onPress={onOpen}>
        {document}
      </TypographyText>
    </TypographyText>
  </View>
);

/** The full form and the quick one differ only in their fields. */
export const RegistrationView = ({ model: { scroll, consents, ...model } }: { model: RegistrationModel }) => (
  <FormScroll ref={scroll} testID="registration-scrollview" contentStyle={formColumns.narrow}>
    <MissingFieldsBanner count={model.mandatoryErrorsCount} />
    <TypographyText>{t('standard.Begin your new learning experience by simply filling out this form.')}</TypographyText>
    {model.inputs.map((input) => (
      <FormInput key={input.id} {...input} />
    ))}
    <View>
      {consents.groups.flatMap(({ ticks, link }) =>
        ticks.fields.map((field) => (
          <Privacy
            key={field.id}
            field={field}
            onCheckPress={ticks.onCheckPress}
            link={field.isSubPolicy ? undefined : link}
          />
        )),
      )}
      {consents.regional.map((consent) => (
        <RegionalConsent key={consent.document} {...consent} />
      ))}
    </View>
    <Button.Raised
      fullWidth
      textStyle="uppercase"
      label={t(model.hasSecondPage ? 'standard._NEXT' : 'standard._REGISTER')}
      testID="button_submit_registration"
      loading={model.isBusy}
      disabled={consents.regional.some(({ isAccepted }) => !isAccepted)}
      onPress={model.onSubmit}
    />
  </FormScroll>
);

const styles = StyleSheet.create({
  regional: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  sentence: { flex: 1 },
  link: { textDecorationLine: 'underline', ...ENDS_WITHOUT_BLANK },
});
