import { BackHandler, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import oemPicture from 'App/Assets/oem_prelogin.png';
import { Button } from 'App/Components/Buttons/Button';
import { FormScroll } from 'App/Components/Frames/FormScroll';
import { TextInput } from 'App/Components/Inputs/TextInput';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { ScreenMetrics, Spacing } from 'App/Theme/Metrics';

import { HALVORN_TITLE_COLOR } from '../shared/halvorn';
import { SlideIn } from './SlideIn';

interface PreloginOemViewModel {
  company: string;
  error: string;
  isLoading: boolean;
  onChangeCompany: (text: string) => void;
  onSubmit: () => void;
  openOptions: () => void;
}

export const PreloginOemView = ({ model }: { model: PreloginOemViewModel }) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <Skeleton
      type="Hidden"
      isTransparent
      offlineBannerType="BottomBanner"
      safeAreaDisabledEdges={['bottom']}
      backgroundImageProp={{ uri: oemPicture, fromAssets: true, layoutGradient: true, isAnimatable: true }}
      // Nothing lies behind the first screen but the system.
      onHomePress={BackHandler.exitApp}
    >
      <FormScroll contentStyle={[styles.content, { paddingBottom: Spacing.lg + bottom }]}>
        <SlideIn style={styles.column}>
          <View style={styles.texts}>
            <TypographyText typography="title_01" role="heading" aria-level={1} style={{ color: HALVORN_TITLE_COLOR }}>
              {t('standard.Welcome')}
            </TypographyText>
            <TypographyText>{t('tarnwick.Please enter your Company Domain to access to your LMS')}</TypographyText>
          </View>
          <TextInput
            label={t('tarnwick.Domain')}
            testID="mobile.Platform URL"
            text={model.company}
            onChangeText={model.onChangeCompany}
            error={model.error}
            keyboardType="url"
            autoCapitalize="none"
            returnKeyType="done"
            onSubmitEditing={model.onSubmit}
            disabled={model.isLoading}
          />
          <View style={styles.buttons}>
            <Button.Raised
              fullWidth
              theme="oemLogin"
              textStyle="uppercase"
              label={t('mobile.Proceed to login page')}
              testID="prelogin-proceed_to_login_page"
              loading={model.isLoading}
              onPress={model.onSubmit}
            />
            <Button.Text
              theme="secondary"
              fullWidth
              label={t('mobile.Advanced Options')}
              testID="oem-options"
              onPress={model.openOptions}
            />
          </View>
        </SlideIn>
      </FormScroll>
    </Skeleton>
  );
};

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingTop: Spacing.xxl,
    paddingHorizontal: Spacing.lg,
  },
  column: { width: '100%', maxWidth: ScreenMetrics.FORM_WIDTH, gap: Spacing.lg },
  texts: { gap: Spacing.xs },
  buttons: { gap: Spacing.xs },
});
