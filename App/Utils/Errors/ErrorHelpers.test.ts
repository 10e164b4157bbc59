import { expect, it } from 'vitest';

import { getErrorCode, getErrorMessage, getErrorStatus } from './ErrorHelpers';

const answer = (data: unknown, status = 400) => ({ response: { status, data }, request: { status } });

it.each([
  [answer({}, 403), 403],
  [{ code: 'ECONNABORTED', request: { status: 0 } }, -2],
  [{ code: 'ERR_NETWORK' }, -2],
  [{ request: { status: 0 } }, -2],
  [{ code: 'ERR_CANCELED', request: { status: 0 } }, -1],
  [new Error('other'), -1],
  [undefined, -1],
])('%j has the status %i', (error, status) => expect(getErrorStatus(error)).toBe(status));

it.each([
  [answer({ code: 1001 }), 1001],
  [answer({ code: 'course_suspended' }), 'course_suspended'],
  [answer({ code: 0 }), -1],
  [answer({ code: '' }), -1],
  [answer(null), -1],
  [new Error('other'), -1],
])('%j has the code %s', (error, code) => expect(getErrorCode(error)).toBe(code));

it.each([
  [answer({ message: ['First', 'Second'] }), 'First'],
  [{ code: 400, errorCaught: answer({ message: ['First'] }) }, 'First'],
  [answer({ message: [] }), undefined],
  [answer({ message: { code: 9001 } }), undefined],
  [undefined, undefined],
])('%j says %s', (failure, message) => expect(getErrorMessage(failure)).toBe(message));
