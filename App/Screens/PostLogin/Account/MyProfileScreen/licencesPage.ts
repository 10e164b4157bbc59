import { toHtmlText } from 'App/Utils/Basics/TextHelpers';

// Written by `npm run licences`.
import licences from './licences.json';

const STYLE = `body { font: 15px/1.5 system-ui, sans-serif; color: #1b1f23; background: #fff; max-width: 44em; margin: auto;
  padding: 0 16px 32px; overflow-wrap: anywhere }
h2 { font-size: 18px; margin-top: 32px } dt { font-weight: 600; margin-top: 8px } dd { margin: 0 }
dd, p { font-size: 13px; color: #50575e; white-space: pre-line } p { border-top: 1px solid #dde1e4; padding-top: 16px }`;

const drawLicence = ({ name, text, components }: (typeof licences)[number]) => {
  const list = components.map(({ names, notice }) => `<dt>${toHtmlText(names)}</dt><dd>${toHtmlText(notice)}</dd>`);
  return `<h2>${toHtmlText(name)}</h2><dl>${list.join('')}</dl>${text && `<p>${toHtmlText(text)}</p>`}`;
};

/** The open-source components of the client and their licences, as one HTML document. */
export const getContents = () =>
  `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<style>${STYLE}</style>${licences.map(drawLicence).join('')}</html>`;
