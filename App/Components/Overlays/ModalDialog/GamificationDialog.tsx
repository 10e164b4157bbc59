import { ScrollView, StyleSheet, View } from 'react-native';

import { RaisedButton } from 'App/Components/Buttons/Button';
import { IconButton } from 'App/Components/Buttons/IconButton';
import { Avatar } from 'App/Components/Media/Avatar';
import { GoldCoin } from 'App/Components/Media/GoldIcons';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { Spacing } from 'App/Theme/Metrics';
import type { GamificationDialogParams } from 'App/Utils/Overlays/Overlays.types';

import type { PressButton } from './makeDialogFunctions';

interface GamificationDialogProps {
  params: GamificationDialogParams;
  press: PressButton;
}

export const GamificationDialog = ({ params, press }: GamificationDialogProps) => {
  const { imageSource, title, description, points, timestamp, onClose, button } = params;
  return (
    <>
      <View style={styles.close}>
        <IconButton name="close" testID={t('standard.Close')} onPress={() => press(onClose)} />
      </View>
      <ScrollView bounces={false} style={styles.scroll} contentContainerStyle={styles.content}>
        <Avatar size="jumbo" source={imageSource} icon="cup" />
        <TypographyText typography="title_03" role="heading" style={styles.centred}>
          {title}
        </TypographyText>
        {description ? <TypographyText style={styles.centred}>{description}</TypographyText> : null}
        <View style={styles.points}>
          <GoldCoin size={20} />
          <TypographyText typography="title_04">{points}</TypographyText>
        </View>
        <TypographyText typography="subtitle" color="secondary">
          {timestamp}
        </TypographyText>
      </ScrollView>
      {button && (
        <View style={styles.button}>
          <RaisedButton label={button.text} onPress={() => press(button.action)} disabled={button.disabled} fullWidth />
        </View>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  close: { alignItems: 'flex-end', padding: Spacing.xs, paddingBottom: 0 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { alignItems: 'center', gap: Spacing.xs, paddingHorizontal: Spacing.lg, paddingBottom: Spacing.lg },
  centred: { textAlign: 'center' },
  points: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xxs },
  button: { padding: Spacing.md, paddingTop: 0 },
});
