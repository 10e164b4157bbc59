import { existsSync, readFileSync, writeFileSync } from 'node:fs';

import { accountData } from './account/data';
import { COMPANY } from './identity/oemRoutes';
import { startSandbox, type Sandbox } from './server';

const DEFAULT_PORT = 4000;

const [clientFolder] = process.argv.slice(2);
const { PORT, HOST, EDITION, SESSIONS_FILE } = process.env;

const start = (port: number) =>
  startSandbox({ port, ...(clientFolder && { clientFolder }), ...(HOST && { host: HOST }) });

/** A taken default port is no reason not to start; a taken port that was asked for is. */
const startSomewhere = () => (PORT ? start(Number(PORT)) : start(DEFAULT_PORT).catch(() => start(0)));

const announce = ({ platforms: { everything, maintenance, blocked, spaces, classic } }: Sandbox): void => {
  const { people } = everything.data(accountData);
  const newcomer = people.find(({ isNewcomer }) => isNewcomer);
  const [learner] = people;
  console.log(`
Other platforms to try:
  ${maintenance.address}  under maintenance
  ${blocked.address}  closed to your address
  ${spaces.address}/board  divided into spaces, this one closed to you; with a sign-in button of the company's own
  ${classic.address}  without virtual classrooms, and so with the classic course screen; with quick registration

E-mails that a platform sends show at its path /mail.

${EDITION === 'oem' ? `Company ${COMPANY}\n` : ''}${clientFolder ? `Open ${everything.address}\n` : ''}Platform ${everything.address}
User ${newcomer?.username}
Password ${newcomer?.password}

${learner?.username} (${learner?.password}) has begun and finished a lot, for who wants to see everything.`);
};

/** Live reload starts the sandbox anew at each edit. Whoever is signed in stays so. */
const keepSessions = (file: string, { data }: Sandbox): void => {
  const { accessTokens, refreshTokens } = data(accountData);
  if (existsSync(file)) {
    const kept = JSON.parse(readFileSync(file, 'utf8'));
    for (const [token, session] of kept.accessTokens) accessTokens.set(token, session);
    for (const [token, personId] of kept.refreshTokens) refreshTokens.set(token, personId);
  }
  process.once('SIGTERM', () => process.exit());
  process.once('exit', () =>
    writeFileSync(file, JSON.stringify({ accessTokens: [...accessTokens], refreshTokens: [...refreshTokens] })),
  );
};

startSomewhere()
  .then((sandbox) => {
    if (SESSIONS_FILE) keepSessions(SESSIONS_FILE, sandbox);
    announce(sandbox);
  })
  .catch((error: Error) => {
    console.error(`The sandbox platform could not start: ${error.message}`);
    process.exit(1);
  });
