const first = (text: string, count = 1) => Array.from(text).slice(0, count).join('');

/** First letters of first and last name, or of the two words of one name, or its first two letters. */
export const getInitials = (firstname = '', lastname = ''): string => {
  const names = [firstname, lastname].map((name) => name.trim()).filter((name) => name !== '');
  const words = names.length === 1 ? (names[0] ?? '').split(/\s+/) : names;
  const [one = '', other] = words;
  return (other ? first(one) + first(other) : first(one, 2)).toUpperCase();
};
