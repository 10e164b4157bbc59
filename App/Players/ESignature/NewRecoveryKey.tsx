import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { IconButton } from 'App/Components/Buttons/IconButton';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { Clipboard } from 'App/Platform/Clipboard';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing } from 'App/Theme/Metrics';

const COPIED_MS = 4000;

/** The content of the dialog that shows a new recovery key, this once. */
export const NewRecoveryKey = ({ recoveryKey }: { recoveryKey: string }) => {
  const [isCopied, setIsCopied] = useState(false);
  useEffect(() => {
    if (!isCopied) return undefined;
    const timer = setTimeout(() => setIsCopied(false), COPIED_MS);
    return () => clearTimeout(timer);
  }, [isCopied]);
  // Where the clipboard refuses, no confirmation shows, and the key can still be selected.
  const copy = () =>
    void Clipboard.setText(recoveryKey).then(
      () => setIsCopied(true),
      () => undefined,
    );

  const styles = getStyles();
  return (
    <View style={styles.content}>
      <TypographyText>
        {t(
          'mobile.You have used your recovery key to complete this course, The Recovery Key can be used only once, Print, copy or write down this new recovery key without letting anyone see it',
        )}
      </TypographyText>
      <View style={styles.row}>
        <TypographyText typography="title_04" selectable style={styles.key}>
          {recoveryKey}
        </TypographyText>
        <IconButton
          name="clipboard"
          accessibilityLabel={t('esignature.Recovery Key')}
          disabled={isCopied}
          onPress={copy}
        />
      </View>
      <TypographyText typography="subtitle" aria-live="polite" style={styles.copied}>
        {isCopied ? t('course.Copied to Clipboard!') : ' '}
      </TypographyText>
    </View>
  );
};

const getStyles = themedStyles(() => ({
  content: { gap: Spacing.sm },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: Spacing.xxs,
    paddingStart: Spacing.sm,
    borderRadius: Radius.radius_default,
    backgroundColor: ColorsHelper.get('color_layout_background'),
  },
  key: { flex: 1 },
  copied: { color: ColorsHelper.get('color_accent_tertiary') },
}));
