/*
 * Nests the providers that the components of the design system depend on, from the theme choice
 * through the tokens to the skeletons.
 */
import { PortalHost } from '@gorhom/portal';
import { SkeletonProvider } from '../Skeleton/SkeletonProvider';
import { PORTAL_HOST } from '../utils/constants';
import { ControlledTokenProvider } from './ControlledTokenProvider';
import { type ThemeControlProps, ThemeControlProvider } from './ThemeControlProvider';

type Props = ThemeControlProps & { company: string; locale: string };

/** Mounted once around the whole client, inside a `PortalProvider`. */
export function DesignSystemProvider({
  initialTheme,
  onThemeChange,
  company,
  locale,
  children,
}: Props) {
  // `ControlledTokenProvider` has to be inside `ThemeControlProvider`, since `useThemeControl`
  // throws elsewhere. The portal host is inside all of them, so content shown there finds the same
  // theme.
  return (
    <ThemeControlProvider initialTheme={initialTheme} onThemeChange={onThemeChange}>
      <ControlledTokenProvider company={company} locale={locale}>
        <SkeletonProvider>
          {children}
          <PortalHost name={PORTAL_HOST} />
        </SkeletonProvider>
      </ControlledTokenProvider>
    </ThemeControlProvider>
  );
}
