import { escapeText, html } from '../answers';
import { defineData, type ReadData } from '../data';
import { anyone } from '../routing';

interface Mail {
  to: string;
  subject: string;
  text: string;
  /** On a phone it opens the client. */
  link?: string;
}

/** No e-mail leaves the sandbox: the page "/mail" shows them all. */
export const mailData = defineData(() => ({ sent: [] as Mail[] }));

export const sendMail = (data: ReadData, mail: Mail): void => void data(mailData).sent.push(mail);

const drawMail = ({ to, subject, text, link }: Mail) => `<article>
  <h2>${escapeText(subject)}</h2><p><small>To ${escapeText(to)}</small></p><p>${escapeText(text)}</p>
  ${link ? `<p><a href="/#link=${encodeURIComponent(link)}">${escapeText(link)}</a></p>` : ''}
</article>`;

export const mailRoutes = [
  anyone.get('/mail', ({ data }) =>
    html(`<!doctype html><html lang="en"><meta name="viewport" content="width=device-width"><title>Sent e-mails</title>
<style>body { font: 16px/1.5 system-ui; max-width: 40em; margin: auto; padding: 1em; overflow-wrap: anywhere }
article { border-top: 1px solid #dde4e1 }</style>
<h1>Sent e-mails</h1>${data(mailData).sent.map(drawMail).toReversed().join('') || '<p>None yet.</p>'}`),
  ),
];
