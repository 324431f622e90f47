import { cpSync, existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';

const PACKAGE = 'node_modules/pdfjs-dist';
const TARGET = 'public/pdf';
const FILES = {
  // With what browsers of the last years lack.
  'legacy/build/pdf.min.mjs': 'build/pdf.min.mjs',
  'legacy/build/pdf.worker.min.mjs': 'build/pdf.worker.min.mjs',
  // Character tables, colours, faces and picture formats that a document may ask for.
  cmaps: 'cmaps',
  iccs: 'iccs',
  standard_fonts: 'standard_fonts',
  wasm: 'wasm',
  LICENSE: 'LICENSE',
};

/**
 * The browser's reader of PDFs works in a worker and fetches what a document needs by address, so
 * it is served as it comes: half a megabyte that no script of the client grows by.
 */
export function copyPdfReader(): void {
  const { version } = JSON.parse(readFileSync(`${PACKAGE}/package.json`, 'utf8'));
  const stamp = `${TARGET}/version`;
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === version) return;
  rmSync(TARGET, { recursive: true, force: true });
  for (const [source, target] of Object.entries(FILES)) {
    cpSync(`${PACKAGE}/${source}`, `${TARGET}/${target}`, { recursive: true });
  }
  writeFileSync(stamp, version);
}
