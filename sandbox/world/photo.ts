/*
 * Draws PNG pictures in memory without an image library. `drawPhoto` asks `getPixel` for the
 * colour of each point, compresses the rows and packs them into PNG chunks; the seed selects the
 * palette and shifts the dunes and the sun. `makePhoto` keeps each finished buffer by seed, so
 * callers share it and must not write into it.
 */
import { crc32, deflateSync } from 'node:zlib';

const WIDTH = 480;
const HEIGHT = 300;

type Color = [red: number, green: number, blue: number];

/** Sky at the top and at the horizon, then the dunes, the furthest first. */
const EVENINGS: [Color, Color, ...Color[]][] = [
  [
    [64, 84, 140],
    [250, 190, 140],
    [214, 140, 98],
    [170, 98, 70],
    [110, 62, 52],
  ],
  [
    [120, 180, 220],
    [236, 240, 230],
    [230, 200, 150],
    [210, 170, 116],
    [180, 136, 88],
  ],
  [
    [40, 44, 84],
    [196, 120, 130],
    [120, 74, 96],
    [84, 52, 78],
    [52, 34, 56],
  ],
];

/**
 * A `part` of 0 gives `from` and 1 gives `to`; halfway between 64 and 250 lies 157.
 */
const mix = (from: Color, to: Color, part: number): number[] =>
  from.map((value, index) => Math.round(value + ((to[index] ?? 0) - value) * part));

function getPixel(x: number, y: number, seed: number): number[] {
  const [top, horizon, ...dunes] = EVENINGS[seed % EVENINGS.length] ?? [
    [0, 0, 0],
    [0, 0, 0],
  ];
  // Nearer dunes stand later in the list, so the last match hides those behind it. Their average
  // edges lie at rows 165, 210 and 255; -1 means sky.
  const dune = dunes.findLastIndex((_, index) => {
    const wave = Math.sin(x / (90 - index * 14) + seed * 2 + index * 2.3) * (12 + index * 6);
    return y > HEIGHT * (0.55 + index * 0.15) + wave;
  });
  if (dune >= 0) return dunes[dune] ?? top;
  const isSun = Math.hypot(x - 140 - seed * 90, y - 110) < 26;
  return isSun ? [255, 240, 205] : mix(top, horizon, y / (HEIGHT * 0.6));
}

function chunk(type: string, data: Buffer): Buffer {
  // The checksum covers the type and the data but not the length, as PNG demands.
  const body = Buffer.concat([Buffer.from(type, 'latin1'), data]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(data.length, 0);
  frame.writeUInt32BE(crc32(body), 4);
  return Buffer.concat([frame.subarray(0, 4), body, frame.subarray(4)]);
}

const photos = new Map<number, Buffer>();

/** A PNG picture of dunes in the evening, another one for each seed; drawn once for all worlds. */
export function makePhoto(seed: number): Buffer {
  const photo = photos.get(seed) ?? drawPhoto(seed);
  photos.set(seed, photo);
  return photo;
}

function drawPhoto(seed: number): Buffer {
  const pixels = Buffer.alloc(HEIGHT * (1 + WIDTH * 3));
  for (let y = 0; y < HEIGHT; y += 1) {
    // Each row of 1,441 bytes begins with a filter byte, left at 0 for "no filter"; the `+ 1`
    // skips it, so the colours of row 2 start at 2883.
    const line = y * (1 + WIDTH * 3) + 1;
    for (let x = 0; x < WIDTH; x += 1) pixels.set(getPixel(x, y, seed), line + x * 3);
  }
  // After eight bytes for the size come a depth of 8 bits and colour type 2, which means red,
  // green and blue without transparency.
  const header = Buffer.from([0, 0, 0, 0, 0, 0, 0, 0, 8, 2, 0, 0, 0]);
  header.writeUInt32BE(WIDTH, 0);
  header.writeUInt32BE(HEIGHT, 4);
  return Buffer.concat([
    Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(pixels)),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
