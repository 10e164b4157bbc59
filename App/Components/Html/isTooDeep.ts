/** These close by themselves, or have no end. */
const ENDLESS = /^(?:area|base|br|col|dd|dt|embed|hr|img|input|li|link|meta|option|p|param|source|t[dhr]|tbody|tfoot|thead|track|wbr)$/;
const DEEPEST = 100;

/** Whether elements stand in each other so deep that drawing them would break the screen. */
export const isTooDeep = (html: string): boolean => {
  let depth = 0;
  for (const [, end, name = ''] of html.matchAll(/<(\/?)([a-z][^\s/>]*)/gi)) {
    if (ENDLESS.test(name.toLowerCase())) continue;
    depth = end ? Math.max(0, depth - 1) : depth + 1;
    if (depth > DEEPEST) return true;
  }
  return false;
};
