/*
 * Shows the row-like widgets of the app: a snapping carousel, a strip of days, profile rows and a
 * half ring gauge. The data is constant apart from one boolean, which drives the toggle row. The
 * three profile rows cover a value with a press handler, a toggle with body text, and a tinted row
 * without any handler.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Carousel } from '@/components/lists/Carousel/Carousel';
import {
  homeCarouselToInterval,
  homeSharedStyles,
} from '@/components/lists/Carousel/homeSharedStyles';
import { HalfRingGauge } from '@/components/lists/HalfRingGauge/HalfRingGauge';
import { ProfileItemView } from '@/components/lists/ProfileItemView/ProfileItemView';
import { Strip } from '@/components/lists/Strip/Strip';
import { Card } from '@/design-system/Card/Card';
import { drawings } from '@/design-system/images/drawings';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { sample } from '../sample';

/**
 * Twelve entries, "Day 1" to "Day 12" in English. Each text is also its React key, so the number
 * has to stay in it.
 */
const DAYS = Array.from({ length: 12 }, (_, index) => `${sample('Day', 'اليوم')} ${index + 1}`);

/**
 * The values add up to 30. The 19 in the middle of the gauge is written by hand in the markup, so
 * changing the "left" value means changing that text too.
 */
const SLICES = [
  { name: 'used', value: 11, color: appColors.FILL_BLUE_LIGHT },
  { name: 'left', value: 19, color: appColors.FILL_GREEN },
];

/** Carousel, rows and half ring. */
export function RowSection() {
  // The row doesn't switch by itself: a press stores the opposite value here, and toggleValue
  // brings it back to the row.
  const [isOn, setIsOn] = useState(true);
  return (
    <View style={styles.list}>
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
        {DAYS.map((day) => (
          <Typography key={day}>{day}</Typography>
        ))}
      </Strip>
      <View>
        <ProfileItemView
          title={sample('Language', 'اللغة')}
          value={sample('English', 'العربية')}
          Icon={drawings.calendar}
          onPress={() => {}}
        />
        <ProfileItemView
          title={sample('Face or finger', 'بصمة الوجه أو الإصبع')}
          body={sample('Asked for when the client opens', 'تُطلب عند فتح التطبيق')}
          isNewItem
          hideChevron
          toggleSwitch
          toggleValue={isOn}
          onPress={() => setIsOn(!isOn)}
        />
        <ProfileItemView title={sample('Log out', 'تسجيل الخروج')} tintColor="red" hideChevron />
      </View>
      <HalfRingGauge slices={SLICES} label={sample('days left', 'يومًا متبقيًا')}>
        <Typography variant="headlineMedium">19</Typography>
      </HalfRingGauge>
    </View>
  );
}

/**
 * The spacing of the strip is applied to its content container, so it falls between the days.
 */
const styles = StyleSheet.create({
  list: { gap: 16 },
  strip: { gap: 8 },
});
