/*
 * Checks the HTML reader, and the column widths that are computed from its tables. Most cases pass
 * the blocks through `draw`, which turns each into a short string, so that a document compares as
 * a list of lines. Styles, emphasis and image widths don't appear in those strings and are
 * compared on the blocks themselves.
 */
import { expect, test } from 'vitest';
import { getColumns } from './getColumns';
import { type Block, readHtml, type TextBlock } from './readHtml';

/** Writes a block as one line: its marker and text with links in angle brackets, or its address. */
const draw = (block: Block): string => {
  if (block.type === 'line') return '---';
  if (block.type === 'image') return `[${block.address}]${block.link ? `<${block.link}>` : ''}`;
  if (block.type === 'table')
    return block.rows
      .map((row) => row.map(({ blocks }) => blocks.map(draw).join()).join('|'))
      .join(' / ');
  const text = block.spans.map(({ text: part, link }) => (link ? `${part}<${link}>` : part));
  // The depth stands directly before the marker: item 3 of a list within a list gives "23." and a
  // bullet at the first level "1•". A paragraph without a marker shows no depth.
  return [...(block.marker ? [`${block.depth}${block.marker}`] : []), text.join('')].join(' ');
};

// A blank paragraph leaves no block, and a `<br>` at the end of a paragraph is trimmed away. An
// empty table cell stays, though, as the columns depend on it: "Hour|".
test.each([
  ['plain text &amp; &ldquo;signs&rdquo;', ['plain text & “signs”']],
  ['<p>One  <b>two</b>\n three</p>\n<p> </p><p>Four</p>', ['One two three', 'Four']],
  ['<p>Never closed<p>Line<br>break<br></p>', ['Never closed', 'Line\nbreak']],
  [
    '<ul><li><p>a</p><p>b</p></li><li>c<ol start="3"><li>d</li></ol></li></ul>e',
    ['1• a', 'b', '1• c', '23. d', 'e'],
  ],
  [
    '<table><tbody><tr><th>Day</th><td>Sunday</td></tr><tr><td>Hour</td><td></td></tr></tbody></table>',
    ['Day|Sunday / Hour|'],
  ],
  ['<table><caption>Hours</caption><tr><td>9:00</td></tr></table>', ['Hours', '9:00']],
  ['<a href="https://a.sa/?q=1">site</a><hr>', ['site<https://a.sa/?q=1>', '---']],
  [
    '<a href="https://a.sa"><img src="https://a.sa/b.png"></a><img src="https://a.sa/c.png">',
    ['[https://a.sa/b.png]<https://a.sa>', '[https://a.sa/c.png]'],
  ],
  [
    '<div><figure><img src="https://a.sa/b.png"><figcaption>Our team</figcaption></figure>Hello</div>',
    ['[https://a.sa/b.png]', 'Our team', 'Hello'],
  ],
])('%s', (html, lines) => {
  expect(readHtml(html).map(draw)).toEqual(lines);
});

// The link loses its address but keeps its text, whereas an image with a refused address leaves
// nothing at all.
test('scripts, styles and frames are dropped, and so are addresses other than http(s)', () => {
  const html = `<script>alert(1)</script><style>p{}</style><iframe src="https://x.sa"></iframe>
    <a href="javascript:alert(1)" onclick="alert(1)">press</a>
    <img src="data:text/html,x"><img src="data:image/svg+xml;base64,x"><img src="file:///etc/passwd"><img src="https://a.sa/b.png">`;
  expect(readHtml(html).map(draw)).toEqual(['press', '[https://a.sa/b.png]']);
});

// The image also ends the text before it, so one paragraph becomes two blocks.
test('an image that is embedded as a data URL is kept', () => {
  const address = 'data:image/png;base64,iVBORw0KGgo=';
  expect(readHtml(`<p>See<img src="${address}"></p>`).map(draw)).toEqual(['See', `[${address}]`]);
});

// A width in `style` wins over the attribute, hence 60 and not 40. The whole value has to be a
// number with an optional `px` or `%`, so `auto` and `calc(…)` give no width.
test.each([
  ['width="40"', 40],
  ['width="40" style="height: 9px; width: 60px"', 60],
  ['style="width:50%"', '50%'],
  ['style="width:auto"', undefined],
  ['style="width:calc(100% + 900px)"', undefined],
])('an image with %s gets the width %s', (attributes, width) => {
  expect(readHtml(`<img src="https://a.sa/b.png" ${attributes}>`)).toMatchObject([{ width }]);
});

// `#C00` doubles its digits to CC0000, which is 204, 0, 0. 18pt times 4/3 is 24, and 400px is cut
// to the largest size, 28. White is dropped because it is too light.
test.each([
  ['<p style="text-align:center">a</p>', { align: 'center' }],
  ['<div align="right"><b>a</b></div>', { align: 'right' }],
  [
    '<span style="color: #C00; font-size: 18pt">a</span>',
    { color: 'rgb(204, 0, 0)', fontSize: 24 },
  ],
  ['<font color="red">a</font>', { color: 'rgb(255, 0, 0)' }],
  ['<i style="font-size:400px">a</i>', { fontSize: 28 }],
  ['<i style="color:#fff;position:fixed;background:url(https://x.sa)">a</i>', {}],
])('of the styles in %s only %j is kept', (html, expected) => {
  const [block] = readHtml(html);
  const { align, spans = [] } = (block ?? {}) as Partial<TextBlock>;
  const { color, fontSize } = spans[0] ?? {};
  // Styles that a case doesn't list are expected to be undefined, so one that is kept by mistake
  // fails the test.
  expect({ align, color, fontSize }).toEqual({
    align: undefined,
    color: undefined,
    fontSize: undefined,
    ...expected,
  });
});

// An element's own style wins over its tag, so `<b>` can be cancelled, but the tag wins over what
// it inherits: `<strong>` is bold within a paragraph of weight 400.
test.each([
  ['<span style="font-weight: bold">a</span>', { isBold: true }],
  ['<b style="font-weight:normal">a</b>', { isBold: false }],
  ['<p style="font-weight: 400"><strong>a</strong></p>', { isBold: true }],
  ['<span style="font-style:italic">a</span>', { isItalic: true }],
  [
    '<span style="text-decoration: underline line-through">a</span>',
    { isUnderlined: true, isStruck: true },
  ],
  [
    '<u style="text-decoration-line: underline; font-weight: inherit">a</u>',
    { isUnderlined: true },
  ],
])('%s is emphasised with %j', (html, marks) => {
  expect(readHtml(html)).toMatchObject([{ spans: [{ text: 'a', ...marks }] }]);
});

// "Day" extends over two rows, so the second row begins with an empty cell in column 0 and "from"
// moves to column 1. "Hours" takes columns 1 and 2, which puts "Place" in column 3.
test('cells stand in their own columns beside and below cells that were merged', () => {
  const [table] = readHtml(`<table>
    <tr><th rowspan="2">Day</th><th colspan="2">Hours</th><th>Place</th></tr>
    <tr><th>from</th><th>to</th><td>Riyadh</td></tr>
    <tr><td>Sunday</td><td>9:00</td><td>15:00</td><td>Jeddah</td></tr></table>`);
  const rows = table?.type === 'table' ? table.rows : [];
  expect(
    rows.map((row) => row.map(({ blocks, column }) => `${column} ${blocks.map(draw)}`)),
  ).toEqual([
    ['0 Day', '1 Hours', '3 Place'],
    ['0 ', '1 from', '2 to', '3 Riyadh'],
    ['0 Sunday', '1 9:00', '2 15:00', '3 Jeddah'],
  ]);
});

// Padding and border add 13 to the image's width: 40 gives 53. Without a width the image counts as
// 120, and 600 is cut to 120, so both give 133.
test.each([
  ['', 133],
  ['width="40"', 53],
  ['width="600"', 133],
])('beside a text, the column of an image with %j is %d points wide', (attributes, width) => {
  const image = `<img src="https://a.sa/b.png" ${attributes}>`;
  const [table] = readHtml(`<table><tr><td>${image}</td><td>Beside it</td></tr></table>`);
  expect(table?.type === 'table' && getColumns(table.rows)[0]).toMatchObject({ width });
});
