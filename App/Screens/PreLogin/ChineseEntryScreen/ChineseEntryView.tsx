import { Image, ScrollView, StyleSheet, View } from 'react-native';

import logo from 'App/Assets/MivoraLogo.png';
import { Button } from 'App/Components/Buttons/Button';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { ScreenMetrics, Spacing } from 'App/Theme/Metrics';

interface ChineseEntryViewModel {
  onPressAccept: () => void;
  onPressDeny: () => void;
  onPressTerms: () => void;
  onPressPolicy: () => void;
}

export const ChineseEntryView = ({ model }: { model: ChineseEntryViewModel }) => (
  <Skeleton
    type="Hidden"
    isTransparent
    safeAreaEnabledEdges={['top', 'bottom']}
    backgroundColor={ColorsHelper.get('color_layout_surface')}
  >
    <ScrollView contentContainerStyle={styles.body}>
      <Image source={logo} style={styles.logo} resizeMode="contain" alt="" />
      <TypographyText typography="title_01" role="heading" aria-level={1} style={styles.name}>
        Mivora
      </TypographyText>
      <TypographyText typography="body" style={styles.text}>
        {t(
          'mobile.You are welcome to click to view the User Agreement and Privacy Policy When you click Agree it means that you have fully read understood and accepted the entire contents of the User Agreement and Privacy Policy',
        )}
      </TypographyText>
      <Button.Text fullWidth textStyle="capitalize" label={t('mobile.User Agreements')} onPress={model.onPressTerms} />
      <Button.Text
        fullWidth
        textStyle="capitalize"
        label={t('standard.Privacy Policy')}
        onPress={model.onPressPolicy}
      />
    </ScrollView>
    <View style={[styles.line, { backgroundColor: ColorsHelper.get('color_border_neutral') }]} />
    <View style={styles.footer}>
      <View style={styles.button}>
        <Button.Raised
          fullWidth
          theme="secondary"
          textStyle="uppercase"
          label={t('mobile.disagree')}
          onPress={model.onPressDeny}
        />
      </View>
      <View style={styles.button}>
        <Button.Raised fullWidth textStyle="uppercase" label={t('mobile.agree')} onPress={model.onPressAccept} />
      </View>
    </View>
  </Skeleton>
);

const column = { alignSelf: 'center', width: '100%', maxWidth: ScreenMetrics.TABLET_LAYOUT_WIDTH } as const;

const styles = StyleSheet.create({
  body: { ...column, flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: Spacing.md },
  logo: { width: 128, height: 128 },
  name: { marginVertical: Spacing.md },
  text: { textAlign: 'center', marginBottom: Spacing.md },
  line: { height: 1 },
  footer: {
    ...column,
    flexDirection: 'row',
    gap: Spacing.md,
    paddingHorizontal: Spacing.md,
    paddingVertical: Spacing.xs,
  },
  button: { flex: 1 },
});
