import type { ReadData } from '../data';
import { siteData } from '../site/data';

/** The first of the platform's rules that a new password breaks. */
export const getPasswordFault = (data: ReadData, password: string, username: string): string | undefined => {
  const { pass_min_char: minimum, pass_alfanumeric: isMixed, pass_not_username: isNoName } = data(siteData).bootstrap;
  if (password.length < Number(minimum)) return `The password needs at least ${minimum} characters`;
  if (isMixed && !(/[a-z]/i.test(password) && /\d/.test(password))) return 'The password needs letters and digits';
  return isNoName && password.toLowerCase() === username ? 'The password must differ from the username' : undefined;
};
