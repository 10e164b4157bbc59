import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { InlineNotification } from 'App/Components/Feedback/InlineNotification';
import { formColumns, FormScroll, type FormScrollHandle } from 'App/Components/Frames/FormScroll';
import { FormTextInput } from 'App/Components/Inputs/FormTextInput';
import type { TextInputHandle } from 'App/Components/Inputs/TextInput';
import { Lottie } from 'App/Components/Media/Lottie';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { Skeleton } from 'App/Skeleton/Skeleton';

import { SlatePage } from '../shared/SlatePage';

export interface ResetPwdModel {
  isForbidden: boolean;
  username: string;
  fieldError: string | undefined;
  banner: { title?: string; subtitle: string } | undefined;
  isSending: boolean;
  onChangeText: (text: string) => void;
  onSend: () => void;
  onClose: () => void;
}

export const ResetPwdView = ({ model }: { model: ResetPwdModel }) => {
  const { banner, isSending, onSend } = model;
  const scroll = useRef<FormScrollHandle>(null);
  const field = useRef<TextInputHandle>(null);
  useEffect(() => {
    if (banner) scroll.current?.scrollToTop();
  }, [banner]);

  return (
    <Skeleton
      type="Navigation"
      title={t('login.Recover Password')}
      homeIcon="close"
      onHomePress={model.onClose}
      onDidFocus={() => field.current?.focus()}
      offlineBannerType="BottomBanner"
    >
      {model.isForbidden ? (
        <SlatePage
          slate={{
            type: 'svg',
            svg: 'Denied',
            title: t('standard.You are not allowed to reset your password'),
            subtitle: t('course.Please contact your administrator'),
          }}
        />
      ) : (
        <FormScroll ref={scroll} contentStyle={formColumns.narrow}>
          {banner && <InlineNotification type="error" isInset {...banner} />}
          <Lottie file="UrlNotFound" style={styles.picture} />
          <TypographyText color="secondary" testID="forgot_password_subtitle">
            {t(
              'mobile.Insert your username or your email address in the field below, You will receive an email with instructions',
            )}
          </TypographyText>
          <FormTextInput
            ref={field}
            mandatory
            label={t('login.Username or email')}
            text={model.username}
            error={model.fieldError}
            disabled={isSending}
            autoCapitalize="none"
            autoComplete="username"
            returnKeyType="send"
            onChangeText={model.onChangeText}
            onSubmitEditing={onSend}
            testID="text_field_email_address"
          />
          <Button.Raised
            fullWidth
            textStyle="uppercase"
            label={t('standard.Send reset link')}
            loading={isSending}
            testID="button_send_email"
            onPress={onSend}
          />
        </FormScroll>
      )}
    </Skeleton>
  );
};

const styles = StyleSheet.create({
  picture: { width: '100%', height: 250 },
});
