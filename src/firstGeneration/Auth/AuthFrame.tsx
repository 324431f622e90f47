/*
 * Lays out a sign-in screen: a top bar, the content in an area that dismisses the keyboard, and an
 * optional overlay. `hasHeader` decides both the bar and the space below it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomHeader } from '@/components/frames/CustomHeader/CustomHeader';
import { KeyboardDismisser } from '@/components/frames/KeyboardDismisser/KeyboardDismisser';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { useTranslation } from '@/i18n/useTranslation';

type Props = {
  /** Shows a header with a back button. */
  hasHeader?: boolean;
  /** Drawn above the content: messages and loading indicators. */
  overlay?: ReactNode;
  children: ReactNode;
};

/** The frame of the sign-in screens. */
export function AuthFrame({ hasHeader = false, overlay, children }: Props) {
  const { t } = useTranslation();
  const { paddingTop } = useSafeAreaStyles();
  // Without a header, an empty view with the safe area's padding keeps the content clear of the
  // status bar. The overlay comes last, because later siblings are drawn over earlier ones.
  return (
    <ScreenLayout
      topBarElement={
        hasHeader ? (
          <CustomHeader canGoBack leftTitle={t('back')} underLine={false} />
        ) : (
          <View style={paddingTop} />
        )
      }
    >
      <KeyboardDismisser style={hasHeader ? styles.below : styles.alone}>
        {children}
      </KeyboardDismisser>
      {overlay}
    </ScreenLayout>
  );
}

/**
 * Without a header the content starts lower, at 48 instead of 16.
 */
const styles = StyleSheet.create({ below: { paddingTop: 16 }, alone: { paddingTop: 48 } });
