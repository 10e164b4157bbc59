import { call, put } from 'typed-redux-saga';

import * as ContributeApi from 'App/Api/ContributeApi';

import type { ActionOf } from '../core/action';
import { notBuiltYet } from '../core/notBuiltYet';
import { platformTask } from '../core/platformTask';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

/** The key of a contribution that failed before its card was made. */
const noCard = '';

const getChannelsSaga = platformTask<ActionOf<typeof Actions.getChannels>>({
  *run(_, session) {
    yield* put(Actions.getChannelsSuccess(yield* call(ContributeApi.getChannels, session)));
  },
  failure: Actions.getChannelsFailure,
});

const getOpenGraphTagsSaga = platformTask<ActionOf<typeof Actions.getOpenGraph>>({
  *run({ payload }, session) {
    yield* put(Actions.getOpenGraphSuccess(yield* call(ContributeApi.getOpenGraphTags, session, payload)));
  },
  failure: Actions.getOpenGraphFailure,
});

export const contributeTaskRows = [
  taskRow({
    on: Actions.FETCH_CONTRIBUTE_CHANNELS_REQUEST,
    run: getChannelsSaga,
  }),
  taskRow({
    on: Actions.FETCH_CONTRIBUTE_OPENGRAPH_REQUEST,
    run: getOpenGraphTagsSaga,
    cancelOn: Actions.RESET_CONTRIBUTE_OPENGRAPH_REQUEST,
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
