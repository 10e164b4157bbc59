import { strToU8, zipSync } from 'fflate';

const page = strToU8('<p>Not the page that was there before.</p>');
const UNIX = 3;
const LINK_MODE = 0o120_777;

const whole = zipSync({ 'index.html': page }, { level: 0 });
/** Behind the entry's head of 30 bytes and its name. */
const FIRST_BYTE = 30 + 'index.html'.length;

/** Zip files that a client must refuse, for `downloadsData.archives`. */
export const badArchives = {
  upwards: zipSync({ 'index.html': page, '../../../../../escaped.html': page }),
  absolute: zipSync({ 'index.html': page, '/documents/escaped.html': page }),
  backslash: zipSync({ 'index.html': page, '..\\..\\escaped.html': page }),
  cutOff: whole.subarray(0, -30),
  damaged: whole.with(FIRST_BYTE, 0),
  empty: zipSync({}),
};

/** A page, and before it a link to the folder above. */
export const archiveWithLink = zipSync({
  'a-link': [strToU8('..'), { os: UNIX, attrs: LINK_MODE << 16 }],
  'index.html': page,
});
