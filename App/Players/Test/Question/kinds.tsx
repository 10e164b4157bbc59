import { StyleSheet, View } from 'react-native';

import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { NO_ANSWER_ID, NO_ASSOCIATION_ID, type QuestionResp, type QuestionUserStatus } from 'App/Mappers/Quiz/records';
import { Spacing } from 'App/Theme/Metrics';

import { DropdownChoice, MultipleChoice, SingleChoice, TextAnswer } from '../../Questions';
import { AuthorComment } from './AuthorComment';
import type { KindProps } from './Kind.types';

export const getText = (status: QuestionUserStatus | undefined) => (status && 'answer' in status ? status.answer : '');

const drawComment = ({ feedback }: QuestionResp, optionId: string) => (
  <AuthorComment html={feedback?.comments[optionId]} />
);

export const QuizChoice = ({ question, userStatus, onChange, control }: KindProps) => (
  <SingleChoice
    {...control}
    options={question.additionalInfo.answers}
    value={getText(userStatus)}
    onChange={(answer) => onChange({ type: 'choice', answer })}
    renderBelow={(id) => drawComment(question, id)}
  />
);

export const QuizMultiChoice = ({ question, userStatus, onChange, control }: KindProps) => {
  const options = question.additionalInfo.answers;
  const ids = options.map(({ id }) => id);
  const shown = userStatus?.type === 'choice_multiple' ? userStatus.answers : {};
  return (
    <MultipleChoice
      {...control}
      options={options}
      value={ids.filter((id) => shown[id])}
      onChange={(ticked) =>
        onChange({ type: 'choice_multiple', answers: Object.fromEntries(ids.map((id) => [id, ticked.includes(id)])) })
      }
      renderBelow={(id) => drawComment(question, id)}
    />
  );
};

export const QuizText = ({ question, userStatus, onChange, required, control }: KindProps) => {
  const isShort = question.type === 'text_entry';
  return (
    <>
      <TextAnswer
        {...control}
        label={t('app5813.Answer')}
        lines={isShort ? 'one' : 'several'}
        required={required}
        value={getText(userStatus)}
        onChange={(answer) => onChange({ type: isShort ? 'text_entry' : 'extended_text', answer })}
      />
      {isShort && <AuthorComment html={question.feedback?.comment} />}
    </>
  );
};

const getDropdownLabel = ({ isReadOnly }: KindProps['control']) =>
  t(isReadOnly ? 'app5813.Answer' : 'mobile.Choose an option');

export const QuizInlineChoice = ({ question, userStatus, onChange, required, control }: KindProps) => (
  <>
    <DropdownChoice
      {...control}
      label={getDropdownLabel(control)}
      options={question.additionalInfo.answers.map(({ id, text }) => ({ id, text, isEmpty: id === NO_ANSWER_ID }))}
      required={required}
      value={getText(userStatus)}
      onChange={(answer) => onChange({ type: 'inline_choice', answer })}
    />
    {question.userStatusReview && drawComment(question, getText(question.userStatus))}
  </>
);

export const QuizAssociate = ({ question, userStatus, onChange, required, control }: KindProps) => {
  const { answers, associations } = question.additionalInfo;
  const options = associations.map(({ id, title }) => ({ id, text: title, isEmpty: id === NO_ASSOCIATION_ID }));
  const shown = userStatus?.type === 'associate' ? userStatus.answers : {};
  const pairs = Object.fromEntries(answers.map(({ id }) => [id, shown[id] ?? '']));
  return answers.map(({ id, text }) => (
    <View key={id} style={styles.pair}>
      <TypographyText color="secondary">
        <TypographyText typography="title_05">{text}</TypographyText> {t('mobile.is associated with')}
      </TypographyText>
      <DropdownChoice
        {...control}
        name={`${text} ${t('mobile.is associated with')}`}
        label={getDropdownLabel(control)}
        options={options}
        required={required}
        value={pairs[id] ?? ''}
        onChange={(partner) => onChange({ type: 'associate', answers: { ...pairs, [id]: partner } })}
      />
      {drawComment(question, id)}
    </View>
  ));
};

const styles = StyleSheet.create({ pair: { gap: Spacing.xxs } });
