import { useEffect } from 'react';

import { getChannels } from 'App/Store/Contribute/actions';
import { useAppDispatch } from 'App/Store/hooks';

/** Asks for the channels before their choice is opened. A failure is told there, where it matters. */
export const useChannelsAhead = () => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(getChannels());
  }, [dispatch]);
};
