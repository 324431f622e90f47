/*
 * Shows the unread announcements as a strip of cards on home, under a heading with a link to all
 * of them. Two requests work together: a flag says whether anything is unread, and its value is
 * passed to the one for the list. `useReadCards` turns the list into the cards to draw and keeps
 * those that are marked as read here in place. From these come four views: a failure, a
 * placeholder, a card that says all is read, or the strip. A stored height, raised by taller
 * cards, is shared by them.
 */
import { StyleSheet, View } from 'react-native';
import { Strip } from '@/components/lists/Strip/Strip';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useRenewedRows } from '@/core/query/useRenewedRows';
import {
  useAnnouncementWidgetList,
  useHasUnreadAnnouncements,
} from '@/data/announcements/announcementQueries';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { LegacyCard } from '../../widgets/LegacyCard/LegacyCard';
import { useHomeHeightsStore } from '../../widgets/useHomeHeightsStore';
import { ViewAll } from '../../widgets/ViewAll/ViewAll';
import { ANNOUNCEMENT_CARD_WIDTH, ANNUONCEMENT_CARD_MARGIN_RIGHT } from '../announcementConstants';
import { AnnouncementWidgetCard } from './AnnouncementWidgetCard';
import { useReadCards } from './useReadCards';

/** The height of most cards, used until one has been measured. */
const CARD_HEIGHT = 380;

/** Room for the cards' shadow. */
const SHADOW = 8;

/** Unread announcements on home. */
export default function Announcements() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const text = TextStyles(useAppContext().theme);
  // Before a card has reported a greater height this is 380, and the box around the cards is at
  // least 388 high with the room for the shadow.
  const height = useHomeHeightsStore(({ announcement }) => announcement ?? CARD_HEIGHT);
  return (
    <View style={styles.container}>
      <View style={styles.heading}>
        <CustomText
          role="heading"
          text={t('label.announcements')}
          style={text.textSemiBold16GrayModern800}
        />
        <ViewAll
          testID="announcements-btn"
          onPress={() => navigation.navigate('AnnouncementScreen')}
        />
      </View>
      {/* The height is the same with and without cards, so that nothing below moves when an
          announcement comes or goes. */}
      <View style={{ minHeight: height + SHADOW }}>
        <UnreadAnnouncements height={height} />
      </View>
    </View>
  );
}

/**
 * The order of the checks matters: failure, then loading, then empty. An empty `cards` alone can't
 * tell these apart.
 */
function UnreadAnnouncements({ height }: { height: number }) {
  const { t } = useTranslation();
  const text = TextStyles(useAppContext().theme);
  const flag = useHasUnreadAnnouncements();
  const list = useRenewedRows(useAnnouncementWidgetList(flag.data), true);
  // The list is only requested while something is unread, so its data may be older than the flag.
  const { cards, keepCards } = useReadCards(flag.data === false ? [] : list.data);
  // The flag promises something unread, but there are no rows to show. An empty list counts as
  // missing, just like one that hasn't arrived.
  const isListMissing = flag.data === true && !list.data?.length;
  // An error counts only if there is nothing to show in its place. If the flag fails but still has
  // an earlier value, that value is used; the same goes for a list that has rows. The result is
  // the query itself, so that the retry repeats the one that failed.
  const failed =
    flag.error && flag.data === undefined ? flag : list.error && isListMissing ? list : undefined;
  // During a retry this is skipped, so the placeholder can take over from the failure.
  if (failed && !failed.isFetching) {
    return <LoadFailure isSmall error={failed.error} onRetry={() => void failed.refetch()} />;
  }
  // Cards that were kept after being read stay on screen while the list is requested again;
  // without the check of `cards`, the placeholder would replace them.
  if (flag.data === undefined || (isListMissing && list.isFetching && cards.length === 0)) {
    return <Skeleton borderRadius="m" style={[styles.block, { height }]} />;
  }
  if (cards.length === 0) {
    return (
      <LegacyCard containerStyle={[styles.block, styles.upToDate, { height }]}>
        <IconCreator Icon={drawings.checkCircle} size={56} color={appColors.SUCCESS} />
        <CustomText text={t('label.you_are_up_to_date')} style={text.textSemiBold16GrayModern800} />
      </LegacyCard>
    );
  }
  // Both ids are in the key, so another announcement under the same recipient id gets a new card.
  return (
    <Strip contentContainerStyle={styles.cards}>
      {cards.map((card) => (
        <View
          key={`${card.id}-${card.announcement.id}`}
          onLayout={({ nativeEvent }) => {
            // The height only grows. With 380 stored, a card of 410 raises it to 410, and one of
            // 400 after that changes nothing. Storing each height would make cards of different
            // heights overwrite one another.
            if (nativeEvent.layout.height > height) {
              useHomeHeightsStore.setState({ announcement: nativeEvent.layout.height });
            }
          }}
          style={styles.card}
        >
          <AnnouncementWidgetCard announcementRecipient={card} onMarkRead={keepCards} />
        </View>
      ))}
    </Strip>
  );
}

/**
 * `card` is a row so that the card inside stretches to the full height of its wrapper. The padding
 * below `cards` is the same `SHADOW` that is added to the box around the strip.
 */
const styles = StyleSheet.create({
  container: { gap: 15 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  block: { width: ANNOUNCEMENT_CARD_WIDTH, marginStart: 16 },
  upToDate: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    borderRadius: 12,
    borderWidth: 0,
  },
  cards: { paddingStart: 16, paddingBottom: SHADOW },
  card: { flexDirection: 'row', marginEnd: ANNUONCEMENT_CARD_MARGIN_RIGHT },
});
