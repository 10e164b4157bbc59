/** Reads the second field of an answer such as "1;IT;ITA;Italy"; absent when there is no second field. */
export const toCountryCode = (text: string): { countryCode: string | undefined } => ({
  countryCode: text.split(';')[1],
});

/** A proxy's error page must not count as a country. */
export const isCountryCode = (code: string | undefined): code is string =>
  code !== undefined && /^[A-Z]{2}$/.test(code);
