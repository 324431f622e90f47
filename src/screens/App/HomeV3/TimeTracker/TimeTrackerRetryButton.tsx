/*
 * Holds the place of the punch button with a skeleton until loading has failed, then offers a
 * button to try again.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { useBaseThemedStyles } from '@/design-system/styles/useBaseThemedStyles';
import { useTranslation } from '@/i18n/useTranslation';

/**
 * `hasFailed` alone decides which of the two is drawn; `isLoading` only affects the button.
 */
type Props = { hasFailed: boolean; isLoading: boolean; onPress: () => void };

/** Shown in place of the punch button while the day loads or after that has failed. */
export function TimeTrackerRetryButton({ hasFailed, isLoading, onPress }: Props) {
  const { t } = useTranslation();
  // The skeleton takes its size from the theme's button, so that the swap doesn't move the footer.
  const { themedStyles } = useBaseThemedStyles('TimeTrackerRetryButton', ({ dimensions }) => {
    const { height, borderRadius } = dimensions.comp.btn.m;
    return StyleSheet.create({ placeholder: { height, borderRadius } });
  });
  if (!hasFailed) return <Skeleton style={[styles.place, themedStyles.placeholder]} />;
  return (
    <Button
      text={t('start.retry')}
      iconLeading={IconEnum.ArrowRotateRight}
      loading={isLoading}
      onPress={() => {
        // The button isn't disabled while loading, so a further press has to be ignored here.
        if (!isLoading) onPress();
      }}
      style={styles.place}
    />
  );
}

const styles = StyleSheet.create({
  place: { marginHorizontal: layoutPadding, marginTop: 16 },
});
