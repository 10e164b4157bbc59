import type { RemoteConfigSource as Contract } from './types';

export const RemoteConfigSource: Contract = {
  async fetchValues() {
    // The server that offers the page offers the values beside it.
    const answer = await fetch('/remote-config.json', { headers: { Accept: 'application/json' } });
    if (!answer.ok) throw new Error(`The remote configuration answered ${answer.status}`);
    const values: unknown = await answer.json();
    if (typeof values !== 'object' || values === null || Array.isArray(values))
      throw new Error('The remote configuration is no record');
    return { ...values };
  },
};
