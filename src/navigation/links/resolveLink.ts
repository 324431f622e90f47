import { type RouteName, RouteNames } from '@/core/navigation/RouteNames';
import {
  extractSlugAndToken,
  extractToken,
  getSchemePage,
  isSchemeLink,
  isWebLink,
} from './readLink';

export type LinkTarget =
  | { kind: 'signOn'; token: string | undefined }
  | {
      kind: 'screen';
      route: RouteName;
      params?: Record<string, string | undefined>;
      /** The company whose record it opens: others have one of the same number. */
      company?: string;
    };

const PAGES: ReadonlyMap<string, RouteName> = new Map([
  ['onboarding', RouteNames.SignInScreen],
  ['profile', RouteNames.ProfileScreen],
  ['home', RouteNames.HomeScreen],
  ['employees', RouteNames.SignInScreen],
]);

const openScreen = (route: RouteName, params?: Record<string, string | undefined>): LinkTarget => ({
  kind: 'screen',
  route,
  params,
});

/** Some pages can be named in the client's own scheme; its other links return from single sign-on. */
function resolveSchemeLink(link: string, isLoggedIn: boolean): LinkTarget | undefined {
  const page = getSchemePage(link);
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

/** Where a link leads; nowhere when it is damaged, foreign, or would replace a running session. */
export function resolveLink(link: string, isLoggedIn: boolean): LinkTarget | undefined {
  try {
    if (isSchemeLink(link)) return resolveSchemeLink(link, isLoggedIn);
    if (!isWebLink(link)) return undefined;
    const { slug, token, company_slug, id } = extractSlugAndToken(link);
    if (slug === 'change_password' && !isLoggedIn && token) {
      return openScreen(RouteNames.CreateNewPasswordScreen, { token, slug: company_slug });
    }
    if (slug === 'survey' && isLoggedIn && id) {
      const route = RouteNames.StartSurveyScreen;
      return { kind: 'screen', route, params: { id }, company: company_slug };
    }
    const page = PAGES.get(slug);
    if (!page) return openScreen(RouteNames.WebViewScreen, { url: link });
    return openScreen(isLoggedIn ? page : RouteNames.SignInScreen);
  } catch {
    return undefined;
  }
}
