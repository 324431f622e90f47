/*
 * Serves the browser client, either from a folder with a finished build or by passing requests on
 * to a bundler. Both ways insert the settings script into HTML pages, so the client finds its
 * settings before its own scripts run. The folder way also picks the content type, the caching
 * rule and the compression, and keeps compressed bodies in memory.
 */
import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { MiddlewareHandler } from 'hono';
import type { ServiceEnv } from './ServiceEnv.ts';

/** A folder with the browser build, or the address of a bundler that serves it. */
export type ClientFiles = { folder: string } | { bundler: string };

/**
 * Keys are what `extname` returns, with the dot and in lower case. Other extensions are sent as
 * `application/octet-stream`.
 */
const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.mjs': 'text/javascript; charset=utf-8',
  '.wasm': 'application/wasm',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.otf': 'font/otf',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
};
/**
 * These formats are compressed themselves; packing them again would cost time and save next to
 * nothing.
 */
const PACKED_ALREADY = new Set(['.png', '.jpg', '.webp', '.woff', '.woff2']);
/**
 * `withSettings` looks for this same address to avoid adding the script twice, so the two must
 * change together.
 */
const SETTINGS = '<script src="/build-settings.js"></script>';

/**
 * Quality 6 is a compromise: Brotli's default of 11 is much slower, and files are packed while a
 * request waits.
 */
const packers = {
  br: (data: Buffer) =>
    promisify(brotliCompress)(data, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } }),
  gzip: (data: Buffer) => promisify(gzip)(data),
};

/** Adds the script with the world's settings to a page, before all scripts of the client. */
const withSettings = (page: string) =>
  page.includes('/build-settings.js') ? page : page.replace(/<head[^>]*>/i, `$&${SETTINGS}`);

export function serveClient(client: ClientFiles): MiddlewareHandler<ServiceEnv> {
  return 'bundler' in client ? serveFromBundler(client.bundler) : serveFolder(client.folder);
}

function serveFolder(folder: string): MiddlewareHandler<ServiceEnv> {
  // Compressed files are kept until the service ends, so a new build needs a restart.
  const packed = new Map<string, Promise<Buffer>>();
  // Gives undefined when the file can't be read, which the handler turns into a 404.
  const read = async (name: string) => {
    const data = await readFile(join(folder, name)).catch(() => undefined);
    return data && name.endsWith('.html') ? Buffer.from(withSettings(data.toString())) : data;
  };
  return async (c) => {
    // Normalizing comes after decoding, so that encoded dots are resolved too: `/a/../../b`
    // becomes `/b` before it is joined to the folder.
    const asked = normalize(decodeURIComponent(c.req.path));
    const isFile = extname(asked) !== '';
    // An address without an extension is taken for a page of the client and gets `index.html`; a
    // missing file with one gets a 404.
    const name = isFile ? asked : '/index.html';
    const data = await read(name);
    if (!data) return c.text(isFile ? 'Not found' : `No browser build in ${folder}`, 404);

    const type = extname(name);
    // The bundler puts a hash into these names, so their content never changes.
    const isFixed = /[.-][0-9a-f]{12,}\./.test(name);
    const headers: Record<string, string> = {
      'content-type': TYPES[type] ?? 'application/octet-stream',
      'cache-control': isFixed ? 'public, max-age=31536000, immutable' : 'no-cache',
      vary: 'accept-encoding',
    };
    const accepted = c.req.header('accept-encoding') ?? '';
    // The order of this list decides: Brotli is taken whenever the header names it, even if gzip
    // stands first there.
    const encoding = (['br', 'gzip'] as const).find((candidate) => accepted.includes(candidate));
    if (!encoding || PACKED_ALREADY.has(type)) return c.body(new Uint8Array(data), 200, headers);

    const key = `${encoding} ${name}`;
    // The promise is stored before it is awaited, so requests that arrive meanwhile share one
    // compression.
    const body = packed.get(key) ?? packers[encoding](data);
    packed.set(key, body);
    return c.body(new Uint8Array(await body), 200, { ...headers, 'content-encoding': encoding });
  };
}

function serveFromBundler(bundler: string): MiddlewareHandler<ServiceEnv> {
  return async (c) => {
    const { pathname, search } = new URL(c.req.url);
    const answer = await fetch(`${bundler}${pathname}${search}`, { headers: { accept: '*/*' } });
    const isPage = answer.headers.get('content-type')?.startsWith('text/html');
    // Of the bundler's headers only the type is passed on. `fetch` has already unpacked the body,
    // so its old encoding and length would be wrong.
    const type = { 'content-type': answer.headers.get('content-type') ?? 'text/plain' };
    return isPage
      ? c.html(withSettings(await answer.text()))
      : new Response(answer.body, { status: answer.status, headers: type });
  };
}
