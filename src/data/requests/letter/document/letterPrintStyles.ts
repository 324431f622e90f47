/** A3 in points. */
export const LETTER_PAGE = { width: 842, height: 1191 };

/**
 * The footer extends 10 points below its text, into the padding. Otherwise its end would be cut off
 * and start another sheet. Every other rule overrides the defaults in `:where`.
 */
export const LETTER_PRINT_STYLES = `
@page letter { size: A3; margin: 0; }
:root { line-height: 1.5; }
body { margin: 0; print-color-adjust: exact; -webkit-print-color-adjust: exact; }
.letter-pdf, .page-break { page: letter; }
.page-break { page-break-before: always; break-before: page; }
tr, img, pre, blockquote { break-inside: avoid; page-break-inside: avoid; }
h2, h3 { break-after: avoid; page-break-after: avoid; }
p, h2, h3 { orphans: 3; widows: 3; }
thead { display: table-header-group; }

.letter-pdf {
  box-sizing: border-box;
  display: flex;
  flex-direction: column;
  min-height: 100vh;
  padding-bottom: 10px;
  overflow: hidden;
  direction: ltr;
  color: #212529;
  font-family: sans-serif;
  font-size: 15px;
}
.letter-pdf * { font-family: inherit; }
.letter-pdf strong { font-weight: bold; }
.letter-pdf__content { flex: 1; padding: 0 50px; }
.letter-pdf__footer { margin-bottom: -10px; }
.letter-pdf__header img, .letter-pdf__footer img { max-width: 100%; max-height: 400px; }

:where(.letter-pdf) :where(p) { margin: 0; }
:where(.letter-pdf) :where(ol, ul, dl) { margin-top: 0; margin-bottom: 0.625rem; }
:where(.letter-pdf) :where(ol ol, ul ul, ol ul, ul ol) { margin-bottom: 0; }
:where(.letter-pdf) :where(h1, h2, h3, h4, h5, h6) { margin: 0; font-weight: 500; line-height: 1.2; }
:where(.letter-pdf) :where(h1) { font-size: 1.5625rem; }
:where(.letter-pdf) :where(h2) { font-size: 1.25rem; }
:where(.letter-pdf) :where(h3) { font-size: 1.09375rem; }
:where(.letter-pdf) :where(h4) { font-size: 0.9375rem; }
:where(.letter-pdf) :where(h5) { font-size: 0.78125rem; }
:where(.letter-pdf) :where(h6) { font-size: 0.625rem; }
:where(.letter-pdf) :where(img, svg) { vertical-align: middle; }
:where(.letter-pdf) :where(svg) { overflow: hidden; }
:where(.letter-pdf) :where(small) { font-size: 80%; }
:where(.letter-pdf) :where(th) { text-align: inherit; }
:where(.letter-pdf) :where(hr) {
  box-sizing: content-box;
  height: 0;
  margin: 0.625rem 0;
  overflow: visible;
  border: 0;
  border-top: 1px solid rgba(0, 0, 0, 0.1);
}

.letter-pdf * { text-shadow: none !important; box-shadow: none !important; }
.letter-pdf a:not(.btn) { text-decoration: underline; }
.letter-pdf abbr[title]::after { content: " (" attr(title) ")"; }
.letter-pdf pre { white-space: pre-wrap !important; }
.letter-pdf pre, .letter-pdf blockquote { border: 1px solid #adb5bd; }
`;
