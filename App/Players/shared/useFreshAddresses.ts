import type { LoItem } from 'App/Mappers/LearningObject/records';
import { useRequest } from 'App/Requests/useRequest';
import { fetchLaunchParams } from 'App/Store/LearningObject/actions';

/** Signed addresses expire, so another try asks for the object's anew. Unlike `reload` it keeps the learner's place. */
export const useFreshAddresses = ({ id, currentResourceItem }: LoItem) => {
  const [fetchAgain] = useRequest(fetchLaunchParams);
  return (tryAgain: () => void) => (currentResourceItem ? tryAgain() : fetchAgain(id, { onSuccess: tryAgain }));
};
