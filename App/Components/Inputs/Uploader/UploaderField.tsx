import { useId } from 'react';
import { View } from 'react-native';

import { useAnnouncement } from 'App/Components/hooks/useAnnouncement';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';

import { Uploader, type UploaderProps } from './Uploader';

export interface UploaderFieldProps extends Omit<UploaderProps, 'errorId'> {
  title?: string;
  subtitle?: string;
  required?: boolean;
  errorMessage?: string;
}

export const UploaderField = ({ title, subtitle, required = false, errorMessage, ...uploader }: UploaderFieldProps) => {
  const styles = getStyles();
  const errorId = useId();
  useAnnouncement(errorMessage);
  const heading = [title, required && t('standard.(Required)')].filter(Boolean).join(' ');
  return (
    <View style={styles.field}>
      {heading !== '' && (
        <TypographyText typography="title_05" style={errorMessage ? styles.errorTitle : undefined}>
          {heading}
        </TypographyText>
      )}
      {subtitle ? (
        <TypographyText typography="subtitle" style={styles.subtitle}>
          {subtitle}
        </TypographyText>
      ) : null}
      <View style={heading || subtitle ? styles.uploader : undefined}>
        <Uploader {...uploader} errorId={errorMessage && errorId} />
      </View>
      {errorMessage ? (
        <TypographyText typography="subtitle" id={errorId} style={styles.error}>
          {errorMessage}
        </TypographyText>
      ) : null}
    </View>
  );
};

const getStyles = themedStyles(() => ({
  field: { width: '100%' },
  errorTitle: { color: ColorsHelper.get('color_typography_error') },
  subtitle: { marginTop: Spacing.xxs, color: ColorsHelper.get('color_typography_secondary') },
  uploader: { marginTop: Spacing.xs },
  error: { marginTop: Spacing.xxs, color: ColorsHelper.get('color_typography_error') },
}));
