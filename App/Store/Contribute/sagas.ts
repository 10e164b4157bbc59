/*
 * Connects the requests of the contribution screens to the tasks that answer them. The tasks
 * written here call the API with the session they are handed and then put a success action for the
 * slice; those for new links, new media and forward navigation are imported. The exported rows
 * pair each request type with its task.
 */
import { call, put } from 'typed-redux-saga';

import * as AssetApi from 'App/Api/AssetApi';
import * as ContributeApi from 'App/Api/ContributeApi';

import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';
import { addNewContributeLinkSagas, addNewContributeMediaSagas } from './contributionSagas';
import { navigateForwardSagas } from './navigateForward';

const getChannelsSaga = platformTask<ActionOf<typeof Actions.getChannels>>({
  *run(_, session) {
    yield* put(Actions.getChannelsSuccess(yield* call(ContributeApi.getChannels, session)));
  },
  failure: Actions.getChannelsFailure,
});

/**
 * Has no failure action, so a failed read leaves the earlier list in the slice, whereas a failed
 * read of the channels empties theirs.
 */
const getAssetsInConvertingSagas = platformTask<ActionOf<typeof Actions.getAssetsInConverting>>({
  *run(_, session) {
    yield* put(Actions.getAssetsInConvertingSuccess(yield* call(ContributeApi.getAssetsInConverting, session)));
  },
});

const removeContributionSagas = platformTask<ActionOf<typeof Actions.removeContribution>>({
  *run({ payload }, session) {
    // The platform deletes first: if this call throws, no success goes out and the asset keeps its
    // place in the list.
    yield* call(AssetApi.deleteAsset, session, payload);
    yield* put(Actions.removeContributionSuccess(payload.id));
  },
});

export const contributeTaskRows = [
  taskRow({ on: Actions.FETCH_CONTRIBUTE_CHANNELS_REQUEST, run: getChannelsSaga }),
  taskRow({ on: Actions.ADD_NEW_CONTRIBUTE_LINK_REQUEST, run: addNewContributeLinkSagas, mode: 'every' }),
  taskRow({
    on: Actions.ADD_NEW_CONTRIBUTE_MEDIA_REQUEST,
    run: addNewContributeMediaSagas,
    mode: 'every',
    needsCdn: true,
  }),
  taskRow({ on: Actions.FETCH_ASSETS_IN_CONVERTING_REQUEST, run: getAssetsInConvertingSagas }),
  taskRow({ on: Actions.REMOVE_CONTRIBUTION_REQUEST, run: removeContributionSagas }),
  taskRow({ on: Actions.NAVIGATE_FORWARD, run: navigateForwardSagas }),
];
