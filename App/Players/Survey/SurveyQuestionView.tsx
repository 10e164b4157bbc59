import { memo } from 'react';
import { View } from 'react-native';

import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { SurveyQuestion } from 'App/Mappers/LearningObject/surveys';
import { toPlainText } from 'App/Utils/Basics/Html/toPlainText';

import { AnswerError, DropdownChoice, MultipleChoice, QuestionCard, SingleChoice, TextAnswer } from '../Questions';
import {
  EMPTY_OPTION,
  getOptions,
  getScale,
  getStoredAnswer,
  isAnswerable,
  type SurveyAnswer,
  toTicks,
} from './answers';

interface SurveyQuestionProps {
  question: SurveyQuestion;
  /** What the learner has answered on this visit. */
  given: SurveyAnswer | undefined;
  isMissing: boolean;
  disabled: boolean;
  onChange: (idQuestion: string, answer: SurveyAnswer) => void;
}

const getDescription = (type: string) => {
  if (type === 'choice_multiple') return t('test._QUEST_CHOICE_MULTIPLE');
  if (type === 'extended_text') return t('test._QUEST_EXTENDED_TEXT');
  return type === 'inline_choice' ? undefined : t('test._QUEST_CHOICE');
};

const Control = ({ question, given, isMissing, disabled, onChange }: SurveyQuestionProps) => {
  const { idQuestion, type } = question;
  const { answer = '', answers = {} } = given ?? getStoredAnswer(question) ?? {};
  const error = isMissing ? t('mobile.The Answer is Required') : undefined;
  const control = { name: question.title, disabled, error };
  const report = (changed: SurveyAnswer) => onChange(idQuestion, changed);
  const options = getOptions(question).map(({ idAnswer: id, text }) => ({
    id,
    text,
    isEmpty: id === EMPTY_OPTION,
  }));
  const oneOption = { ...control, options, value: answer, onChange: (id: string) => report({ answer: id }) };

  if (type === 'choice') return <SingleChoice {...oneOption} />;
  if (type === 'inline_choice')
    return <DropdownChoice {...oneOption} label={t('test._QUEST_CHOICE')} required={isMissing} />;
  if (type === 'choice_multiple')
    return (
      <MultipleChoice
        {...control}
        options={options}
        value={Object.keys(answers)}
        onChange={(ids) => report(toTicks(ids))}
      />
    );
  if (type === 'extended_text')
    return (
      <TextAnswer
        {...control}
        label={t('mobile.Type here the answer')}
        lines="growing"
        // The desktop's editor stores markup; what is typed here is never any.
        value={given ? answer : toPlainText(answer)}
        onChange={(text) => report({ free_text: true, answer: text })}
      />
    );

  const { questions: statements, questionScale } = getScale(question);
  const points = questionScale.map(({ idScaleItem, title }) => ({ id: idScaleItem, text: title }));
  return (
    <>
      <AnswerError text={error} />
      {statements.map(({ idScaleItem, label }) => (
        <View key={idScaleItem}>
          <TypographyText typography="link_01">{label}</TypographyText>
          <SingleChoice
            name={label}
            options={points}
            disabled={disabled}
            value={String(answers[idScaleItem] ?? '')}
            onChange={(point) =>
              report({
                answers: { ...answers, [idScaleItem]: point },
                linker_scale: true,
                linkerScaleQuestions: statements,
              })
            }
          />
        </View>
      ))}
    </>
  );
};

/** A question of a survey, or a heading between them. */
export const SurveyQuestionView = memo(function SurveyQuestionView(props: SurveyQuestionProps) {
  const { question, isMissing } = props;
  if (question.type === 'title')
    return (
      <TypographyText typography="title_03" role="heading">
        {question.title}
      </TypographyText>
    );
  if (!isAnswerable(question)) return null;
  const description = getDescription(question.type);
  return (
    <QuestionCard hasError={isMissing}>
      <View>
        <TypographyText typography="title_04" role="heading">
          {question.title}
        </TypographyText>
        {description ? (
          <TypographyText typography="link_02" color="secondary">
            {description}
          </TypographyText>
        ) : null}
      </View>
      <Control {...props} />
    </QuestionCard>
  );
});
