const UNITS = ['KB', 'MB', 'GB', 'TB'];

export const kilobyteToSize = (kilobytes: number): string => {
  if (!(kilobytes > 0)) return '0 Bytes';
  if (kilobytes < 1) return `${Math.round(kilobytes * 1000)} Bytes`;
  const step = UNITS.findLastIndex((_, index) => kilobytes >= 1024 ** index);
  return `${Math.round(kilobytes / 1024 ** step)} ${UNITS[step]}`;
};

/** As the platform counts: 1000 bytes make a kilobyte, and from there it goes by 1024. */
export const bytesToSize = (bytes: number): string => kilobyteToSize(bytes / 1000);
