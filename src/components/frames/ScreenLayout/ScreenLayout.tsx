/*
 * Stacks a top bar and the screen's content in a view that fills its parent and carries the
 * background. The props that start with `topBar`, apart from `topBarElement`, are renamed and
 * passed on to the standard bar, so they have no effect once another element replaces it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import {
  type BackgroundVariant,
  useThemedBackgroundStyles,
} from '@/design-system/layout/useThemedBackgroundStyles';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { TopBar, type TopBarProps } from './TopBar';

export type ScreenLayoutProps = Pick<TopBarProps, 'hideBackButton' | 'children'> & {
  backgroundVariant?: BackgroundVariant | 'transparent';
  /** Drawn instead of the standard bar; `false` leaves the screen without one. */
  topBarElement?: ReactNode;
  topBarLabel?: string;
  /** Buttons at the end of the standard bar. */
  topBarChildren?: ReactNode;
  topBarBackgroundVariant?: TopBarProps['backgroundVariant'];
  topBarContainerStyle?: TopBarProps['containerStyle'];
  disableTopBarSafeAreaStyle?: boolean;
};

/** The frame of second-generation screens. */
export function ScreenLayout({
  backgroundVariant,
  topBarElement,
  topBarLabel,
  topBarChildren,
  topBarBackgroundVariant,
  topBarContainerStyle,
  disableTopBarSafeAreaStyle,
  hideBackButton,
  children,
}: ScreenLayoutProps) {
  const { themedStyles } = useThemedBackgroundStyles();
  // "transparent" is no key of the themed styles, so it is tested below before the lookup and adds
  // no background.
  const background = backgroundVariant || 'primaryBG';
  // `??` replaces only `null` and `undefined`. `false` therefore passes through and React draws
  // nothing for it, whereas `null` would bring the standard bar back.
  return (
    <View
      style={[layoutSharedStyles.flex, background !== 'transparent' && themedStyles[background]]}
    >
      {topBarElement ?? (
        <TopBar
          label={topBarLabel}
          backgroundVariant={topBarBackgroundVariant}
          containerStyle={topBarContainerStyle}
          disableSafeAreaStyle={disableTopBarSafeAreaStyle}
          hideBackButton={hideBackButton}
        >
          {topBarChildren}
        </TopBar>
      )}
      {children}
    </View>
  );
}
