import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import type { SvgName } from 'App/Components/Media/SvgIllustrations';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';

interface AccessDeniedViewModel {
  title: string;
  description: string;
  svgName: SvgName;
  button?: { title: string; isLoading?: boolean; onPress: () => void };
  onBackPress?: () => void;
}

export const AccessDeniedView = ({
  model: { title, description, svgName, button, onBackPress },
}: {
  model: AccessDeniedViewModel;
}) => (
  <Skeleton
    type="Navigation"
    isTransparent
    offlineBannerType="Interactable"
    backgroundColor={ColorsHelper.get('color_layout_surface')}
    {...(onBackPress ? { homeIcon: 'arrow-left', onHomePress: onBackPress } : { disableAndroidBackAction: true })}
  >
    <ScrollView contentContainerStyle={styles.content}>
      <BlankSlate type="svg" svg={svgName} size="medium" title={title} subtitle={description} />
      {button && (
        <View style={styles.button}>
          <Button.Raised
            fullWidth
            textStyle="uppercase"
            label={button.title}
            loading={button.isLoading}
            onPress={button.onPress}
          />
        </View>
      )}
    </ScrollView>
  </Skeleton>
);

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.xl,
    paddingVertical: Spacing.lg,
  },
  button: { width: '100%', maxWidth: LayoutMetrics.BOX_LAYOUT_WIDTH, paddingHorizontal: Spacing.lg },
});
