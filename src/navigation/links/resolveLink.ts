import { type RouteName, RouteNames } from '@/core/navigation/RouteNames';
import { extractSlugAndToken, extractToken, isSchemeLink, isWebLink } from './readLink';

export type LinkTarget =
  | { kind: 'signOn'; token: string | undefined }
  | { kind: 'screen'; route: RouteName; params?: Record<string, string | undefined> };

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

/** Where a link leads; nowhere when it is damaged, foreign, or would replace a running session. */
export function resolveLink(link: string, isLoggedIn: boolean): LinkTarget | undefined {
  if (isSchemeLink(link)) {
    return isLoggedIn ? undefined : { kind: 'signOn', token: extractToken(link).token };
  }
  if (!isWebLink(link)) return undefined;
  try {
    const { slug, token, company_slug, id } = extractSlugAndToken(link);
    if (slug === 'change_password' && !isLoggedIn && token) {
      return openScreen(RouteNames.CreateNewPasswordScreen, { token, slug: company_slug });
    }
    if (slug === 'survey' && isLoggedIn && id)
      return openScreen(RouteNames.StartSurveyScreen, { id });
    const page = PAGES.get(slug);
    if (!page) return openScreen(RouteNames.WebViewScreen, { url: link });
    return openScreen(isLoggedIn ? page : RouteNames.SignInScreen);
  } catch {
    return undefined;
  }
}
