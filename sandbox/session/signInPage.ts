interface PageInput {
  username?: string;
  password?: string;
  /** Presses the page's second button. */
  isCancelled?: boolean;
}

const MAX_STEPS = 10;

/** Stands in for the window that a phone opens over the app: signs in on the page and answers the address that leads back. */
export const signInOnPage = async (
  address: string,
  returnUrl: string,
  { username = '', password = '', isCancelled }: PageInput,
): Promise<string> => {
  const form = new URLSearchParams({ username, password, action: isCancelled ? 'cancel' : 'sign-in' });
  let url = address;
  let page = await fetch(url, { redirect: 'manual' });
  for (let step = 0; step < MAX_STEPS; step += 1) {
    const location = page.headers.get('location');
    if (location?.startsWith(returnUrl)) return location;
    if (location) {
      url = new URL(location, url).href;
      page = await fetch(url, { redirect: 'manual' });
    } else if (page.ok) {
      page = await fetch(url, { method: 'POST', body: form, redirect: 'manual' });
    } else {
      throw new Error(`The sign-in page answered ${page.status}`);
    }
  }
  throw new Error('The sign-in page does not end');
};
