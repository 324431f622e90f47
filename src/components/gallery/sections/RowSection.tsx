/*
 * Shows a search field, a snapping row of sample cards and a strip of request types below each
 * other, for the gallery. The search text is the only state, and neither row depends on it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { REQUEST_TYPES, splitRequestType } from '@/data/requests/REQUEST_TYPES';
import { Card } from '@/design-system/Card/Card';
import { sample } from '@/design-system/gallery/sample';
import { IconCreator } from '@/design-system/images/IconCreator';
import { Typography } from '@/design-system/Typography/Typography';
import { Carousel } from '../../Carousel/Carousel';
import { homeCarouselToInterval, homeSharedStyles } from '../../Carousel/homeSharedStyles';
import { useRequestTypeStyles } from '../../RequestType/useRequestTypeStyles';
import { SearchView } from '../../SearchView/SearchView';
import { Strip } from '../../Strip/Strip';

/**
 * Worked out once when the module loads. Types that `splitRequestType` marks as cancellations are
 * left out.
 */
const KINDS = Object.keys(REQUEST_TYPES).filter((type) => !splitRequestType(type).isCancellation);

/**
 * A component of its own, because its hook must not be called inside the `map` over `KINDS`.
 */
function Kind({ type }: { type: string }) {
  const { icon, textColor, backgroundColor } = useRequestTypeStyles(type);
  return (
    <View style={[styles.kind, { backgroundColor }]}>
      <IconCreator Icon={icon} size={18} color={textColor} />
      <Typography variant="labelMedium" appearance={null} style={{ color: textColor }}>
        {type}
      </Typography>
    </View>
  );
}

/** What scrolls sideways, and the search of first-generation lists. */
export function RowSection() {
  const [text, setText] = useState('');
  // The card numbers also serve as keys through `String`, so they have to differ from each other.
  // The interval must match the width that `homeSharedStyles.listItem` gives a card plus the gap,
  // or the row would stop between cards.
  return (
    <View style={styles.list}>
      <SearchView value={text} onChangeText={setText} onSearchClear={() => setText('')} />
      <Carousel
        data={[1, 2, 3, 4]}
        keyExtractor={String}
        snapToInterval={homeCarouselToInterval}
        renderItem={(item) => (
          <Card style={homeSharedStyles.listItem}>
            <Typography>{`${sample('Card', 'بطاقة')} ${item}`}</Typography>
          </Card>
        )}
      />
      <Strip contentContainerStyle={styles.strip}>
        {KINDS.map((type) => (
          <Kind key={type} type={type} />
        ))}
      </Strip>
    </View>
  );
}

/**
 * `kind` has no colour here, since background and text colour depend on the type.
 */
const styles = StyleSheet.create({
  list: { gap: 16 },
  strip: { gap: 8 },
  kind: { flexDirection: 'row', alignItems: 'center', gap: 6, padding: 8, borderRadius: 8 },
});
