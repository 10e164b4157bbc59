interface WrittenText {
  /** As the platform has it. */
  written: string;
  /** As people read it. */
  reads: string;
  link?: string;
}

/** What editors, office programs and keyboards send to a platform. */
export const writtenTexts: Readonly<Record<string, WrittenText>> = {
  'the web editor': {
    written:
      '<p>Rinse &amp; <strong>dry</strong>,&nbsp;if 5 &lt; 7.</p>\n<ul>\n<li>10<sup>9</sup> CO<sub>2</sub></li>\n</ul>',
    reads: 'Rinse & dry,\u00a0if 5 < 7.\n10⁹ CO₂',
  },
  'an office program': {
    written:
      '<!--StartFragment--><p class=MsoNormal style="margin:0"><span lang=EN-GB>Dear <st1:place>all</st1:place>,<o:p></o:p></span></p><!--EndFragment-->',
    reads: 'Dear all,',
  },
  'a keyboard': {
    written: 'Bring:\n1. the <key> & a List<P>\n\n2. if a<b and milk < 2 l: ?a=1&copy=2',
    reads: 'Bring:\n1. the <key> & a List<P>\n\n2. if a<b and milk < 2 l: ?a=1&copy=2',
  },
  'a link as it was copied': {
    written: '<p><a href="https://forms.example/waiver?id=3&lang=en&copy=2&part=1&and=4">Sign here</a></p>',
    reads: 'Sign here',
    link: 'https://forms.example/waiver?id=3&lang=en&copy=2&part=1&and=4',
  },
  'a link as HTML wants it': {
    written: '<p><a href=https://forms.example/waiver?id=3&amp;lang=en&amp;sub=2>Sign there</a></p>',
    reads: 'Sign there',
    link: 'https://forms.example/waiver?id=3&lang=en&sub=2',
  },
  'an old page': {
    written: 'It&#146;s 5&#8364 at the caf&eacute;&#x2026; &#150; &nosuch;',
    reads: 'It’s 5€ at the café… – &nosuch;',
  },
  'a stranger': {
    written:
      '<p onclick="go()"><img src="/none.png" onerror="go()">Hello<a href="javascript:go()"> there</a><iframe src="javascript:go()"></iframe></p>',
    reads: 'Hello there',
    link: 'javascript:go()',
  },
};
