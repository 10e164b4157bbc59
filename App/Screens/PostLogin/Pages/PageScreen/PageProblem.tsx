import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { LoadState } from 'App/Components/Feedback/LoadState';
import { t } from 'App/I18n/i18n';

import type { Problem } from './usePageContent';

/** Says why there is no page, and offers another try where that can help. */
export const PageProblem = ({ problem, onTryAgain }: { problem: Problem; onTryAgain: () => void }) => (
  <LoadState
    isEmpty
    status={problem === 'failed' ? 'failed' : 'ready'}
    empty={
      <BlankSlate
        type="svg"
        svg="Error404"
        title={t('standard.PAGE NOT FOUND')}
        subtitle={t('mobile.Sorry, the page you are looking for does not exist')}
      />
    }
    onTryAgain={onTryAgain}
  />
);
