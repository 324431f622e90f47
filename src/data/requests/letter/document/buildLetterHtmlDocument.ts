import { type LetterExportDocument, normalizeHtmlFragment } from './LetterExportDocument';
import {
  LETTER_IMAGE_FALLBACK_SOURCE,
  LETTER_IMAGE_LOAD_TIMEOUT_MS,
  replaceExpiredImages,
} from './letterImages';
import { LETTER_PRINT_STYLES } from './letterPrintStyles';

export const LETTER_PAGE_BREAK_MARKER = '<!-- pagebreak -->';
const PAGE_BREAK = '<div class="page-break"></div>';

/**
 * Runs in the letter's page. Replaces images that fail to load, so that they leave no gap and don't
 * delay printing.
 */
const IMAGE_GUARD = `(function () {
  function replace(image) {
    if (image.dataset.letterImageFallback) return;
    image.dataset.letterImageFallback = 'true';
    image.src = '${LETTER_IMAGE_FALLBACK_SOURCE}';
  }
  function check(image) {
    if (!image.complete) return false;
    if (image.naturalWidth === 0) replace(image);
    return true;
  }
  document.addEventListener('error', function (event) {
    if (event.target instanceof HTMLImageElement) replace(event.target);
  }, true);
  document.addEventListener('DOMContentLoaded', function () {
    Array.from(document.images).forEach(function (image) {
      if (check(image)) return;
      setTimeout(function () {
        if (!image.complete) replace(image);
      }, ${LETTER_IMAGE_LOAD_TIMEOUT_MS});
    });
  });
})();`;

const clean = (html: string | null | undefined) =>
  replaceExpiredImages(normalizeHtmlFragment(html));

/** Builds the HTML document. Every page has the letterhead and the closing block. */
export function buildLetterHtmlDocument(letter: LetterExportDocument): string {
  const [header, footer] = [clean(letter.header), clean(letter.footer)];
  const pieces = clean(letter.content)
    .split(LETTER_PAGE_BREAK_MARKER)
    .filter((piece) => piece.trim());
  const pages = (pieces.length > 0 ? pieces : ['']).map(
    (piece) =>
      '<div class="letter-pdf">' +
      `<div class="letter-pdf__header">${header}</div>` +
      `<div class="letter-pdf__content">${piece}</div>` +
      `<div class="letter-pdf__footer">${footer}</div>` +
      '</div>',
  );
  // Parts of letters are written by people, so no script except the one above may run.
  const nonce = Math.random().toString(36).slice(2);
  const policy = `script-src 'nonce-${nonce}'; object-src 'none'; frame-src 'none'`;
  return (
    '<!DOCTYPE html><html><head><meta charset="utf-8">' +
    `<meta http-equiv="Content-Security-Policy" content="${policy}">` +
    `<script data-letter-image-guard nonce="${nonce}">${IMAGE_GUARD}</script>` +
    `<style>${LETTER_PRINT_STYLES}</style></head>` +
    `<body><div>${pages.join(PAGE_BREAK)}</div></body></html>`
  );
}
