import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { useSteady } from 'App/Components/hooks/useSteady';
import { TextInput, type TextInputHandle } from 'App/Components/Inputs/TextInput';
import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog/context';
import { useConfirm } from 'App/Components/Overlays/ModalDialog/useConfirm';
import { SimpleHtmlView } from 'App/Components/Text/SimpleHtmlView';
import { TypographyText, type TypographyTextProps } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';

import { AnswerError } from '../../Questions';
import { BLANK_ELEMENT, findBlanks, toMarkup } from './blanks';
import type { KindProps } from './Kind.types';

/** The dialog takes the keyboard for itself as it opens. */
const FOCUS_DELAY_MS = 300;

interface BlankFieldProps {
  text: string;
  onChangeText: (text: string) => void;
  onSubmit: () => void;
}

const BlankField = ({ text, onChangeText, onSubmit }: BlankFieldProps) => {
  const field = useRef<TextInputHandle>(null);
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <TextInput
      ref={field}
      label={t('standard._ANSWER')}
      mandatory
      text={text}
      returnKeyType="done"
      onChangeText={onChangeText}
      onSubmitEditing={onSubmit}
    />
  );
};

/** The question's text, in which every blank is a word to press. */
export const FillInTheBlank = ({ question, userStatus, onChange, control }: KindProps) => {
  const confirm = useConfirm();
  const { hideModalDialog } = useModalDialogContext();
  const openings = useRef(0);
  const { title, feedback } = question;
  const isEditable = !control.disabled && !control.isReadOnly;
  // With its solution, a question shows the answers that the platform has judged.
  const isJudged = control.isReadOnly && !!feedback;
  const shown = isJudged ? question.userStatus : userStatus;
  const { answers = {}, answersWithResult = {} } = shown?.type === 'fill_in_the_blank' ? shown : {};

  const fill = useSteady((token: string, text: string) => {
    const all = findBlanks(title).map((blank) => [blank, blank === token ? text : (answers[blank] ?? '')]);
    onChange({ type: 'fill_in_the_blank', answers: Object.fromEntries(all) });
  });
  const ask = (token: string) => {
    let text = answers[token] ?? '';
    openings.current += 1;
    const action = () => fill(token, text);
    confirm({
      title: t('standard.Fill in the blank'),
      // The dialog before may still be fading out, and its field would keep its text.
      content: (
        <BlankField
          key={`${question.id}/${openings.current}`}
          text={text}
          onChangeText={(typed) => (text = typed)}
          onSubmit={() => {
            hideModalDialog(true);
            action();
          }}
        />
      ),
      label: t('standard.Confirm'),
      action,
    });
  };

  const getLook = (token: string): [text: string, color: TypographyTextProps['color']] => {
    const text = answers[token];
    if (isJudged && text) return [text, answersWithResult[token] ? 'success' : 'error'];
    if (text) return [text, 'accent'];
    if (isJudged) return [t('test._EMPTY_ANSWER'), 'primary'];
    return [t('mobile.Insert text here'), control.error ? 'error' : 'accent'];
  };
  const render = ({ id: token = '' }) => {
    const [text, color] = getLook(token);
    return (
      <TypographyText
        typography="title_05"
        color={color}
        onPress={isEditable ? () => ask(token) : undefined}
        style={isEditable && styles.pressable}
        testID={`question_${token}_fill`}
      >
        {text}
      </TypographyText>
    );
  };

  return (
    <>
      <AnswerError text={control.error} />
      <SimpleHtmlView
        customRenderers={{ [BLANK_ELEMENT]: { contentModel: 'textual', render } }}
        testID={`${control.testID}-fill_in_the_blank`}
      >
        {toMarkup(title)}
      </SimpleHtmlView>
    </>
  );
};

const styles = StyleSheet.create({ pressable: { textDecorationLine: 'underline' } });
