import { StyleSheet, useWindowDimensions, View } from 'react-native';

import preloginPicture from 'App/Assets/prelogin.png';
import type { ToolbarAction } from 'App/Components/Bars/Toolbar';
import { ToolbarActionType } from 'App/Components/Bars/Toolbar/ToolbarActionType';
import { Button } from 'App/Components/Buttons/Button';
import { InlineNotification } from 'App/Components/Feedback/InlineNotification';
import { InputSelect, type SelectOption } from 'App/Components/Inputs/InputSelect';
import { TextInput } from 'App/Components/Inputs/TextInput';
import { Lottie } from 'App/Components/Media/Lottie';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { Spacing } from 'App/Theme/Metrics';

import { FormPanel, LOW_WINDOW, usePanelPicture } from '../shared/FormPanel';
import { getSuggestions } from './getSuggestions';
import { Suggestions } from './Suggestions';

export interface PreloginNotice {
  title: string;
  subtitle: string;
}

interface PreloginViewModel {
  /** A company's own edition greets with a picture, the product with an animation. */
  type: 'picture' | 'animation';
  /** The start-up loader still lies over the screen, or the animation would play to nobody. */
  isCovered: boolean;
  domain: string;
  options: readonly SelectOption[];
  offlineMode: boolean;
  loading: boolean;
  textInputErrorMessage: string;
  inlineNotificationError: PreloginNotice | undefined;
  isOfflineSwitchShown: boolean;
  onDomainChange: (text: string) => void;
  onGoToLoginPress: () => void;
  onNeedHelpPress: () => void;
  onOfflineModePress: () => void;
}

const PlatformField = ({ model }: { model: PreloginViewModel }) => {
  const { domain, options, offlineMode, loading, textInputErrorMessage, onDomainChange } = model;
  if (offlineMode) {
    return (
      <InputSelect
        labelText={t('mobile.Platform URL')}
        options={options}
        currentId={options.find(({ value }) => value === domain)?.idOption}
        onPressChoice={({ value }) => onDomainChange(value)}
        errorMessage={textInputErrorMessage}
        disabled={loading}
      />
    );
  }
  const suggestions = loading ? [] : getSuggestions(domain, options);
  return (
    <View style={styles.field}>
      <TextInput
        label={t('mobile.Platform URL')}
        testID="prelogin-platform_url"
        text={domain}
        onChangeText={onDomainChange}
        error={textInputErrorMessage}
        errorTestID="prelogin-no_url_found"
        keyboardType="url"
        autoCapitalize="none"
        returnKeyType="done"
        onSubmitEditing={model.onGoToLoginPress}
        disabled={loading}
      />
      {suggestions.length > 0 && <Suggestions suggestions={suggestions} onPress={onDomainChange} />}
    </View>
  );
};

export const PreloginView = ({ model }: { model: PreloginViewModel }) => {
  const { offlineMode, loading, inlineNotificationError, isOfflineSwitchShown } = model;
  const { width, height } = useWindowDimensions();
  const hasPicture = model.type === 'picture';
  // The notice takes room from the animation, in a low window all of it, or it would push the button out of sight.
  const formHeight = inlineNotificationError ? 380 : 260;
  const hasAnimation = !hasPicture && (!inlineNotificationError || height >= LOW_WINDOW);
  const animationStyle = { width: Math.min(width, 390), height: Math.min((height - formHeight) * 0.5, 300) };
  const switchAction: ToolbarAction = {
    type: ToolbarActionType.SIMPLE_ACTION,
    icon: 'Arrows-Switch',
    label: offlineMode ? t('mobile.Switch Online') : t('mobile.Switch Offline'),
    disabled: loading,
    onPress: model.onOfflineModePress,
  };

  return (
    <Skeleton
      type="Navigation"
      isTransparent
      isReverseTheme={hasPicture}
      offlineBannerType="BottomBanner"
      backgroundColor="white"
      backgroundImageProp={usePanelPicture(hasPicture ? preloginPicture : undefined, 'half')}
      statusBarBackgroundColorForced={hasPicture ? 'black' : 'white'}
      safeAreaDisabledEdges={['bottom']}
      actions={isOfflineSwitchShown ? [switchAction] : []}
    >
      <FormPanel
        isOverPicture={hasPicture}
        sheetHeight="half"
        header={
          hasAnimation && (
            <View style={animationStyle}>
              {!model.isCovered && <Lottie file="PlatformUrl" resizeMode="contain" style={animationStyle} />}
            </View>
          )
        }
      >
        {inlineNotificationError && <InlineNotification type="error" isInset {...inlineNotificationError} />}
        <View style={styles.texts}>
          <TypographyText typography="title_02" role="heading" aria-level={1} testID="prelogin-title">
            {t('standard.Welcome!')}
          </TypographyText>
          <TypographyText testID="prelogin-subtitle" color="secondary">
            {t('mobile.Insert the URL of your platform to get started. For more details, tap on Need Help.')}
          </TypographyText>
        </View>
        <View>
          <PlatformField model={model} />
          <View style={styles.help}>
            <Button.Text label={t('userlimit.Need help?')} testID="need_help-button" onPress={model.onNeedHelpPress} />
          </View>
        </View>
        <Button.Raised
          fullWidth
          textStyle="uppercase"
          label={t('mobile.Go to login')}
          testID="prelogin-proceed_to_login_page"
          loading={loading}
          onPress={model.onGoToLoginPress}
        />
      </FormPanel>
    </Skeleton>
  );
};

const styles = StyleSheet.create({
  texts: { gap: Spacing.xs },
  field: { zIndex: 1 },
  // The text ends where the field does.
  help: { alignItems: 'flex-end', marginTop: Spacing.xxs, marginEnd: -Spacing.sm },
});
