import { StyleSheet, View } from 'react-native';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import type { TranslationKey } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { DetailRowSkeleton } from '../../lists/DetailRowItem/DetailRowSkeleton';
import { useIsLong } from '../../messages/useIsLong';
import { ScreenLayout } from '../ScreenLayout/ScreenLayout';
import { ScreenFallback } from './ScreenFallback';

/** What a screen looks like while its code and data load. */
export type ScreenOutline = {
  title: TranslationKey;
  /** The screen is a list of cards; otherwise rows of facts. */
  hasCards?: boolean;
  /** The screen is a tab, which has no back button. */
  isTab?: boolean;
};

type Props = { outline: ScreenOutline; onRetry?: () => void };

/**
 * `ScreenFallback` with the title and placeholders that the screen itself will show while it loads,
 * so that nothing changes on screen when its code arrives.
 */
export function TitledFallback({ outline: { title, hasCards, isTab }, onRetry }: Props) {
  const { t } = useTranslation();
  const isLong = useIsLong();
  return (
    <ScreenLayout topBarLabel={t(title)} hideBackButton={isTab}>
      {onRetry ? (
        <ScreenFallback onRetry={onRetry} />
      ) : (
        <View style={[styles.content, hasCards && styles.cards]}>
          {isLong &&
            PLACES.map((place) =>
              hasCards ? (
                <Skeleton key={place} borderRadius="l" style={styles.card} />
              ) : (
                <DetailRowSkeleton key={place} />
              ),
            )}
        </View>
      )}
    </ScreenLayout>
  );
}

const PLACES = ['a', 'b', 'c', 'd', 'e', 'f', 'g', 'h'];

const styles = StyleSheet.create({
  content: { flex: 1, overflow: 'hidden', paddingHorizontal: layoutPadding, paddingTop: 12 },
  cards: { gap: 12 },
  card: { height: 104 },
});
