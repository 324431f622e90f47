import { type RouteName, RouteNames } from '@/core/navigation/RouteNames';
import {
  extractSlugAndToken,
  extractToken,
  getSchemePage,
  isSchemeLink,
  isWebLink,
} from './readLink';

export type ScreenTarget = {
  kind: 'screen';
  route: RouteName;
  params?: Record<string, string | undefined>;
  /**
   * The company in the link. The id in the link is valid only there, and signed-out people sign in
   * to this company.
   */
  company?: string;
};
export type LinkTarget = ScreenTarget | { kind: 'signOn'; token: string | undefined };

const PAGES: ReadonlyMap<string, RouteName> = new Map([
  ['onboarding', RouteNames.SignInScreen],
  ['profile', RouteNames.ProfileScreen],
  ['home', RouteNames.HomeScreen],
  ['employees', RouteNames.SignInScreen],
]);

const openScreen = (
  route: RouteName,
  params?: Record<string, string | undefined>,
  company?: string,
): LinkTarget => ({ kind: 'screen', route, params, company });

/** Links with the client's own scheme name a page, or return from single sign-on. */
function resolveSchemeLink(link: string, isLoggedIn: boolean): LinkTarget | undefined {
  const page = getSchemePage(link);
  // Also without a readable token: the service's refusal then tells the person that it failed.
  if (page === 'oauth_redirect' && !isLoggedIn) {
    return { kind: 'signOn', token: extractToken(link).token };
  }
  const { token, id } = extractSlugAndToken(link);
  if (!isLoggedIn) {
    if (page === 'change_password' && token) {
      return openScreen(RouteNames.CreateNewPasswordScreen, { token });
    }
    const isPage = page === 'home' || page === 'profile' || page === 'survey';
    if (isPage && !token) return openScreen(RouteNames.SignInScreen);
    return { kind: 'signOn', token: extractToken(link).token };
  }
  if (page === 'home') return openScreen(RouteNames.HomeScreen);
  if (page === 'profile') return openScreen(RouteNames.ProfileScreen);
  return page === 'survey' && id ? openScreen(RouteNames.StartSurveyScreen, { id }) : undefined;
}

/**
 * The target of a link. Undefined if the link is invalid, leads elsewhere or would replace a
 * session.
 */
export function resolveLink(link: string, isLoggedIn: boolean): LinkTarget | undefined {
  try {
    if (isSchemeLink(link)) return resolveSchemeLink(link, isLoggedIn);
    if (!isWebLink(link)) return undefined;
    const { slug, token, company_slug, id } = extractSlugAndToken(link);
    const company = company_slug === 'www' ? undefined : company_slug;
    if (slug === 'change_password' && !isLoggedIn && token) {
      return openScreen(RouteNames.CreateNewPasswordScreen, { token }, company);
    }
    if (slug === 'survey' && isLoggedIn && id) {
      return openScreen(RouteNames.StartSurveyScreen, { id }, company);
    }
    const page = PAGES.get(slug);
    if (!page) return openScreen(RouteNames.WebViewScreen, { url: link });
    if (isLoggedIn) return openScreen(page);
    return openScreen(RouteNames.SignInScreen, undefined, company);
  } catch {
    return undefined;
  }
}
