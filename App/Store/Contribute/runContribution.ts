import type { Action } from 'redux-saga';
import { call, fork, join, put, race, select, take, type SagaGenerator } from 'typed-redux-saga';

import * as AssetApi from 'App/Api/AssetApi';
import type { Session } from 'App/Api/HttpClient';
import type { ContributeResponse } from 'App/Mappers/Contribute/records';

import type { RequestAction, StoreAction } from '../core/action';
import { platformStep } from '../core/platformTask';
import { report } from '../core/report';
import { STOP_CONTRIBUTE_UPLOAD_REQUEST, stopContributeUploadSuccess } from './actions';
import { ContributeReducerSelectors } from './selectors';

type Request = RequestAction<string, { key: string }, string>;

interface Steps<Sent> {
  /** Shows the card and fills it. A stop ends it wherever it stands. */
  send: (session: Session) => SagaGenerator<Sent>;
  /** Makes the asset of what was sent. */
  create: (session: Session, sent: Sent) => Promise<ContributeResponse>;
  success: (asset: ContributeResponse) => StoreAction;
  failure: StoreAction;
}

const isStopOf = (key: string) => (action: Action) =>
  action.type === STOP_CONTRIBUTE_UPLOAD_REQUEST && (action as Request).payload.key === key;

/**
 * Runs a link's or a file's contribution to its end, or to the learner's stop. Each step reads the session anew and is
 * repeated alone after a token renewal, so no upload is lost to a token that ran out meanwhile.
 */
export function* runContribution<Sent extends object>(
  action: Request,
  { send, create, success, failure }: Steps<Sent>,
) {
  const { key } = action.payload;
  const removeCard = stopContributeUploadSuccess(key);
  const step = (run: (session: Session) => SagaGenerator<void>) =>
    platformStep<Request>({ run: (_, session) => run(session), failure: () => failure })(action);
  const stop = () => take(isStopOf(key));

  let sent: Sent | undefined;
  let created: ContributeResponse | undefined;
  let isStopped = false;
  function* endAsStopped() {
    isStopped = true;
    yield* put(removeCard);
    yield* put(failure);
  }

  // A stop can come while the task still waits for the CDN's cookies.
  const { stoppedAssets } = yield* select(ContributeReducerSelectors.getSlice);
  if (stoppedAssets.includes(key)) return yield* endAsStopped();

  const sending = step(function* (session) {
    // That of an earlier attempt.
    yield* put(removeCard);
    sent = yield* send(session);
  });
  if ((yield* race({ done: call(() => sending), stopped: stop() })).stopped) return yield* endAsStopped();

  if (sent) {
    const content = sent;
    // A request that is under way can't be taken back: its answer is awaited even after a stop.
    const creation = yield* fork(step, function* (session: Session) {
      try {
        if (!isStopped) created = yield* call(create, session, content);
      } catch (error) {
        if (!isStopped) throw error;
      }
    });
    if ((yield* race({ done: join(creation), stopped: stop() })).stopped) {
      yield* endAsStopped();
      yield* join(creation);
      if (created) yield* deleteStoppedAsset(created, removeCard);
      return;
    }
  }

  if (created) {
    yield* put(success(created));
    yield* report(action.callbacks?.onSuccess, created.id);
    return;
  }
  // A card without progress has no control by which the learner could remove it.
  const cards = yield* select(ContributeReducerSelectors.getAssetsInUploading);
  if (cards.some((card) => card.key === key && card.progress === 0)) yield* put(removeCard);
}

/** Past the slice, whose busy mark and new asset may belong to the next contribution by now. */
const deleteStoppedAsset = ({ id }: ContributeResponse, removeCard: StoreAction) =>
  platformStep({
    *run(_, session) {
      yield* call(AssetApi.deleteAsset, session, { id });
    },
    failure: () => removeCard,
  })(removeCard);
