/*
 * Lists the permitted places in a sheet, those in range first, with a count of places and a range
 * status above them. With `showTabs` the list comes from the tab for punching in or out, otherwise
 * from `locations`. Status, banner and row order all derive from `is_in_range` of the list on
 * display, so they change together with the tab. `PunchAllowedLocations` controls the modal, while
 * `LocationList` holds the chosen tab and the state of the banner.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { AppModal } from '@/components/sheets/AppModal/AppModal';
import { PunchWindow } from '@/data/punch/PunchRestriction';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { SCREEN_HEIGHT } from '@/design-system/layout/screenSize';
import { appColors } from '@/design-system/palette/appColors';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import type { AllowedLocation } from '../data/punch/listAllowedLocations';
import { useLocationFetching } from '../data/punch/useRangeStatus';
import { AllowedLocationTabs } from './AllowedLocationTabs';
import { ModalPanel } from './ModalPanel';
import { OutOfRangeBanner } from './OutOfRangeBanner';
import { RangeBadge } from './RangeBadge';

/**
 * Serves as the minimum height of a row and in the calculation of the sheet's height. Sharing it
 * keeps the two in step.
 */
const ROW_HEIGHT = 52;
/** The height of title, tabs and banner together. */
const HEAD_HEIGHT = 260;

/**
 * The sheet is as high as its longest list needs, so that its buttons keep their place when another
 * tab is chosen.
 */
const getHeight = (...lists: AllowedLocation[][]) => {
  // Empty lists count as 0 rows, and the lower limit below then sets the height.
  const rows = Math.max(...lists.map(({ length }) => length));
  const needed = HEAD_HEIGHT + rows * ROW_HEIGHT;
  // Keeps the sheet between 50% and 85% of the screen. On a screen 800 high the limits are 400 and
  // 680: 2 rows need 364 and get 400, 5 rows need 520 and get it, 10 rows need 780 and get 680, so
  // the list has to scroll.
  return Math.min(Math.max(needed, SCREEN_HEIGHT * 0.5), SCREEN_HEIGHT * 0.85);
};

/**
 * The union of the values in `PunchWindow`, so a new entry there is accepted as a tab here as
 * well.
 */
type Tab = (typeof PunchWindow)[keyof typeof PunchWindow];

type ListProps = {
  onClose: () => void;
  /**
   * Used only without tabs. The two lists below are used only with them.
   */
  locations?: AllowedLocation[];
  punchInLocations?: AllowedLocation[];
  punchOutLocations?: AllowedLocation[];
  initialTab: Tab;
  /** Shown when there are different places for punching in and out. */
  showTabs?: boolean;
};

/** The sheet with the permitted places. */
export function PunchAllowedLocations({ visible, ...list }: ListProps & { visible: boolean }) {
  return (
    <AppModal isVisible={visible} onClose={list.onClose}>
      {/* The key selects the tab again when the time window changes from punching in to punching
          out. */}
      <LocationList key={list.initialTab} {...list} />
    </AppModal>
  );
}

/**
 * A component of its own, so that a changed key can discard its state and start again. Missing
 * lists count as empty.
 */
function LocationList({
  onClose,
  locations = [],
  punchInLocations = [],
  punchOutLocations = [],
  initialTab,
  showTabs = false,
}: ListProps) {
  const { t } = useTranslation();
  const isFetching = useLocationFetching();
  // `initialTab` is read on mount only. Later the employee's choice counts, until the key changes.
  const [tab, setTab] = useState(initialTab);
  // Once closed, the banner stays closed when the tab changes, and it comes back only when this
  // component is mounted again.
  const [isBannerShown, setIsBannerShown] = useState(true);
  const ofTab = tab === PunchWindow.IN_PUNCH ? punchInLocations : punchOutLocations;
  const list = showTabs ? ofTab : locations;
  const inRange = list.filter(({ is_in_range }) => is_in_range);
  // Filtering twice keeps the original order within each group and leaves the array from the props
  // untouched. Places 1, 2, 3 with only 3 in range become 3, 1, 2.
  const rows = [...inRange, ...list.filter(({ is_in_range }) => !is_in_range)];

  // Fetching is checked first: until the position is known, an empty `inRange` doesn't mean that
  // the device is out of range. The banner waits for the same reason.
  const getRange = () => {
    if (isFetching) return { text: t('status.finding_your_location'), color: appColors.TERTIARY };
    return inRange.length > 0
      ? { text: t('label.in_range_count', { count: inRange.length }), color: appColors.Success700 }
      : { text: t('status.out_of_range'), color: appColors.Warning700 };
  };
  const range = getRange();
  // Measures both tab lists and not just the visible one, otherwise the sheet would jump when the
  // tab changes.
  const height = showTabs ? getHeight(punchInLocations, punchOutLocations) : getHeight(locations);
  return (
    <ModalPanel style={{ height }}>
      <View style={styles.header}>
        <View style={layoutSharedStyles.flex}>
          <Typography variant="titleMedium">{t('label.allowed_locations')}</Typography>
          <View style={styles.counts}>
            <Typography appearance="secondary">
              {t('label.locations_count', { count: list.length })}
            </Typography>
            <Typography appearance={null} style={{ color: range.color }}>
              {range.text}
            </Typography>
          </View>
        </View>
        <Button
          variant="tertiary"
          size="s"
          iconLeading={IconEnum.Xmark}
          accessibilityLabel={t('label.close')}
          onPress={onClose}
        />
      </View>
      {showTabs ? (
        <AllowedLocationTabs
          value={tab}
          setValue={setTab}
          counts={{ in_punch: punchInLocations.length, out_punch: punchOutLocations.length }}
        />
      ) : null}
      {!isFetching && list.length > 0 && inRange.length === 0 && isBannerShown ? (
        <OutOfRangeBanner onClose={() => setIsBannerShown(false)} />
      ) : null}
      <FlatList
        data={rows}
        keyExtractor={({ id }, index) => (id ? String(id) : `location-${index}`)}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={layoutSharedStyles.pb24}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <Typography numberOfLines={1} style={layoutSharedStyles.flex}>
              {item.address_i18n || item.address_en || '--'}
            </Typography>
            {item.is_in_range ? <RangeBadge status="inRange" /> : null}
          </View>
        )}
      />
    </ModalPanel>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  counts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: ROW_HEIGHT,
    borderBottomWidth: 1,
    borderColor: appColors.GRAY200,
  },
});
