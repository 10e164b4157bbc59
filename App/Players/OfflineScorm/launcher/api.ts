import type { Cmi } from '../messages';
import { createDataModel } from './dataModel';
import type { Fault, Standard } from './elements';
import { scorm12 } from './scorm12';
import { scorm2004 } from './scorm2004';

/** Some content never commits. A killed app then loses no more than this. */
const AUTO_COMMIT_MS = 2000;

type Save = (request: 'Commit' | 'Finish', cmi: Cmi) => void;

/** Content leaves arguments out, and passes numbers for texts. */
const toText = (input: unknown) => String((input as string | number | undefined) ?? '');

/** One session of one chapter. Every call answers at once, from memory, and with a text. */
const createSession = (standard: Standard, cmi: Cmi, save: Save | undefined) => {
  const model = createDataModel(standard, cmi);
  let state: 'new' | 'running' | 'ended' = 'new';
  let lastError = { code: 0, diagnostic: '' };
  let commitDelay = AUTO_COMMIT_MS;
  /** Runs while there are changes that no commit has carried. */
  let timer: ReturnType<typeof setTimeout> | undefined;

  const settle = (fault: Fault | undefined, subject = '') => {
    lastError = { code: fault ? standard.codes[fault] : 0, diagnostic: fault ? subject : '' };
    return String(!fault);
  };
  const checkState = (call: 'get' | 'set' | 'commit' | 'finish') =>
    ({ new: `${call}BeforeStart`, running: undefined, ended: `${call}AfterEnd` } as const)[state];
  const commit = () => {
    clearTimeout(timer);
    timer = undefined;
    save?.('Commit', model.toRecord());
  };
  const commitChanges = () => {
    if (timer !== undefined) commit();
  };
  const saveBy = (call: 'commit' | 'finish', run: () => void) => (argument?: unknown) => {
    const fault = toText(argument) ? 'argument' : checkState(call);
    if (fault) return settle(fault);
    if (!save) return settle(`${call}Failed`, 'API is NULL');
    run();
    return settle(undefined);
  };
  const getErrorString = (code?: unknown) => (/^\d+$/.test(toText(code)) && standard.errorTexts[Number(code)]) || '';

  return {
    initialize(argument?: unknown) {
      if (toText(argument)) return settle('argument');
      if (state !== 'new') return settle(state === 'running' ? 'startedTwice' : 'startAfterEnd');
      state = 'running';
      return settle(undefined);
    },
    getValue(name?: unknown) {
      const fault = checkState('get');
      const reading = fault ? { fault } : model.get(toText(name));
      settle('fault' in reading ? reading.fault : undefined, toText(name));
      return 'value' in reading ? reading.value : '';
    },
    setValue(name?: unknown, value?: unknown) {
      const fault = checkState('set') ?? model.set(toText(name), toText(value));
      if (!fault) timer ??= setTimeout(commit, commitDelay);
      return settle(fault, toText(name));
    },
    commit: saveBy('commit', commit),
    finish: saveBy('finish', () => {
      // The mastery score is applied to commits only.
      commitChanges();
      state = 'ended';
      save?.('Finish', model.toRecord());
    }),
    getLastError: () => String(lastError.code),
    getErrorString,
    getDiagnostic(code?: unknown) {
      const isLast = ['', String(lastError.code)].includes(toText(code));
      return (isLast && lastError.diagnostic) || getErrorString(isLast ? lastError.code : code);
    },
    commitChanges,
    prepareToEnd() {
      commitChanges();
      commitDelay = 0;
    },
  };
};

type Session = ReturnType<typeof createSession>;

const toApi12 = (session: Session) => ({
  LMSInitialize: session.initialize,
  LMSFinish: session.finish,
  LMSGetValue: session.getValue,
  LMSSetValue: session.setValue,
  LMSCommit: session.commit,
  LMSGetLastError: session.getLastError,
  LMSGetErrorString: session.getErrorString,
  LMSGetDiagnostic: session.getDiagnostic,
});

const toApi2004 = (session: Session) => ({
  version: '1.0',
  Initialize: session.initialize,
  Terminate: session.finish,
  GetValue: session.getValue,
  SetValue: session.setValue,
  Commit: session.commit,
  GetLastError: session.getLastError,
  GetErrorString: session.getErrorString,
  GetDiagnostic: session.getDiagnostic,
});

interface Runtime extends Partial<Pick<Session, 'commitChanges' | 'prepareToEnd'>> {
  /** Globals of the launcher's window. */
  interfaces: { API?: ReturnType<typeof toApi12>; API_1484_11?: ReturnType<typeof toApi2004> };
}

/**
 * Content that speaks both standards takes the first interface it finds, so only that of the package's version is there.
 * A package of an unknown version gets both, and plays, but cannot save.
 */
export const createRuntime = (version: string, cmi: Cmi, save: Save): Runtime => {
  if (version !== '1.2' && version !== '1.3') {
    const API = toApi12(createSession(scorm12, cmi, undefined));
    return { interfaces: { API, API_1484_11: toApi2004(createSession(scorm2004, cmi, undefined)) } };
  }
  const session = createSession(version === '1.2' ? scorm12 : scorm2004, cmi, save);
  const interfaces = version === '1.2' ? { API: toApi12(session) } : { API_1484_11: toApi2004(session) };
  return { interfaces, commitChanges: session.commitChanges, prepareToEnd: session.prepareToEnd };
};
