import { buildSettings } from '@/platform/buildSettings';

const SCHEME = 'raziziru';
const SIGN_ON_RETURN = `${SCHEME}://oauth_redirect`;

const escapeForPattern = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
/** Some regions have a web front end of their own. */
const DOMAINS = [buildSettings.WEB_DOMAIN, buildSettings.REGIONAL_WEB_DOMAIN].filter(Boolean);
const domain = `(?:${DOMAINS.map(escapeForPattern).join('|')})`;

/** One domain may be a subdomain of the other; its name is then not a company. */
const COMPANY_HOST = new RegExp(`https?://(?!${domain}(?:[/:?#]|$))([^./]+)\\.${domain}`);
/** An optional company, an optional language, then the page. */
const PAGE = new RegExp(`https?://(?:\\w+\\.)?${domain}(?:/[a-z]{2}(?=/))?/([^/?]+)`);

export const isSchemeLink = (link: string) => link.startsWith(SCHEME);

/** The part that is the host of a web address: "raziziru://home" has the page "home". */
export const getSchemePage = (link: string) => /^\w+:\/\/([^/?#]*)/.exec(link)?.[1];

/** Whether a link leads to the service's web front end, or to a company's subdomain of it. */
export function isWebLink(link: string): boolean {
  try {
    const { protocol, host } = new URL(link);
    const isOurs = DOMAINS.some((name) => host === name || host.endsWith(`.${name}`));
    return isOurs && /^https?:$/.test(protocol);
  } catch {
    return false;
  }
}

function decode(link: string): string | undefined {
  try {
    return decodeURIComponent(link);
  } catch {
    return undefined;
  }
}

const findToken = (text: string) => /token=([^&]*)/.exec(text)?.[1];

/** The access token that the single sign-on page returns with. */
export function extractToken(link: string): { token?: string } {
  if (!link) return { token: '' };
  const text = decode(link);
  if (text === undefined) return {};
  if (!text.startsWith(SIGN_ON_RETURN)) return { token: findToken(text) };
  const pairs = (text.split('?')[1] ?? '').split('&').map((pair) => pair.split('='));
  return { token: pairs.findLast(([name]) => name === 'token')?.[1] || undefined };
}

type WebLink = {
  /** The page's name; empty when the address names none. */
  slug: string;
  token?: string;
  company_slug?: string;
  id?: string;
};

/** Reads page, company and parameters of a link. Throws if the address can't be decoded. */
export function extractSlugAndToken(link: string): WebLink {
  if (!link) return { slug: '' };
  const text = decodeURIComponent(link);
  return {
    slug: (/#\/([^?]*)/.exec(text) ?? PAGE.exec(text))?.[1] ?? '',
    token: findToken(text),
    company_slug: COMPANY_HOST.exec(text)?.[1],
    id: /[?&]id=([^&]*)/.exec(text)?.[1],
  };
}
