import { findSheets, type Span } from './findSheets.web';
import type { PdfPage } from './writePdf.web';

/** Pixels per point: sharp enough to print. */
const SCALE = 2;

/** In points, like the side margins of the letters. */
const MARGIN = 50;

type Size = { width: number; height: number };

function withoutScripts(html: string): string {
  const content = new DOMParser().parseFromString(html, 'text/html');
  for (const script of content.querySelectorAll('script')) script.remove();
  return `<!doctype html>${content.documentElement.outerHTML}`;
}

/** Renders the document in a sandboxed frame, in which scripts can't run either. */
async function layOut(html: string, { width, height }: Size): Promise<HTMLIFrameElement> {
  const frame = document.createElement('iframe');
  frame.setAttribute('sandbox', 'allow-same-origin');
  frame.setAttribute('aria-hidden', 'true');
  frame.style.cssText = `position:fixed;top:0;left:-10000px;border:0;width:${width}px;height:${height}px`;
  frame.srcdoc = withoutScripts(html);
  const loaded = new Promise((resolve) => {
    frame.onload = resolve;
  });
  document.body.append(frame);
  await loaded;
  return frame;
}

/**
 * An SVG image can contain an HTML document, as long as that loads nothing. The image has the size
 * of one page, because the document's styles may refer to it, and shows the document from `top` on.
 */
function toPicture(
  markup: string,
  { width, height }: Size,
  top: number,
  fullHeight: number,
): Promise<HTMLImageElement> {
  const svg =
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">` +
    `<foreignObject y="${-top}" width="${width}" height="${fullHeight}">${markup}</foreignObject></svg>`;
  return new Promise((resolve, reject) => {
    const image = new Image(width, height);
    image.onload = () => resolve(image);
    image.onerror = () => reject(new Error('The document could not be drawn'));
    image.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(svg)}`;
  });
}

const getSpan = ({ top, bottom }: DOMRect): Span => ({ top, bottom });

/** Positions of all lines of text and images. */
function measureLines(content: Document): Span[] {
  const texts = content.createTreeWalker(content.body, NodeFilter.SHOW_TEXT);
  const range = content.createRange();
  const lines = Array.from(content.images, (image) => getSpan(image.getBoundingClientRect()));
  while (texts.nextNode()) {
    range.selectNodeContents(texts.currentNode);
    lines.push(...Array.from(range.getClientRects(), getSpan));
  }
  return lines;
}

/** Positions of the page breaks in the document's styles. */
const measureBreaks = (content: Document) =>
  Array.from(content.body.querySelectorAll('*'))
    .filter((element) => getComputedStyle(element).breakBefore === 'page')
    .map((element) => element.getBoundingClientRect().top);

/** Covers everything below `height` with white: it belongs to the next sheet. */
async function drawPage(
  picture: HTMLImageElement,
  size: Size,
  height: number,
  offset: number,
): Promise<PdfPage> {
  const pixels = { width: Math.round(size.width * SCALE), height: Math.round(size.height * SCALE) };
  const canvas = new OffscreenCanvas(pixels.width, pixels.height);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The browser can not draw');
  context.fillStyle = '#fff';
  context.fillRect(0, 0, pixels.width, pixels.height);
  context.scale(SCALE, SCALE);
  context.drawImage(picture, 0, offset);
  context.fillRect(0, offset + height, size.width, size.height);
  const blob = await canvas.convertToBlob({ type: 'image/jpeg', quality: 0.9 });
  return { jpeg: new Uint8Array(await blob.arrayBuffer()), pixels };
}

export async function drawPages(html: string, size: Size): Promise<PdfPage[]> {
  const frame = await layOut(html, size);
  try {
    const content = frame.contentDocument;
    if (!content) throw new Error('The document could not be laid out');
    const height = Math.max(size.height, content.documentElement.scrollHeight);
    const markup = new XMLSerializer().serializeToString(content.documentElement);
    const pages: PdfPage[] = [];
    const [lines, breaks] = [measureLines(content), measureBreaks(content)];
    for (const { top, bottom, offset } of findSheets(lines, breaks, height, size.height, MARGIN)) {
      const picture = await toPicture(markup, size, top, height);
      pages.push(await drawPage(picture, size, bottom - top, offset));
    }
    return pages;
  } finally {
    frame.remove();
  }
}
