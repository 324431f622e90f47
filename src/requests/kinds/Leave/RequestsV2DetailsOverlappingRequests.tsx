/*
 * Puts the overlapping leaves into a horizontal carousel, under a title with their number in a
 * badge. Each leave is copied with an added `key` made of its ID and position, so that a repeated
 * ID doesn't give two cards the same key. The card width depends on how many items there are, and
 * the negative margin cancels the screen's padding.
 */
import { StyleSheet } from 'react-native';
import { Carousel } from '@/components/lists/Carousel/Carousel';
import {
  getCarouselItemStyle,
  homeCarouselToInterval,
} from '@/components/lists/Carousel/homeSharedStyles';
import type { TeamOnLeave } from '@/data/requests/leave/LeaveFacts';
import { Badge } from '@/design-system/Badge/Badge';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsSection } from '../../details/blocks/RequestsV2DetailsSection';
import { RequestsV2DetailsOverlappingRequestItem } from './RequestsV2DetailsOverlappingRequestItem';

/** The colleagues who would be away at the same time. */
export function RequestsV2DetailsOverlappingRequests({ items }: { items: readonly TeamOnLeave[] }) {
  const { t } = useTranslation();
  // No overlap means no section, rather than a title with a zero. The hook above must run before
  // this return, so that the order of hooks stays the same.
  if (items.length === 0) return null;
  return (
    <RequestsV2DetailsSection
      title={t('label.quick_filters.overlapping_request')}
      titleAccessory={<Badge text={items.length} />}
    >
      <Carousel
        data={items.map((item, index) => ({ ...item, key: `${item.id}-${index}` }))}
        keyExtractor={({ key }) => key}
        renderItem={(item) => (
          <RequestsV2DetailsOverlappingRequestItem
            item={item}
            containerStyle={getCarouselItemStyle(items.length)}
          />
        )}
        snapToInterval={homeCarouselToInterval}
        containerStyle={styles.wide}
      />
    </RequestsV2DetailsSection>
  );
}

// Cards scroll up to the edges of the screen.
const styles = StyleSheet.create({ wide: { marginHorizontal: -layoutPadding } });
