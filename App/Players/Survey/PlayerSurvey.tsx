import { useRef } from 'react';

import { OutlinedButton, RaisedButton } from 'App/Components/Buttons/Button';
import type { FormScrollHandle } from 'App/Components/Frames/FormScroll';
import { t } from 'App/I18n/i18n';
import { none } from 'App/Store/core/none';

import { Arrival } from '../Questions/Arrival';
import { PageButtons, QuestionsPage } from '../Questions/QuestionsPage';
import { Introduction, ReadingPage } from '../Questions/ReadingPage';
import type { CoursePlayerProps } from '../shared/CoursePlayer';
import { PlayerFrame } from '../shared/PlayerFrame';
import { PlayerFailure } from '../shared/PlayerNotice';
import { ResultBand } from '../shared/ResultBand';
import { SurveyQuestionView } from './SurveyQuestionView';
import { useSurvey } from './useSurvey';

/** A survey or a poll: its invitation, its pages, and the thanks. */
export const PlayerSurvey = ({
  item,
  launchParams,
  trackLo,
  title,
  onClose,
  headerActions,
  reload,
}: CoursePlayerProps) => {
  const pages = launchParams?.surveyPages ?? none;
  const survey = useSurvey(item, pages, trackLo);
  const { pageIndex, isLastPage, isSubmitting, isCompleted } = survey;
  const scroll = useRef<FormScrollHandle>(null);

  const drawPage = (index: number) => (
    <QuestionsPage key={index} ref={scroll} page={index} pagesCount={pages.length}>
      {pages[index]?.surveyQuestions.map((question) => (
        <SurveyQuestionView
          key={question.idQuestion}
          question={question}
          given={survey.answers[question.idQuestion]}
          isMissing={survey.missingAnswers.includes(question.idQuestion)}
          disabled={isSubmitting}
          onChange={survey.onChangeValue}
        />
      ))}
      <PageButtons>
        {index > 0 && (
          <OutlinedButton
            label={t('standard._PREV')}
            onPress={survey.goBack}
            disabled={isSubmitting}
            textStyle="uppercase"
            testID="survey_button-prev"
          />
        )}
        <RaisedButton
          label={t(isLastPage ? 'standard.Submit' : 'standard._NEXT')}
          onPress={() => {
            if (!survey.goOn()) scroll.current?.scrollToTop();
          }}
          loading={isSubmitting}
          textStyle="uppercase"
          testID={isLastPage ? 'survey_button-submit' : 'survey_button-next'}
        />
      </PageButtons>
    </QuestionsPage>
  );

  const thanks = isCompleted && (
    <ResultBand
      result="success"
      icon="check-circle"
      title={t('mobile.Survey completed')}
      subtitle={t('mobile.Thanks you for your contribution')}
    />
  );
  const isAsking = pageIndex !== undefined && !isCompleted;
  // Its only page would be empty, and sending that would complete it.
  if (pages.length === 0 && !isCompleted) {
    return (
      <PlayerFrame {...{ title, onClose, headerActions }}>
        <PlayerFailure onTryAgain={reload} />
      </PlayerFrame>
    );
  }
  return (
    <PlayerFrame {...{ title, onClose, headerActions }}>
      <Arrival view={isAsking ? 'questions' : 'introduction'}>
        {isAsking ? (
          drawPage(pageIndex)
        ) : (
          <ReadingPage
            band={thanks}
            buttons={
              !isCompleted && (
                <RaisedButton
                  label={t('poll._POLL_BEGIN')}
                  onPress={survey.begin}
                  textStyle="uppercase"
                  fullWidth
                  testID="survey_button-begin"
                />
              )
            }
          >
            <Introduction item={item} height={300} />
          </ReadingPage>
        )}
      </Arrival>
    </PlayerFrame>
  );
};
