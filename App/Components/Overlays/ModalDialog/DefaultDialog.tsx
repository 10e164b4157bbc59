import { ScrollView, StyleSheet, View, useWindowDimensions } from 'react-native';

import { OutlinedButton, RaisedButton, TextButton } from 'App/Components/Buttons/Button';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';
import type { DefaultDialogParams, DialogButton } from 'App/Utils/Overlays/Overlays.types';

import type { PressButton } from './makeDialogFunctions';

const buttonsByType = { raised: RaisedButton, outlined: OutlinedButton, text: TextButton };

/** About the width of a capital letter with its share of the button's padding. */
const LETTER_WIDTH = 15;
/** By which a button with a ground or a border is wider. */
const FRAME_WIDTH = 24;

interface DefaultDialogProps {
  params: DefaultDialogParams;
  press: PressButton;
  width: number;
}

export const DefaultDialog = ({ params, press, width }: DefaultDialogProps) => {
  const { title, content, buttons } = params;
  const { fontScale } = useWindowDimensions();
  const letters = buttons.reduce((sum, { text }) => sum + text.length, 0);
  const frames = buttons.filter(({ type = 'text' }) => type !== 'text').length;
  const sideBySide = LETTER_WIDTH * letters * Math.max(1, fontScale) + FRAME_WIDTH * frames < width;

  const drawButton = ({ text, action, type, theme, disabled, loading, testID }: DialogButton, index: number) => {
    const DialogActionButton = (type && buttonsByType[type]) || TextButton;
    return (
      <DialogActionButton
        key={`${text}-${index}`}
        label={text}
        onPress={() => press(action)}
        theme={theme}
        disabled={disabled}
        loading={loading}
        fullWidth={!sideBySide}
        textStyle="uppercase"
        testID={testID ?? `modal-dialog-button-${text}`}
      />
    );
  };

  return (
    <>
      {title ? (
        <TypographyText typography="title_03" numberOfLines={5} role="heading" style={styles.title}>
          {title}
        </TypographyText>
      ) : null}
      {content ? (
        <ScrollView
          bounces={false}
          style={styles.content}
          contentContainerStyle={styles.contentInside}
          keyboardShouldPersistTaps="handled"
        >
          {typeof content === 'string' ? <TypographyText>{content}</TypographyText> : content}
        </ScrollView>
      ) : (
        <View style={styles.noContent} />
      )}
      {buttons.length > 0 && (
        <View
          style={[
            styles.buttons,
            sideBySide ? styles.row : styles.column,
            { borderTopColor: ColorsHelper.get('color_border_neutral') },
          ]}
        >
          {buttons.map(drawButton)}
        </View>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  title: { paddingHorizontal: Spacing.lg, paddingTop: Spacing.lg },
  content: { maxHeight: 420, flexGrow: 0, flexShrink: 1 },
  contentInside: { paddingHorizontal: Spacing.lg, paddingTop: Spacing.sm, paddingBottom: Spacing.lg },
  noContent: { height: Spacing.lg },
  buttons: { borderTopWidth: 1, padding: Spacing.xs, gap: Spacing.xs },
  row: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center', paddingHorizontal: Spacing.sm },
  column: { padding: Spacing.sm },
});
