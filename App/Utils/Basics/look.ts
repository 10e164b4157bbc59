/** The texts and colours that screens are drawn with: `revision` grows whenever one of them changes. */
export const look = { revision: 0 };
