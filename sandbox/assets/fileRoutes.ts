import { strToU8, zipSync } from 'fflate';

import { escapeText, html, Reply } from '../answers';
import { openAndSigned } from '../media/routes';
import { foreign } from '../routing';

const spareParts = strToU8(`Part,Number,Days
Group seal 8.5 mm,COV-1021,2
Rotary pump,COV-3300,9
Flow meter,FJO-2140,5
Steam valve,FJO-4412,14
`);

const errorCodes = strToU8(`E01 The tank is empty or not pushed in.
E04 No flow: check the inlet filter, then the flow meter.
E07 The boiler does not heat: reset the safety thermostat.
E12 Descaling is overdue.
`);

/** The files of assets that are no media, and the site that links lead to. */
export const assetFileRoutes = [
  ...openAndSigned('/media/shared/spare-parts.csv', () => new Reply(spareParts, 'text/csv')),
  ...openAndSigned('/media/shared/error-codes.txt', () => new Reply(errorCodes, 'text/plain; charset=utf-8')),
  ...openAndSigned(
    '/media/shared/service-sheets.zip',
    () => new Reply(zipSync({ 'spare-parts.csv': spareParts, 'error-codes.txt': errorCodes }), 'application/zip'),
  ),
  foreign.get('/journal/:title', ({ params: { title = '' } }) =>
    html(`<!doctype html><html lang="en"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeText(title)}</title>
<body style="font: 17px/1.6 Georgia, serif; max-width: 36em; margin: 2em auto; padding: 0 1em">
<main><p>The Coffee Journal</p><h1 style="line-height: 1.2">${escapeText(title)}</h1>
<p>Good habits are small. Change one thing at a time, write down what happened, and try again tomorrow.</p></main>`),
  ),
];
