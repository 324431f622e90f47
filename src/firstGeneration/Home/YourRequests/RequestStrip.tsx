/*
 * Decides what stands in the place of the request cards: a placeholder, the cards, a failure or an
 * empty picture. The caller supplies the query, the waiting rows and a function that draws a card.
 * The rows pass through useDecidedRows, whose outcomes go to the DecidedCell around each card.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DecidedCell } from '@/components/lists/Decisions/DecidedCell';
import { useDecidedRows } from '@/components/lists/Decisions/useDecidedRows';
import { useHaveMoved } from '@/components/lists/PagedList/useHaveMoved';
import { Strip } from '@/components/lists/Strip/Strip';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { useReloadFailure } from '@/components/messages/useReloadFailure';
import {
  getRequestRowKey,
  type useRequestsInfiniteQuery,
} from '@/data/requests/lists/useRequestsInfiniteQuery';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { ROW_DECISIONS } from '@/requests/lists/ROW_DECISIONS';
import {
  REQUEST_CARD_HEIGHT,
  REQUEST_CARD_MARGIN,
  REQUEST_CARD_TOTAL_WIDTH,
  REQUEST_CARD_WIDTH,
} from './requestCardSize';

type Props = {
  query: ReturnType<typeof useRequestsInfiniteQuery>;
  rows: RequestApprovalItem[];
  renderCard: (item: RequestApprovalItem) => ReactNode;
};

/**
 * Applied to the waiting rows before useDecidedRows sees them: of eight waiting requests, the
 * first five are passed on.
 */
const MAX_CARDS = 5;
/** Room for the shadows below the cards. */
const SHADOW = 8;

/** The newest pending requests, side by side. */
export function RequestStrip({ query, rows: waiting, renderCard }: Props) {
  const { t } = useTranslation();
  const { textSemiBold14Gray700 } = TextStyles(useAppContext().theme);
  // While loading, undefined is passed instead of an empty list, so "not known yet" stays distinct
  // from "nothing is waiting".
  const { rows, getOutcome } = useDecidedRows(
    { rows: query.isLoading ? undefined : waiting.slice(0, MAX_CARDS) },
    ROW_DECISIONS,
  );
  // Compares by the same keys that identify the cells. While it reports a move, the strip ignores
  // touches, so that a press doesn't hit a card that has just slid under the finger.
  const haveMoved = useHaveMoved(rows.map(getRequestRowKey));
  useReloadFailure(query.error, waiting.length > 0);
  // The hooks have to stay above this first return, because React needs them in the same order on
  // each render.
  if (query.isLoading) return <Skeleton borderRadius="m" style={[styles.place, styles.awaited]} />;
  if (rows.length > 0) {
    // The snap interval has to equal the width of a card plus its end margin, or the strip would
    // come to rest between cards.
    return (
      <Strip
        snapToInterval={REQUEST_CARD_TOTAL_WIDTH}
        contentContainerStyle={[styles.strip, haveMoved && styles.moved]}
      >
        {rows.map((item) => (
          <DecidedCell key={getRequestRowKey(item)} isSideways outcome={getOutcome(item)}>
            <View style={styles.card}>{renderCard(item)}</View>
          </DecidedCell>
        ))}
      </Strip>
    );
  }
  // Checked after the rows, so a failed reload leaves existing cards in place. This view appears
  // only when there are none.
  if (query.isError) {
    return <LoadFailure isSmall error={query.error} onRetry={() => void query.refetch()} />;
  }
  return (
    <View style={[styles.place, styles.empty]}>
      <View style={styles.scene}>
        <Picture source={images.emptyRequest} style={styles.picture} />
        <CustomText
          text={t('empty_state.no_more_requests')}
          style={[textSemiBold14Gray700, styles.caption]}
        />
      </View>
    </View>
  );
}

/**
 * SHADOW is added once in each state: as padding of the strip, as margin of the placeholder and as
 * extra height of the empty state. Changing it in one of them would make the content below jump.
 */
const styles = StyleSheet.create({
  strip: { paddingStart: 16, paddingBottom: SHADOW },
  moved: { pointerEvents: 'none' },
  card: { marginEnd: REQUEST_CARD_MARGIN },
  place: { marginHorizontal: 16, borderRadius: 12 },
  // Placeholder, empty state and cards are equally high, so that nothing below moves.
  awaited: { width: REQUEST_CARD_WIDTH, height: REQUEST_CARD_HEIGHT, marginBottom: SHADOW },
  empty: { justifyContent: 'center', height: REQUEST_CARD_HEIGHT + SHADOW },
  scene: { borderRadius: 12, overflow: 'hidden' },
  picture: { width: '100%' },
  // Placed over the free area of the picture.
  caption: { position: 'absolute', start: 16, end: 16, bottom: '20%', textAlign: 'center' },
});
