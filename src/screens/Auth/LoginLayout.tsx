/*
 * Passes its props on to `ScreenLayout` and builds the buttons of the top bar from them. The
 * action is a text button that appears with its label, and help is an icon button that appears
 * unless it is hidden. The content is rendered unchanged below the bar.
 */
import type { ReactNode } from 'react';
import {
  ScreenLayout,
  type ScreenLayoutProps,
} from '@/components/frames/ScreenLayout/ScreenLayout';
import { TopBarButton } from '@/components/frames/ScreenLayout/TopBarButton';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { t } from '@/i18n/i18n';

type Props = {
  label: string;
  hideBackButton?: boolean;
  /**
   * Decides whether the action appears: `onActionPress` without a label shows nothing.
   */
  actionLabel?: string;
  onActionPress?: () => void;
  /**
   * Help is shown when this is left out, so a screen that has no use for it must set the flag. The
   * two buttons don't depend on each other; giving an action label doesn't hide the help.
   */
  hideHelpButton?: boolean;
  onHelpPress?: () => void;
  backgroundVariant?: ScreenLayoutProps['backgroundVariant'];
  children: ReactNode;
};

/**
 * The layout of the screens before the sign-in: a top bar with at most one action, and the content.
 */
export function LoginLayout({
  label,
  hideBackButton,
  actionLabel,
  onActionPress,
  hideHelpButton,
  onHelpPress,
  backgroundVariant,
  children,
}: Props) {
  return (
    <ScreenLayout
      topBarLabel={label}
      hideBackButton={hideBackButton}
      backgroundVariant={backgroundVariant}
      topBarChildren={
        <>
          {actionLabel ? (
            <TopBarButton variant="secondary" text={actionLabel} onPress={onActionPress} />
          ) : null}
          {hideHelpButton ? null : (
            <TopBarButton
              variant="secondary"
              icon={IconEnum.CircleQuestion}
              accessibilityLabel={t('screen_reader.help')}
              onPress={onHelpPress}
            />
          )}
        </>
      }
    >
      {children}
    </ScreenLayout>
  );
}
