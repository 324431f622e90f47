/*
 * Draws the receipt of a purchase as a PDF. `makeReceipt` turns the purchase into rows of text,
 * `print` lays them out from top to bottom on a page just high enough for them, and `drawCode`
 * adds bars at the foot. Nothing is random: the receipt number, the prices and the bars all follow
 * from the purchase, so equal purchases give the same content.
 */
import { buildPdf, drawBar, drawText, type PdfPage } from '../pdf.ts';
import { dateOf } from '../words.ts';

export type Purchase = {
  merchant: string;
  /** With tax, as it was paid. */
  amount: number;
  currency: string;
  /** "YYYY-MM-DD" */
  day: string;
  categoryId: number | null;
};

/** What is bought in a category, with its part of the price in percent. */
const GOODS: Record<number, [name: string, share: number][]> = {
  2: [['Ticket, 2nd class', 100]],
  3: [
    ['Booking, 1 person', 94],
    ['Service', 6],
  ],
  4: [
    ['Goods', 90],
    ['Delivery', 10],
  ],
  5: [['Subscription', 100]],
  6: [
    ['Course fee', 92],
    ['Material', 8],
  ],
  11: [
    ['Mixed grill', 62],
    ['Starters', 27],
    ['Mineral water', 11],
  ],
  12: [
    ['Pastries', 55],
    ['Coffee', 45],
  ],
  21: [['Ride', 100]],
  22: [['Petrol 91', 100]],
};

const VAT = 15;

const WIDTH = 226;
const MARGIN = 14;
const LINE = 15;
const SIZE = 9;
/** The receipt's font is monospaced. */
const measure = (text: string, size: number) => text.length * size * 0.6;

type Row = { text?: string; end?: string; size?: number; isBold?: boolean; isRule?: boolean };

const RULE: Row = { isRule: true };
const title = (text: string, size = SIZE): Row => ({ text, size, isBold: true });

/** Rows without `end` are centred. */
function print(rows: readonly Row[], below: (y: number) => string[] = () => []): PdfPage {
  // Five spare lines leave room above the first row and below the last. With 14 rows the height is
  // 285, the first row sits at 255 and the last at 60, clear of the bars, which reach from 14 to
  // 40.
  const height = (rows.length + 5) * LINE;
  const marks = rows.flatMap(({ text = '', end, size = SIZE, isBold, isRule }, index) => {
    const y = height - (index + 2) * LINE;
    const face = isBold ? 'tillBold' : 'till';
    if (isRule) return drawBar({ x: MARGIN, y: y + 3 }, WIDTH - 2 * MARGIN, 0.7, 0.4);
    if (end === undefined) {
      return drawText(text, { x: (WIDTH - measure(text, size)) / 2, y }, size, face);
    }
    // The right-hand text is placed by its measured width: "10.00" at size 9 is 27 wide and starts
    // at 226 - 14 - 27 = 185.
    return [
      drawText(text, { x: MARGIN, y }, size, face),
      drawText(end, { x: WIDTH - MARGIN - measure(end, size), y }, size, face),
    ];
  });
  return { width: WIDTH, height, marks: [...marks, ...below(MARGIN)] };
}

/** The bars of a number that a scanner would read. */
function drawCode(code: number, y: number): string[] {
  const bars: string[] = [];
  let x = 58;
  // Each step derives the next value from the last, so a number always has the same bars, 1 to 3
  // wide with gaps of 1 or 2. Code 1000 starts at 8023729: a bar of 2, a gap of 2, and the next
  // bar at 62.
  for (let rest = code * 7919 + 104_729; x < WIDTH - 58; rest = (rest * 31 + 17) % 1_000_003) {
    const width = 1 + (rest % 3);
    bars.push(drawBar({ x, y }, width, 26));
    x += width + 1 + (Math.floor(rest / 7) % 2);
  }
  return bars;
}

/** The receipt of a shop; hotels and railways add their terms. */
export function makeReceipt({ merchant, amount, currency, day, categoryId }: Purchase): Buffer {
  // Stays between 1000 and 9999, so it has four digits wherever it is printed. "City Taxi" at
  // 52.00 gives 1000 + (5200 + 9 * 617) % 9000 = 2753.
  const number = 1000 + ((Math.round(amount * 100) + merchant.length * 617) % 9000);
  // The amount includes the tax: 115 splits into 100 net and 15 VAT.
  const net = amount / (1 + VAT / 100);
  // Without a category, or with one that has no entry, a single line carries the whole net price.
  const goods = GOODS[categoryId ?? 0] ?? [['Goods', 100]];
  const receipt = print(
    [
      title(merchant.toUpperCase(), merchant.length > 22 ? SIZE : 12),
      { text: `VAT No. 3100${number}7500003` },
      { text: 'Simplified tax invoice' },
      RULE,
      { text: dateOf(day).en, end: `No. ${number}` },
      RULE,
      ...goods.map(([name, share]) => ({
        text: name,
        end: ((net * share) / 100).toFixed(2),
      })),
      RULE,
      { text: 'Before VAT', end: net.toFixed(2) },
      { text: `VAT ${VAT}%`, end: (amount - net).toFixed(2) },
      { text: `TOTAL ${currency}`, end: amount.toFixed(2), size: 12, isBold: true },
      RULE,
      { text: 'Card', end: `**** ${number}` },
      { text: 'Thank you for your visit' },
    ],
    (y) => drawCode(number, y),
  );
  const terms = [
    title('TERMS'),
    RULE,
    { text: 'Changes are free of charge' },
    { text: 'until the day before. Later' },
    { text: `they cost ${currency} 50.` },
  ];
  return buildPdf(categoryId === ACCOMMODATION ? [receipt, print(terms)] : [receipt]);
}

/**
 * May stand below `makeReceipt`, since it is read only when that function is called, after the
 * module has loaded.
 */
const ACCOMMODATION = 3;
