import { useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';

import { BottomAction } from 'App/Components/Buttons/BottomAction';
import { Button } from 'App/Components/Buttons/Button';
import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { LoadFailure } from 'App/Components/Feedback/LoadState';
import { Spinner } from 'App/Components/Feedback/Spinner';
import { usePresence } from 'App/Components/hooks/usePresence';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';

import { pageStyles, SessionFrame } from '../shared/SessionPage';

export interface WebinarToolModel {
  /** What the texts call the tool. */
  toolName: string;
  /** It runs in the browser over the app, and needs nothing installed. */
  isKalturaTool?: boolean;
  loading?: boolean;
  isJoining: boolean;
  onOpenWebinarPress: () => void;
  /** Absent without a store link. */
  onDownloadToolPress: (() => void) | undefined;
  /** Present after a failure. */
  onRetryPress: (() => void) | undefined;
}

const getTexts = ({ toolName, isKalturaTool, onDownloadToolPress }: WebinarToolModel) => {
  const tool = { webinar_tool: toolName };
  const label = t('mobile.Open {{webinar_tool}}', tool);
  if (isKalturaTool) return { title: t('mobile.Start watching the webinar using {{webinar_tool}}', tool), label };
  if (onDownloadToolPress) {
    return {
      title: t('mobile.Start watching the webinar using {{webinar_tool}} mobile application', tool),
      label,
      banner: {
        title: t('mobile.Have not you downloaded {{webinar_tool}} yet?', tool),
        message: t('mobile.In order to attend this webinar, you need to install the webinar tool app on your device'),
      },
    };
  }
  return {
    title: t('mobile.Start watching the webinar!'),
    label: t('mobile.Open webinar'),
    banner: {
      title: t('mobile.An external webinar tool may be needed to open the webinar'),
      message: t('mobile.If you need any help, please contact your Administrator'),
    },
  };
};

interface BannerProps extends Pick<WebinarToolModel, 'onDownloadToolPress'> {
  title: string;
  message: string;
  isShown: boolean;
  onHide: () => void;
}

const Banner = ({ title, message, isShown, onHide, onDownloadToolPress }: BannerProps) => {
  const styles = getStyles();
  const [height, setHeight] = useState(0);
  const { progress, present } = usePresence(isShown, 0, 250);
  if (!present) return null;
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [-height, 0] });
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.banner, { transform: [{ translateY }] }]}
    >
      <TypographyText typography="title_05" testID="open_webinar_notification_title">
        {title}
      </TypographyText>
      <TypographyText color="secondary">{message}</TypographyText>
      <View style={styles.bannerButtons}>
        {onDownloadToolPress && <Button.Text label={t('mobile.Download the app')} onPress={onDownloadToolPress} />}
        <Button.Text label={t('standard.Hide')} onPress={onHide} testID="open_webinar_hide" />
      </View>
    </Animated.View>
  );
};

export const WebinarToolView = (model: WebinarToolModel) => {
  const styles = getStyles();
  const [isBannerShown, setIsBannerShown] = useState(true);
  const { title, label, banner } = getTexts(model);

  const drawBody = () => {
    if (model.loading) {
      return (
        <View style={styles.middle}>
          <Spinner relative />
        </View>
      );
    }
    if (model.onRetryPress) {
      const reason = t(
        'standard.We apologize for the inconvenience, it may be useful to try again in a few minutes. If the problem persists, contact the Help Desk.',
      );
      return <LoadFailure reason={reason} onTryAgain={model.onRetryPress} />;
    }
    return (
      <>
        {banner && (
          <Banner
            {...banner}
            isShown={isBannerShown}
            onHide={() => setIsBannerShown(false)}
            onDownloadToolPress={model.onDownloadToolPress}
          />
        )}
        <View style={styles.middle}>
          <BlankSlate type="svg" svg="Meeting" title={title} />
        </View>
      </>
    );
  };

  return (
    <SessionFrame title={t('webinar.Webinar Tool')} homeIcon="close" offlineBannerType="None" enableShadow>
      <ScrollView tabIndex={0} contentContainerStyle={[pageStyles.column, styles.page]}>
        {drawBody()}
      </ScrollView>
      {!model.loading && !model.onRetryPress && (
        <BottomAction.Single
          label={label}
          isLoading={model.isJoining}
          onPress={model.onOpenWebinarPress}
          testID="open_webinar"
        />
      )}
    </SessionFrame>
  );
};

const getStyles = themedStyles(() => ({
  page: { flexGrow: 1, paddingBottom: 0 },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.md, paddingVertical: Spacing.lg },
  banner: {
    gap: Spacing.xxs,
    padding: Spacing.md,
    paddingBottom: Spacing.xxs,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: ColorsHelper.get('color_border_neutral'),
  },
  bannerButtons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', marginEnd: -Spacing.sm },
}));
