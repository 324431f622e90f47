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
import { REQUEST_TYPES, splitRequestType } from '@/data/requests/REQUEST_TYPES';
import { Card } from '@/design-system/Card/Card';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { colorsController } from '@/firstGeneration/widgets/DataRowItem/colorsController';
import { DataRowItem } from '@/firstGeneration/widgets/DataRowItem/DataRowItem';
import { SearchView } from '@/firstGeneration/widgets/SearchView/SearchView';
import { useRequestTypeStyles } from '@/requests/lists/useRequestTypeStyles';
import { sample } from '../sample';

const KINDS = Object.keys(REQUEST_TYPES).filter((type) => !splitRequestType(type).isCancellation);

const SLICES = [
  { name: 'used', value: 11, color: appColors.FILL_BLUE_LIGHT },
  { name: 'left', value: 19, color: appColors.FILL_GREEN },
];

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

/** What scrolls sideways, a search, rows, and the half ring. */
export function RowSection() {
  const [text, setText] = useState('');
  const [isOn, setIsOn] = useState(true);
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
      <View>
        {['Active', 'Pending', 'Inactive', 'Rejected'].map((status) => {
          const { titleColor, backgroundColor } = colorsController(status);
          return (
            <DataRowItem
              key={status}
              icon={drawings.calendar}
              title={sample('Status', 'الحالة')}
              value={status}
              valueColor={titleColor}
              valueBackground={backgroundColor}
            />
          );
        })}
      </View>
      <HalfRingGauge slices={SLICES} label={sample('days left', 'يومًا متبقيًا')}>
        <Typography variant="headlineMedium">19</Typography>
      </HalfRingGauge>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 16 },
  strip: { gap: 8 },
  kind: { flexDirection: 'row', alignItems: 'center', gap: 6, padding: 8, borderRadius: 8 },
});
