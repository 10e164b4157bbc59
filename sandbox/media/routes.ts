import { Refusal, Reply, svg } from '../answers';
import { checkCdnAccess } from '../cdn/access';
import { readFileBelow } from '../files';
import { foreign, type Answer, type Call } from '../routing';
import { MEDIA_FOLDER } from './library';
import { makePdf, pdfReply } from './pdf';
import { drawDeckPage } from './slides';

/** A player asks for the segments as the list names them, so a signed list hands its signature on. */
const signSegments = ({ body, contentType }: Reply, search: string) =>
  new Reply(
    Buffer.from(body)
      .toString()
      .replace(/\.(m4s|mp4)\b/g, (ending) => ending + search),
    contentType,
  );

const answerFile = async ({ params: { rest = '' }, url }: Call) => {
  const file = await readFileBelow(MEDIA_FOLDER, rest);
  if (!file) throw new Refusal(404, 'No such file');
  return rest.endsWith('.m3u8') ? signSegments(file, url.search) : file;
};

const answerSlide = ({ params: { title = '', page, count } }: Call) =>
  svg(drawDeckPage(title, Number(page), Number(count)));

const answerDocument = async ({ params: { title = '' }, query }: Call) =>
  pdfReply(await makePdf({ title, parts: query.getAll('text') }));

export const openAndSigned = (path: string, answer: (call: Call) => Answer) => [
  foreign.get(path, answer),
  foreign.get(`/cdn${path}`, (call) => {
    checkCdnAccess(call);
    return answer(call);
  }),
];

export const mediaRoutes = [
  ...openAndSigned('/media/*', answerFile),
  ...openAndSigned('/media/decks/:title/:page-of-:count.svg', answerSlide),
  ...openAndSigned('/media/documents/:title.pdf', answerDocument),
];
