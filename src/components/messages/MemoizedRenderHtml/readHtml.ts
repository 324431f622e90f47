import { parseDocument } from 'htmlparser2';
import { isWebAddress } from '@/platform/webFrame/isWebAddress';
import { type Alignment, type Look, readLook, readWidth } from './readLook';

type HtmlNode = ReturnType<typeof parseDocument>['children'][number];
type HtmlElement = Extract<HtmlNode, { attribs: object }>;

export type Marks = Look & { link?: string };

export type Span = Marks & { text: string };

export type TextBlock = {
  type: 'text';
  spans: Span[];
  heading?: 'large' | 'small';
  isQuote?: boolean;
  /** The author's alignment, which doesn't depend on the language's direction. */
  align?: Alignment;
  /** Bullet or number, on the first paragraph of a list item. */
  marker?: string;
  /** Number of lists around the text. */
  depth: number;
};

export type Block =
  | TextBlock
  | {
      type: 'image';
      address: string;
      label: string;
      width?: ReturnType<typeof readWidth>;
      link?: string;
    }
  | { type: 'line' }
  | { type: 'table'; rows: Cell[][] };

export type Cell = {
  blocks: Block[];
  /** Index of its first column. */
  column: number;
  /** Number of columns over which it extends. */
  span: number;
};

type Place = Pick<TextBlock, 'align' | 'heading' | 'isQuote' | 'depth'>;

const MARKS: Partial<Record<string, Marks>> = {
  b: { isBold: true },
  strong: { isBold: true },
  th: { isBold: true },
  i: { isItalic: true },
  em: { isItalic: true },
  u: { isUnderlined: true },
  ins: { isUnderlined: true },
  s: { isStruck: true },
  strike: { isStruck: true },
  del: { isStruck: true },
};

const HEADINGS: Partial<Record<string, TextBlock['heading']>> = {
  h1: 'large',
  h2: 'large',
  h3: 'small',
  h4: 'small',
  h5: 'small',
  h6: 'small',
};

const PARAGRAPHS =
  /^(?:p|div|h[1-6]|li|blockquote|pre|section|article|header|footer|figcaption|dl|dt|dd|tr)$/;

/** Elements whose content is never shown. */
const UNSEEN =
  /^(?:head|title|style|script|noscript|template|iframe|object|svg|math|select|textarea|button|audio|video)$/;

/** Rich-text editors store a pasted image as a data URL. */
const isPicture = (address: string) => /^data:image\/(?:png|jpe?g|gif|webp);base64,/i.test(address);

const findAll = (nodes: readonly HtmlNode[], names: string): HtmlElement[] =>
  nodes.flatMap((node) => {
    if (!('attribs' in node)) return [];
    return names.split(' ').includes(node.name) ? [node] : findAll(node.children, names);
  });

const readSpan = (count = '') => Math.min(Math.max(Number.parseInt(count, 10) || 1, 1), 50);

/**
 * Puts each cell of a table into its column. Below a cell that extends over several rows, the others
 * get an empty cell.
 */
function readRows(table: readonly HtmlNode[], readCell: (cell: HtmlElement) => Block[]): Cell[][] {
  /** For each column, the number of rows over which a cell above still extends. */
  const covered: number[] = [];
  return findAll(table, 'tr').map((row) => {
    const cells: Cell[] = [];
    let column = 0;
    function fillCovered() {
      for (let rest = covered[column]; rest; rest = covered[column]) {
        covered[column] = rest - 1;
        cells.push({ blocks: [], column, span: 1 });
        column += 1;
      }
    }
    for (const cell of findAll(row.children, 'td th')) {
      fillCovered();
      const span = readSpan(cell.attribs.colspan);
      cells.push({ blocks: readCell(cell), column, span });
      for (const end = column + span; column < end; column += 1) {
        covered[column] = readSpan(cell.attribs.rowspan) - 1;
      }
    }
    fillCovered();
    return cells;
  });
}

/**
 * Turns HTML into a list of blocks to render. Only text, images, tables and a few styles are taken
 * over; everything else, such as scripts and addresses other than http(s), is dropped.
 */
export function readHtml(html: string): Block[] {
  return readNodes(parseDocument(html).children, {}, { depth: 0 });
}

function readNodes(nodes: readonly HtmlNode[], outerMarks: Marks, outerPlace: Place): Block[] {
  const blocks: Block[] = [];
  let open: TextBlock | undefined;
  let marker: string | undefined;

  function close() {
    const last = open?.spans.at(-1);
    if (last) last.text = last.text.trimEnd();
    if (open?.spans.some(({ text }) => text.trim())) blocks.push(open);
    open = undefined;
  }

  function write(text: string, marks: Marks, place: Place) {
    const before = open?.spans.at(-1)?.text;
    const isAtStart = before === undefined || /[ \n]$/.test(before);
    const shown = isAtStart ? text.replace(/^ /, '') : text;
    if (!shown) return;
    if (!open) {
      open = { type: 'text', spans: [], ...place, marker };
      marker = undefined;
    }
    open.spans.push({ ...marks, text: shown });
  }

  function readElement(element: HtmlElement, marks: Marks, place: Place) {
    const { name, attribs, children } = element;
    if (UNSEEN.test(name)) return;
    if (name === 'br') {
      if (open) write('\n', marks, place);
    } else if (name === 'hr') {
      close();
      blocks.push({ type: 'line' });
    } else if (name === 'img') {
      close();
      const { src: address = '', alt: label = '' } = attribs;
      if (isWebAddress(address) || isPicture(address))
        blocks.push({
          type: 'image',
          address,
          label,
          width: readWidth(attribs),
          link: marks.link,
        });
    } else if (name === 'table') {
      close();
      const captions = children.filter((part) => 'name' in part && part.name === 'caption');
      blocks.push(...readNodes(captions, marks, place));
      const rows = readRows(children, (cell) => readNodes([cell], marks, { depth: 0 }));
      blocks.push({ type: 'table', rows });
    } else if (name === 'ul' || name === 'ol') {
      close();
      let number = Number(attribs.start ?? 1) || 1;
      for (const item of children) {
        if ('name' in item && item.name === 'li') marker = name === 'ol' ? `${number++}.` : '•';
        read([item], marks, { ...place, depth: place.depth + 1 });
        marker = undefined;
      }
      close();
    } else {
      const isParagraph = PARAGRAPHS.test(name);
      if (isParagraph) close();
      const { look, align = place.align } = readLook(attribs);
      const link = name === 'a' && isWebAddress(attribs.href) ? { link: attribs.href } : {};
      read(
        children,
        { ...marks, ...MARKS[name], ...look, ...link },
        {
          ...place,
          align,
          heading: HEADINGS[name] ?? place.heading,
          isQuote: name === 'blockquote' || place.isQuote,
        },
      );
      if (isParagraph) close();
    }
  }

  function read(parts: readonly HtmlNode[], marks: Marks, place: Place) {
    for (const node of parts) {
      if ('attribs' in node) readElement(node, marks, place);
      // Not `\s`, which would also match non-breaking spaces.
      else if (node.type === 'text') write(node.data.replace(/[ \t\r\n\f]+/g, ' '), marks, place);
    }
  }

  read(nodes, outerMarks, outerPlace);
  close();
  return blocks;
}
