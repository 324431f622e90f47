import { cpSync, existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';

const PACKAGE = 'node_modules/pdfjs-dist';
const TARGET = 'public/pdf';
const FILES = {
  // The legacy build includes polyfills for browsers that are some years old.
  'legacy/build/pdf.min.mjs': 'build/pdf.min.mjs',
  'legacy/build/pdf.worker.min.mjs': 'build/pdf.worker.min.mjs',
  // Character maps, colour profiles, fonts and image decoders that a document may need.
  cmaps: 'cmaps',
  iccs: 'iccs',
  standard_fonts: 'standard_fonts',
  wasm: 'wasm',
  LICENSE: 'LICENSE',
};

/**
 * Copies the PDF library's files to where the page is served from. The library runs in a worker and
 * loads what a document needs by address, so it isn't bundled: that keeps half a megabyte out of
 * the client's scripts.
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
