/**
 * Query parameters that sign an address for a limited time. They differ in each response, although
 * the document is the same.
 */
const SIGNING = /^(x-amz-[a-z-]+|expires|signature|key-pair-id|policy)$/i;

const hash = (text: string, factor: number, modulus: number): number => {
  let value = 0;
  for (let place = 0; place < text.length; place += 1) {
    value = (value * factor + text.charCodeAt(place)) % modulus;
  }
  return value;
};

/** A folder name for a file's address. It doesn't depend on the signature in the address. */
export function getUrlCacheKey(url: string): string {
  const start = url.indexOf('?');
  const page = start < 0 ? url : url.slice(0, start);
  const query = start < 0 ? '' : url.slice(start + 1);
  const pairs = query
    .split('&')
    .filter((pair) => pair && !SIGNING.test(pair.split('=')[0] ?? ''))
    .sort();
  const address = pairs.length > 0 ? `${page}?${pairs.join('&')}` : page;
  const parts = [hash(address, 31, 4_294_967_291), hash(address, 131, 2_147_483_647)];
  return `url-${parts.map((part) => part.toString(36)).join('-')}`;
}
