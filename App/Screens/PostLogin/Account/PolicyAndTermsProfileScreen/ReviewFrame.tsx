import { type PropsWithChildren, useEffect } from 'react';

import { BottomAction } from 'App/Components/Buttons/BottomAction';
import { LoadState } from 'App/Components/Feedback/LoadState';
import { useLoad } from 'App/Requests/useLoad';
import { ConsentPage, type ConsentText } from 'App/Screens/PreLogin/shared/ConsentPage';
import { Skeleton } from 'App/Skeleton/Skeleton';
import type { getPolicy } from 'App/Store/Policy/actions';
import type { getTermsAndConditions } from 'App/Store/TermsAndConditions/actions';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { capitalize } from 'App/Utils/Basics/TextHelpers';

export const toSentenceCase = (text: string) => capitalize(text.toLowerCase());

interface ReviewFrameProps {
  title: string;
  /** Absent until it has been read, which the sign-in usually has done. */
  text: Pick<ConsentText, 'header' | 'body'> | undefined;
  getText: () => ReturnType<typeof getPolicy | typeof getTermsAndConditions>;
  /** Begins the ids of the text and the button. */
  name: string;
  button: { label: string; isLoading: boolean; onPress: () => void };
  onBack: () => void;
}

/** The policy or the terms, above the button that changes the learner's answer. */
export const ReviewFrame = ({
  title,
  text,
  getText,
  name,
  button,
  onBack,
  children,
}: PropsWithChildren<ReviewFrameProps>) => {
  const [load, status] = useLoad(getText);
  const isMissing = !text;
  useEffect(() => {
    if (isMissing) load();
  }, [isMissing, load]);

  return (
    <Skeleton
      type="Navigation"
      title={title}
      homeIcon="arrow-left"
      onHomePress={onBack}
      backgroundColor={ColorsHelper.get('color_layout_surface')}
      safeAreaDisabledEdges={['bottom']}
    >
      <LoadState status={status} isEmpty={isMissing} onTryAgain={load}>
        {text && <ConsentPage text={{ ...text, title, testID: `${name}-text` }} />}
        <BottomAction.Single
          {...button}
          label={toSentenceCase(button.label)}
          theme="secondary"
          textStyle="none"
          testID={`${name}-manage-button`}
        />
      </LoadState>
      {children}
    </Skeleton>
  );
};
