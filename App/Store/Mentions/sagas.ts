import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

export const mentionsTaskRows = [
  taskRow({
    on: Actions.FETCH_MENTIONABLE_USERS_REQUEST,
    run: notBuiltYet<typeof Actions.getMentionableUsers>(Actions.GetMentionableUsersFailure),
  }),
  taskRow({
    on: Actions.FETCH_MENTIONABLE_ASSET_REQUEST,
    run: notBuiltYet<typeof Actions.getMentionableAssets>(Actions.GetMentionableAssetsFailure),
  }),
  taskRow({
    on: Actions.FETCH_MENTIONABLE_CHANNELS_REQUEST,
    run: notBuiltYet<typeof Actions.getMentionableChannels>(Actions.GetMentionableChannelsFailure),
  }),
];
