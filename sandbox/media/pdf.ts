import type { PDFFont, PDFPage } from 'pdf-lib';

import { Reply } from '../answers';

export interface PdfContent {
  title: string;
  /** Paragraphs, and JPEG pictures between them. A paragraph that begins with "# " is a heading. */
  parts: readonly (string | Uint8Array)[];
}

interface Certificate {
  name: string;
  /** The course or plan that was completed. */
  title: string;
  date?: Date;
}

const A4: [number, number] = [595, 842];
const MARGIN = 64;

const start = async (title: string) => {
  // Only now: a sandbox starts for every test, and few of them ask for a document.
  const { PDFDocument, rgb, StandardFonts } = await import('pdf-lib');
  const pdf = await PDFDocument.create({ updateMetadata: false });
  pdf.setTitle(title);
  pdf.setAuthor('Tidewell Academy');
  return {
    pdf,
    regular: await pdf.embedFont(StandardFonts.Helvetica),
    bold: await pdf.embedFont(StandardFonts.HelveticaBold),
    colors: {
      green: rgb(0.12, 0.44, 0.36),
      ink: rgb(0.09, 0.14, 0.12),
      paper: rgb(0.98, 0.97, 0.94),
      white: rgb(1, 1, 1),
    },
  };
};

type Tools = Awaited<ReturnType<typeof start>>;

/** The fonts that every reader has know only Western letters; others become "?". */
const wrap = (text: string, font: PDFFont, size: number, width: number): string[] => {
  const known = new Set(font.getCharacterSet());
  const lines: string[] = [];
  for (const raw of text.trim().split(/\s+/)) {
    const word = [...raw].map((letter) => (known.has(letter.codePointAt(0) ?? 0) ? letter : '?')).join('');
    const longer = `${lines.at(-1)} ${word}`;
    if (lines.length && font.widthOfTextAtSize(longer, size) <= width) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  return lines;
};

const drawBrand = (page: PDFPage, { bold, colors }: Tools, x: number, y: number) => {
  page.drawCircle({ x: x + 14, y: y + 4, size: 14, color: colors.green });
  const waves = 'M5-7c3-4 6-4 9 0s6 4 9 0M5-1c3-4 6-4 9 0s6 4 9 0';
  page.drawSvgPath(waves, { x, y, borderColor: colors.white, borderWidth: 2 });
  page.drawText('Tidewell Academy', { x: x + 38, y, font: bold, size: 13, color: colors.ink });
};

/** A document with this text, on as many pages as it takes. */
export const makePdf = async ({ title, parts }: PdfContent): Promise<Uint8Array> => {
  const tools = await start(title);
  const { pdf, regular, bold, colors } = tools;
  const width = A4[0] - 2 * MARGIN;
  const top = A4[1] - 2 * MARGIN + 16;
  const addPage = () => {
    const added = pdf.addPage(A4);
    drawBrand(added, tools, MARGIN, A4[1] - MARGIN);
    added.drawText(String(pdf.getPageCount()), { x: MARGIN, y: 36, font: regular, size: 10, color: colors.green });
    return added;
  };
  let page = addPage();
  let y = top;
  const advance = (height: number) => {
    if (y - height < MARGIN) [page, y] = [addPage(), top];
    y -= height;
  };
  const write = (text: string, font: PDFFont, size: number, color = colors.ink) => {
    for (const line of wrap(text, font, size, width)) {
      advance(size * 1.45);
      page.drawText(line, { x: MARGIN, y, font, size, color });
    }
  };

  write(title, bold, 28);
  for (const part of parts) {
    y -= 16;
    if (typeof part !== 'string') {
      // A copy, since the package reads a view's whole buffer.
      const picture = await pdf.embedJpg(new Uint8Array(part));
      const height = (picture.height / picture.width) * width;
      advance(height);
      page.drawImage(picture, { x: MARGIN, y, width, height });
    } else if (part.startsWith('# ')) write(part.slice(2), bold, 18, colors.green);
    else write(part, regular, 13);
  }
  return pdf.save();
};

export const makeCertificate = async ({ name, title, date = new Date() }: Certificate): Promise<Uint8Array> => {
  const tools = await start(`Certificate: ${title}`);
  const { pdf, regular, bold, colors } = tools;
  const [height, width] = A4;
  const page = pdf.addPage([width, height]);
  page.drawRectangle({ x: 0, y: 0, width, height, color: colors.green });
  page.drawRectangle({ x: 20, y: 20, width: width - 40, height: height - 40, color: colors.paper });
  drawBrand(page, tools, width / 2 - 76, height - 100);
  let y = height - 130;
  const write = (gap: number, text: string, font: PDFFont, size: number, color = colors.ink) => {
    y -= gap;
    for (const line of wrap(text, font, size, width - 200)) {
      y -= size * 1.3;
      page.drawText(line, { x: (width - font.widthOfTextAtSize(line, size)) / 2, y, font, size, color });
    }
  };
  write(16, 'Certificate of attendance', regular, 24, colors.green);
  write(32, name, bold, 44);
  write(24, 'has completed', regular, 16);
  write(16, title, bold, 24);
  write(44, date.toLocaleDateString('en-GB', { dateStyle: 'long' }), regular, 16, colors.green);
  return pdf.save();
};

export const pdfReply = (bytes: Uint8Array): Reply => new Reply(bytes, 'application/pdf');
