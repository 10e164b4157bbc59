import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { ChecklistDetail } from 'App/Mappers/Checklist/records';
import { QuestionCard, SingleChoice } from 'App/Players/Questions';

interface AcceptanceReviewProps {
  score: ChecklistDetail['score'];
  hasError: boolean;
  isReadOnly: boolean;
  onChange: (score: string) => void;
}

/** The evaluator's last word on a checklist that can be passed or failed. */
export const AcceptanceReview = ({ score = '', hasError, isReadOnly, onChange }: AcceptanceReviewProps) => {
  const question = t('standard.Do you accept the checklist responses?');
  return (
    <QuestionCard hasError={hasError}>
      <TypographyText typography="title_04" role="heading">
        {t('standard.Acceptance Review')}
      </TypographyText>
      <TypographyText>{question}</TypographyText>
      <SingleChoice
        name={question}
        options={[
          { id: 'pass', text: t('standard.Yes, I accept the checklist responses') },
          { id: 'fail', text: t("standard.No, I don't want to accept the checklist responses") },
        ]}
        value={String(score)}
        onChange={onChange}
        isReadOnly={isReadOnly}
        error={hasError ? t('standard.This field is required') : undefined}
      />
    </QuestionCard>
  );
};
