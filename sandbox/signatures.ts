import { createHmac, randomBytes } from 'node:crypto';

import { defineData, type ReadData } from './data';

const signingData = defineData(() => ({ key: randomBytes(32) }));

/** What only this platform can make of these values. */
export const sign = (data: ReadData, ...values: string[]): string =>
  createHmac('sha256', data(signingData).key).update(JSON.stringify(values)).digest('base64url');

/** The Unix time after so many seconds, as it stands in a signed address. */
export const toExpiry = (seconds: number): string => String(Math.ceil(Date.now() / 1000) + seconds);

export const hasExpired = (expiry: string): boolean => !(Number(expiry) * 1000 >= Date.now());
