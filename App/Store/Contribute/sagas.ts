import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

/** The key of a contribution that failed before its card was made. */
const noCard = '';

export const contributeTaskRows = [
  taskRow({
    on: Actions.FETCH_CONTRIBUTE_CHANNELS_REQUEST,
    run: notBuiltYet<typeof Actions.getChannels>(Actions.getChannelsFailure),
  }),
  taskRow({
    on: Actions.FETCH_CONTRIBUTE_OPENGRAPH_REQUEST,
    run: notBuiltYet<typeof Actions.getOpenGraph>(Actions.getOpenGraphFailure),
  }),
  taskRow({
    on: Actions.FETCH_CONTRIBUTE_TAGS_REQUEST,
    run: notBuiltYet<typeof Actions.getTags>(Actions.getTagsFailure),
  }),
  taskRow({
    on: Actions.FETCH_CONTRIBUTE_CHANNELS_AND_TAGS_REQUEST,
    run: notBuiltYet<typeof Actions.getChannelsAndTags>(Actions.getChannelsAndTagsFailure),
  }),
  taskRow({
    on: Actions.ADD_NEW_CONTRIBUTE_LINK_REQUEST,
    run: notBuiltYet<typeof Actions.addNewContributeLink>(() => Actions.addNewContributeLinkFailure(noCard)),
  }),
  taskRow({
    on: Actions.ADD_NEW_CONTRIBUTE_MEDIA_REQUEST,
    run: notBuiltYet<typeof Actions.addNewContributeMedia>(() => Actions.addNewContributeMediaFailure(noCard)),
    needsCdn: true,
  }),
  taskRow({
    on: Actions.FETCH_ASSETS_IN_CONVERTING_REQUEST,
    run: notBuiltYet<typeof Actions.getAssetsInConverting>(Actions.getAssetsInConvertingFailure),
  }),
  taskRow({
    on: Actions.FETCH_CHANNEL_AND_SUGGESTED_USERS_REQUEST,
    run: notBuiltYet<typeof Actions.getChannelAndSuggestedUsers>(Actions.getChannelAndSuggestedUsersFailure),
    mode: 'every',
  }),
  taskRow({ on: Actions.NAVIGATE_FORWARD, run: notBuiltYet<typeof Actions.navigateForward>() }),
];
