/** A page that consists of one JPEG image. */
export type PdfPage = {
  jpeg: Uint8Array<ArrayBuffer>;
  pixels: { width: number; height: number };
};

/** Writes a minimal PDF with one image per page. `width` and `height` are in points. */
export function writePdf(
  pages: readonly PdfPage[],
  { width, height }: { width: number; height: number },
): Blob {
  const parts: (string | Uint8Array<ArrayBuffer>)[] = [];
  const offsets: number[] = [];
  // Bytes written so far. Strings are counted by characters, which is right only while all text in
  // the PDF is ASCII.
  let length = 0;

  const add = (part: string | Uint8Array<ArrayBuffer>) => {
    parts.push(part);
    length += part.length;
  };
  const addObject = (body: string, stream?: Uint8Array<ArrayBuffer> | string) => {
    // An object's number is its place in `offsets`, so the order of the `addObject` calls must
    // match the references written into the bodies.
    offsets.push(length);
    add(`${offsets.length} 0 obj\n`);
    if (stream === undefined) add(`<< ${body} >>`);
    else {
      add(`<< ${body} /Length ${stream.length} >>\nstream\n`);
      add(stream);
      add('\nendstream');
    }
    add('\nendobj\n');
  };

  add('%PDF-1.4\n');
  const firstPage = 3;
  // Objects 1 and 2 are the catalogue and the page list. Each page then takes three: page, drawing
  // commands, image. The second page is 6, with 7 and 8 behind it.
  const numbers = pages.map((_page, index) => firstPage + index * 3);
  addObject('/Type /Catalog /Pages 2 0 R');
  addObject(
    `/Type /Pages /Count ${pages.length} /Kids [${numbers.map((number) => `${number} 0 R`).join(' ')}]`,
  );
  pages.forEach(({ jpeg, pixels }, index) => {
    const number = firstPage + index * 3;
    addObject(
      `/Type /Page /Parent 2 0 R /MediaBox [0 0 ${width} ${height}] /Contents ${number + 1} 0 R ` +
        `/Resources << /XObject << /Picture ${number + 2} 0 R >> >>`,
    );
    // An image fills a unit square, so this matrix stretches it over the whole page, whatever its
    // pixel size.
    addObject('', `q ${width} 0 0 ${height} 0 0 cm /Picture Do Q`);
    addObject(
      `/Type /XObject /Subtype /Image /Width ${pixels.width} /Height ${pixels.height} ` +
        '/ColorSpace /DeviceRGB /BitsPerComponent 8 /Filter /DCTDecode',
      jpeg,
    );
  });

  const table = length;
  // Every entry must be exactly 20 bytes, including the space before the line break. The first
  // object starts after the 9-byte header: `0000000009 00000 n `.
  const entries = offsets.map((offset) => `${String(offset).padStart(10, '0')} 00000 n \n`);
  add(`xref\n0 ${offsets.length + 1}\n0000000000 65535 f \n${entries.join('')}`);
  add(`trailer\n<< /Size ${offsets.length + 1} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF\n`);
  return new Blob(parts, { type: 'application/pdf' });
}
