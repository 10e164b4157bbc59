import type { ReactNode } from 'react';
import { View } from 'react-native';

import { FontIcon } from 'App/Components/Media/FontIcon';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { QuestionResp } from 'App/Mappers/Quiz/records';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing } from 'App/Theme/Metrics';

import { AuthorComment } from './AuthorComment';

interface Row {
  key: string;
  text: ReactNode;
  isWrong?: boolean;
  comment?: string | undefined;
}

const quote = (text: string) => `"${text}"`;
const stress = (text: string) => <TypographyText typography="body_semibold">{text}</TypographyText>;

const getRows = ({ additionalInfo: { answers, associations }, userStatus, feedback }: QuestionResp): Row[] => {
  const toOptionRows = (ids: string[]) =>
    answers.filter(({ id }) => id && ids.includes(id)).map(({ id, text }) => ({ key: id, text }));
  switch (feedback?.type) {
    case 'choice':
    case 'inline_choice':
      return toOptionRows([feedback.correctAnswer]);
    case 'choice_multiple':
      return toOptionRows(feedback.correctAnswers);
    case 'text_entry':
      return feedback.correctAnswer ? [{ key: 'text', text: feedback.correctAnswer }] : [];
    case 'associate':
      return answers.flatMap(({ id, text }) => {
        const partner = associations.find((association) => association.id === feedback.correctAnswers[id]);
        if (!partner) return [];
        const pair = (
          <>
            {stress(text)} {t('mobile.is associated with')} {stress(partner.title)}
          </>
        );
        return { key: id, text: pair };
      });
    case 'fill_in_the_blank':
      if (userStatus?.type !== 'fill_in_the_blank') return [];
      return Object.entries(feedback.correctAnswers).map(([key, accepted]) => {
        const typed = userStatus.answers[key];
        const given = typed ? `${t('webapp.Your answer')} ${quote(typed)}` : t('test._EMPTY_ANSWER');
        const label = t(accepted.length > 1 ? 'test.Correct answers' : 'test._TEST_ISCORRECT');
        const isWrong = !typed || !userStatus.answersWithResult?.[key];
        const text = `${given}\n${label} ${accepted.map(quote).join(', ')}`;
        return { key, text, isWrong, comment: feedback.comments[key] };
      });
    default:
      return [];
  }
};

/** The solution of a question, where the platform has sent one. */
export const CorrectAnswers = ({ question }: { question: QuestionResp }) => {
  const styles = getStyles();
  const rows = getRows(question);
  if (rows.length === 0) return null;
  return (
    <View style={styles.box}>
      <TypographyText typography="title_05">{t('standard.Correct answer(s):')}</TypographyText>
      {rows.map(({ key, text, isWrong, comment }) => (
        <View key={key} style={styles.row}>
          <FontIcon
            name={isWrong ? 'cancel' : 'check-circle'}
            size={16}
            color={ColorsHelper.get(isWrong ? 'color_icon_error' : 'color_icon_success')}
            accessibilityLabel={isWrong ? t('mobile.Wrong answer') : undefined}
            style={styles.mark}
          />
          <View style={styles.texts}>
            <TypographyText>{text}</TypographyText>
            <AuthorComment html={comment} />
          </View>
        </View>
      ))}
    </View>
  );
};

const getStyles = themedStyles(() => ({
  box: {
    gap: Spacing.xs,
    padding: Spacing.sm,
    borderRadius: Radius.radius_default,
    backgroundColor: ColorsHelper.get('color_layout_background'),
  },
  row: { flexDirection: 'row', gap: Spacing.xs },
  mark: { marginTop: 3 },
  texts: { flex: 1, gap: Spacing.xxs },
}));
