import { useState } from 'react';

import { useSend } from 'App/Requests/useSend';
import type { AnyRequest } from 'App/Store/core/action';
import type { TaskFailure } from 'App/Utils/Errors/Failure';

export interface ServiceResult {
  text: string;
  hasDocumentationLink: boolean;
}

const toFailureText = ({ code, errorCaught }: TaskFailure) => {
  const response = (errorCaught as { response?: { data?: unknown } } | undefined)?.response;
  return response ? `HTTP STATUS CODE: ${code}\nPayload Response:\n\t${JSON.stringify(response.data)}` : 'Error';
};

const hidePassword = (name: string, value: unknown) => (name === 'demoPassword' && value ? '••••••••' : value);

/** Sends the requests of one section, and keeps what the last one came to. */
export const useServiceResult = () => {
  const dispatch = useSend();
  const [result, setResult] = useState<ServiceResult>({ text: '', hasDocumentationLink: false });
  const [requestCount, setRequestCount] = useState(0);

  const showText = (text: string, hasDocumentationLink = false) => setResult({ text, hasDocumentationLink });

  const send = (action: AnyRequest) => {
    showText('');
    setRequestCount((count) => count + 1);
    dispatch(action, {
      onOutcome(hasSucceeded) {
        setRequestCount((count) => count - 1);
        // All that is known of maintenance, or of a signed-in learner's lost connection.
        if (!hasSucceeded) showText('Error', true);
      },
      onUnheardError: (failure) => showText(toFailureText(failure), true),
    });
  };

  return {
    result,
    loading: requestCount > 0,
    send,
    showText,
    withoutResponse: { onSuccess: () => showText('Operation Success') },
    withResponse: { onSuccess: (answer: unknown) => showText(JSON.stringify(answer, hidePassword, 2), true) },
  };
};
