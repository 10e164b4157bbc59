/** An answer that is not just JSON with status 200. A body of bytes is a file: it can be asked for in ranges. */
export class Reply {
  constructor(
    readonly body: string | Uint8Array,
    readonly contentType: string,
    readonly status = 200,
    readonly headers: Record<string, string | string[]> = {},
  ) {}
}

/** Throw it anywhere in a handler to refuse a request the way the platform does. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
    /** The platform's own error code. */
    readonly code: number | string = 0,
  ) {
    super(message);
  }

  get body() {
    return { name: 'Error', message: [this.message], code: this.code, status: this.status };
  }
}

export const svg = (picture: string): Reply =>
  new Reply(picture, 'image/svg+xml', 200, { 'Cache-Control': 'max-age=3600' });

export const json = (value: unknown, status = 200): Reply =>
  new Reply(JSON.stringify(value), 'application/json; charset=utf-8', status);

export const html = (page: string, status = 200): Reply =>
  new Reply(page, 'text/html; charset=utf-8', status, { 'Cache-Control': 'no-store' });

export const redirect = (address: string, headers: Reply['headers'] = {}): Reply =>
  new Reply('', 'text/plain', 303, { ...headers, Location: address });

/** Makes a text safe inside HTML and SVG. */
export const escapeText = (text: string): string =>
  text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

/** "2026-12-24 18:00:00", in UTC. */
export const toPlatformTime = (time: number): string => new Date(time).toISOString().slice(0, 19).replace('T', ' ');
/** The same, so many days from now. */
export const inDays = (days: number): string => toPlatformTime(Date.now() + days * 86_400_000);
