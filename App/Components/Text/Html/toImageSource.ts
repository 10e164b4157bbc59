/** Editors write addresses of pictures in many ways; what is embedded in the text stays as it is. */
export const toImageSource = (source: string): string => {
  if (/^(?:data:|http)/i.test(source)) return source;
  return source.startsWith('//') ? `https:${source}` : `http://${source}`;
};
