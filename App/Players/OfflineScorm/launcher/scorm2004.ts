import {
  all,
  type Check,
  either,
  type Element,
  matches,
  number,
  oneOf,
  readOnly,
  readWrite,
  type Standard,
  writeOnly,
} from './elements';
import { correctResponse, IDENTIFIER, interactionTypes, isLocalized, LANGUAGE, learnerResponse } from './responses2004';

const identifier = matches(IDENTIFIER);
const localized: Check = (value) => (isLocalized(value) ? undefined : 'type');
const duration = matches(/^P(?!$)(?:\d+Y)?(?:\d+M)?(?:\d+D)?(?:T(?!$)(?:\d+H)?(?:\d+M)?(?:\d+(?:\.\d\d?)?S)?)?$/);
const timestamp = matches(
  /^(?:19[7-9]\d|2\d{3})(?:-(?:0[1-9]|1[0-2])(?:-(?:0[1-9]|[12]\d|3[01])(?:T(?:[01]\d|2[0-3])(?::[0-5]\d(?::[0-5]\d(?:\.\d\d?)?(?:Z|[-+]\d\d(?::\d\d)?)?)?)?)?)?)?$/,
);
const completion = readWrite(oneOf('completed', 'incomplete', 'not attempted', 'unknown'), 'unknown');
const success = readWrite(oneOf('passed', 'failed', 'unknown'), 'unknown');
const measure = readWrite(number(0, 1));
const navigation = matches(
  /^(?:continue|previous|exit|exitAll|abandon|abandonAll|suspendAll|_none_|\{target=\S+}(?:choice|jump))$/,
);

/** No other entry of the same list has this id. */
const unique: Check = (value, name, read) => {
  const list = name.replace(/\.\d+\.id$/, '');
  for (let index = 0; read(`${list}.${index}.id`) !== undefined; index += 1)
    if (`${list}.${index}.id` !== name && read(`${list}.${index}.id`) === value) return 'setFailed';
  return undefined;
};
const unchanged: Check = (value, name, read) => ((read(name) ?? value) === value ? undefined : 'setFailed');
const hasId: Check = (_value, name, read) => (read(`${name.split('.', 3).join('.')}.id`) ? undefined : 'dependency');

/** An entry of these lists begins with its id. */
const listWithIds = (list: string, id: Check, fields: Record<string, Element>): Record<string, Element> => ({
  [`${list}.n.id`]: readWrite(id),
  ...Object.fromEntries(
    Object.entries(fields).map(([field, element]) => [
      `${list}.n.${field}`,
      { ...element, check: element.check ? all(hasId, element.check) : hasId },
    ]),
  ),
});

/** Where the package sets a mark, the measure decides the status, whatever the content has said. */
const byMark =
  (markName: string, measureName: string, [reached, missed]: [string, string]): Element['evaluate'] =>
  (read) => {
    const [mark, value] = [read(markName), read(measureName)];
    if (!Number(mark)) return undefined;
    if (!value) return 'unknown';
    return Number(value) >= Number(mark) ? reached : missed;
  };

/** Its lengths are only the least that a player must keep, so no text is too long here. */
export const scorm2004: Standard = {
  elements: {
    'cmi._version': readOnly('1.0'),
    'cmi.comments_from_learner.n.comment': readWrite(localized),
    'cmi.comments_from_learner.n.location': readWrite(),
    'cmi.comments_from_learner.n.timestamp': readWrite(timestamp),
    'cmi.comments_from_lms.n.comment': readOnly(),
    'cmi.comments_from_lms.n.location': readOnly(),
    'cmi.comments_from_lms.n.timestamp': readOnly(),
    'cmi.completion_status': {
      ...completion,
      evaluate: byMark('cmi.completion_threshold', 'cmi.progress_measure', ['completed', 'incomplete']),
    },
    'cmi.completion_threshold': readOnly(),
    'cmi.credit': readOnly(),
    'cmi.entry': readOnly(''),
    'cmi.exit': writeOnly(oneOf('time-out', 'suspend', 'logout', 'normal', '')),
    ...listWithIds('cmi.interactions', identifier, {
      type: readWrite(oneOf(...Object.keys(interactionTypes))),
      'objectives.n.id': readWrite(all(identifier, unique)),
      timestamp: readWrite(timestamp),
      'correct_responses.n.pattern': readWrite(correctResponse),
      weighting: readWrite(number()),
      learner_response: readWrite(learnerResponse),
      result: readWrite(either(oneOf('correct', 'incorrect', 'unanticipated', 'neutral'), number())),
      latency: readWrite(duration),
      description: readWrite(localized),
    }),
    'cmi.launch_data': readOnly(),
    'cmi.learner_id': readOnly(),
    'cmi.learner_name': readOnly(),
    'cmi.learner_preference.audio_level': readWrite(number(0), '1'),
    'cmi.learner_preference.language': readWrite(either(oneOf(''), matches(LANGUAGE)), ''),
    'cmi.learner_preference.delivery_speed': readWrite(number(0), '1'),
    'cmi.learner_preference.audio_captioning': readWrite(oneOf('-1', '0', '1'), '0'),
    'cmi.location': readWrite(),
    'cmi.max_time_allowed': readOnly(),
    'cmi.mode': readOnly('normal'),
    ...listWithIds('cmi.objectives', all(identifier, unique, unchanged), {
      'score.scaled': readWrite(number(-1, 1)),
      'score.raw': readWrite(number()),
      'score.min': readWrite(number()),
      'score.max': readWrite(number()),
      success_status: success,
      completion_status: completion,
      progress_measure: measure,
      description: readWrite(localized),
    }),
    'cmi.progress_measure': measure,
    'cmi.scaled_passing_score': readOnly(),
    'cmi.score.scaled': readWrite(number(-1, 1)),
    'cmi.score.raw': readWrite(number()),
    'cmi.score.min': readWrite(number()),
    'cmi.score.max': readWrite(number()),
    'cmi.session_time': writeOnly(duration),
    'cmi.success_status': {
      ...success,
      evaluate: byMark('cmi.scaled_passing_score', 'cmi.score.scaled', ['passed', 'failed']),
    },
    'cmi.suspend_data': readWrite(),
    'cmi.time_limit_action': readOnly('continue,no message'),
    'cmi.total_time': readOnly(),
    // There is no sequencing: a request is taken, and the player goes on in its own order.
    'adl.nav.request': readWrite(navigation, '_none_'),
    'adl.nav.request_valid.continue': readOnly('unknown'),
    'adl.nav.request_valid.previous': readOnly('unknown'),
    'adl.nav.request_valid.choice.{target}': readOnly('unknown'),
    'adl.nav.request_valid.jump.{target}': readOnly('unknown'),
  },
  notImplemented: /^adl\.data\./,
  codes: {
    argument: 201,
    startedTwice: 103,
    startAfterEnd: 104,
    getBeforeStart: 122,
    getAfterEnd: 123,
    getFailed: 301,
    setBeforeStart: 132,
    setAfterEnd: 133,
    setFailed: 351,
    commitBeforeStart: 142,
    commitAfterEnd: 143,
    commitFailed: 391,
    finishBeforeStart: 112,
    finishAfterEnd: 113,
    finishFailed: 111,
    unknownElement: 401,
    notImplemented: 402,
    noValue: 403,
    noChildren: 301,
    noCount: 301,
    keyword: 404,
    readOnly: 404,
    writeOnly: 405,
    type: 406,
    range: 407,
    dependency: 408,
  },
  errorTexts: {
    0: 'No Error',
    101: 'General Exception',
    102: 'General Initialization Failure',
    103: 'Already Initialized',
    104: 'Content Instance Terminated',
    111: 'General Termination Failure',
    112: 'Termination Before Initialization',
    113: 'Termination After Termination',
    122: 'Retrieve Data Before Initialization',
    123: 'Retrieve Data After Termination',
    132: 'Store Data Before Initialization',
    133: 'Store Data After Termination',
    142: 'Commit Before Initialization',
    143: 'Commit After Termination',
    201: 'General Argument Error',
    301: 'General Get Failure',
    351: 'General Set Failure',
    391: 'General Commit Failure',
    401: 'Undefined Data Model Element',
    402: 'Unimplemented Data Model Element',
    403: 'Data Model Element Value Not Initialized',
    404: 'Data Model Element Is Read Only',
    405: 'Data Model Element Is Write Only',
    406: 'Data Model Element Type Mismatch',
    407: 'Data Model Element Value Out Of Range',
    408: 'Data Model Dependency Not Established',
  },
};
