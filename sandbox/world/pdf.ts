const FACES = {
  plain: ['F1', 'Helvetica'],
  bold: ['F2', 'Helvetica-Bold'],
  till: ['F3', 'Courier'],
  tillBold: ['F4', 'Courier-Bold'],
} as const;

type Place = { x: number; y: number };

/** `marks` come from `drawText` and `drawBar`; they are measured in points, from the bottom. */
export type PdfPage = { width: number; height: number; marks: string[] };

/** The fonts of the PDF have only Latin letters. */
const toLatin = (line: string) =>
  line
    .replace(/[’‘]/g, "'")
    .replace(/[^\x20-\x7e]/g, '?')
    .replace(/[\\()]/g, '\\$&');

export const drawText = (text: string, { x, y }: Place, size: number, face: keyof typeof FACES) =>
  `BT /${FACES[face][0]} ${size} Tf ${x.toFixed(1)} ${y} Td (${toLatin(text)}) Tj ET`;

/** `grey` goes from 0, black, to 1. */
export const drawBar = ({ x, y }: Place, width: number, height: number, grey = 0) =>
  `${grey} g ${x} ${y} ${width} ${height} re f 0 g`;

const A4 = { width: 595, height: 842 };
const MARGIN = 60;
const SECOND_COLUMN = 340;

/** A heading, then lines; a pair of texts stands in two columns. */
export type PdfLines = readonly (string | readonly [string, string])[];

function layOut([heading = '', ...lines]: PdfLines): PdfPage {
  const marks = [
    drawText(String(heading), { x: MARGIN, y: 760 }, 24, 'bold'),
    drawBar({ x: MARGIN, y: 738 }, A4.width - 2 * MARGIN, 2, 0.75),
  ];
  for (const [index, line] of lines.entries()) {
    const y = 700 - index * 26;
    const [text, value] = typeof line === 'string' ? [line] : line;
    marks.push(drawText(text, { x: MARGIN, y }, 14, 'plain'));
    if (value) marks.push(drawText(value, { x: SECOND_COLUMN, y }, 14, 'bold'));
  }
  return { ...A4, marks };
}

/** A document of A4 pages. */
export const makePdf = (...pages: PdfLines[]): Buffer => buildPdf(pages.map(layOut));

export function buildPdf(pages: readonly PdfPage[]): Buffer {
  const faces = Object.values(FACES);
  // After the catalogue, the list of pages and the faces, each page takes two numbers.
  const getNumber = (index: number) => 3 + faces.length + index * 2;
  const fonts = faces.map(([name], index) => `/${name} ${3 + index} 0 R`).join(' ');
  const sheets = pages.flatMap(({ width, height, marks }, index) => {
    const content = marks.join('\n');
    return [
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${width} ${height}] /Contents ${getNumber(index) + 1} 0 R /Resources << /Font << ${fonts} >> >> >>`,
      `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    ];
  });
  const kids = pages.map((_page, index) => `${getNumber(index)} 0 R`).join(' ');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Kids [${kids}] /Count ${pages.length} >>`,
    ...faces.map(([, face]) => `<< /Type /Font /Subtype /Type1 /BaseFont /${face} >>`),
    ...sheets,
  ];
  let body = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    const offset = body.length;
    body += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${offsets.join('')}`;
  const trailer = `trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${body.length}\n%%EOF\n`;
  return Buffer.from(body + table + trailer, 'latin1');
}
