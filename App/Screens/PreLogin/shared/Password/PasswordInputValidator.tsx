import { StyleSheet, View } from 'react-native';

import { FontIcon } from 'App/Components/Media/FontIcon';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';

import type { ConstraintStatus, PasswordComponentConstraints } from './constraints';

const marks = {
  success: { name: 'check-circle', color: 'color_icon_success' },
  failure: { name: 'error', color: 'color_icon_error' },
  neutral: { name: 'check-outline', color: 'color_icon_neutral' },
} as const;

const getSpokenStatus = (status: ConstraintStatus) =>
  ({ success: t('standard.OK'), failure: t('standard.Error!'), neutral: undefined })[status];

interface Rule {
  name: keyof PasswordComponentConstraints;
  text: string;
  status?: ConstraintStatus;
}

const Row = ({ name, text, status }: Rule) => (
  <View testID={`password-input-validator-constraint-${name}`} style={styles.row}>
    {status && (
      <FontIcon
        name={marks[status].name}
        size={16}
        color={ColorsHelper.get(marks[status].color)}
        testID={`constraints-icon-${status}`}
        accessibilityLabel={getSpokenStatus(status)}
      />
    )}
    <TypographyText
      typography="subtitle"
      color="secondary"
      testID={['constraint', text, status].filter(Boolean).join('-')}
      style={styles.text}
    >
      {text}
    </TypographyText>
  </View>
);

const Group = ({ id, heading, rules }: { id: string; heading: string; rules: (Rule | undefined)[] }) =>
  rules.some(Boolean) ? (
    <View style={styles.group}>
      <TypographyText typography="subtitle" testID={`password-input-validator-${id}-constraint-label`}>
        {heading}
      </TypographyText>
      {rules.map((rule) => rule && <Row key={rule.name} {...rule} />)}
    </View>
  ) : null;

/** The rules for a new password, ticked off as the learner types. */
export const PasswordInputValidator = ({ constraints }: { constraints: PasswordComponentConstraints }) => {
  const { alphaNum, minChars, notUsername, checkLastPwd, dictionaryCheck } = constraints;
  return (
    <View testID="password-input-validator-wrapper" style={styles.list}>
      <Group
        id="input"
        heading={t('standard.Your password must')}
        rules={[
          alphaNum && { ...alphaNum, name: 'alphaNum', text: t('standard.Contain both letters and numbers') },
          minChars && {
            status: minChars.status,
            name: 'minChars',
            text: t('standard.Contain at least {minChar} characters', { minChar: minChars.value }),
          },
          notUsername && { ...notUsername, name: 'notUsername', text: t('standard.Be different from the username') },
        ]}
      />
      <Group
        id="security"
        heading={t('standard.Also, for security reasons, the password must:')}
        rules={[
          checkLastPwd && {
            name: 'checkLastPwd',
            text: `· ${t('standard.be different from the last {n} used passwords', { n: checkLastPwd.value })}`,
          },
          dictionaryCheck && {
            name: 'dictionaryCheck',
            text: `· ${t('standard.not contain common words or simple sequences')}`,
          },
        ]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  list: { gap: Spacing.sm, paddingHorizontal: Spacing.sm },
  group: { gap: Spacing.xxs },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xs },
  text: { flexShrink: 1 },
});
