import { jest, test } from '@jest/globals';

import { RemoteConfig } from 'App/Platform/RemoteConfig';

import { mara, press, see, startClient, type } from './client';

/** Before the client starts: it asks for this once. */
const beOemEdition = () => {
  const { get } = RemoteConfig;
  const getOem = (...inputs: Parameters<typeof get>) => String(inputs[0]) === 'OEM_ENABLED' || get(...inputs);
  jest.spyOn(RemoteConfig, 'get').mockImplementation(getOem as typeof get);
};

test("a company's name leads to its platform, past the advanced options", async () => {
  beOemEdition();
  startClient();
  await press('Advanced Options');
  await press('Custom');
  await see('Environment');
  await press('Production environment');
  await press('Confirm');
  await type('Namespace', 'tidewell');
  await press('Proceed to login page');
  await type('Username', mara.username);
  await type('Password', mara.password);
  await press('Login');
  await see('Menu');
});
