/*
 * Renders a two-part switch between the punch-in and punch-out places, with a count beside each
 * label. It holds no state: the parent supplies the selected tab and the counts, and a press only
 * reports the tab through setValue. The highlight therefore moves once the parent passes the new
 * value back.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { PunchWindow } from '@/data/punch/PunchRestriction';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

/**
 * The union of the values of PunchWindow, not of its key names, so value can be compared directly
 * with the tab entries below.
 */
type Tab = (typeof PunchWindow)[keyof typeof PunchWindow];
/**
 * The Record type demands a count for every tab, so a place list that is empty has to be passed as
 * 0, which is then shown as such.
 */
type Props = { value: Tab; setValue: (tab: Tab) => void; counts: Record<Tab, number> };

/**
 * The order here is the order on screen. The const assertion keeps each label as its literal key
 * and not as a general string, so that t can check it.
 */
const TABS = [
  { tab: PunchWindow.IN_PUNCH, label: 'label.punch_in' },
  { tab: PunchWindow.OUT_PUNCH, label: 'label.punch_out' },
] as const;

/** Tabs for the places to punch in at and those to punch out at. */
export function AllowedLocationTabs({ value, setValue, counts }: Props) {
  const { t } = useTranslation();
  return (
    <View role="tablist" style={styles.box}>
      {TABS.map(({ tab, label }) => {
        // Drives the background, the text colour and aria-selected together, so what is seen and
        // what a screen reader announces agree.
        const isSelected = tab === value;
        return (
          <Pressable
            key={tab}
            role="tab"
            aria-selected={isSelected}
            onPress={() => setValue(tab)}
            style={({ pressed }) => [
              styles.tab,
              isSelected && styles.selected,
              pressed && styles.pressed,
            ]}
          >
            <Typography
              variant="titleSmall"
              appearance={null}
              style={{ color: isSelected ? appColors.BLACK : appColors.TERTIARY }}
            >
              {t(label)}
            </Typography>
            <View style={styles.count}>
              <Typography variant="labelSmall" appearance={null} style={styles.number}>
                {counts[tab]}
              </Typography>
            </View>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * Both tabs have flex 1 and share the width equally, whatever the length of their labels. The
 * count is a circle of 24 with radius 12; as 24 is only its minimum width, a long number stretches
 * it.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    padding: 4,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: appColors.TERTIARY_BORDER,
  },
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 6,
    borderRadius: 6,
  },
  selected: { backgroundColor: appColors.LIGHT_GREY },
  pressed: { opacity: 0.7 },
  count: {
    minWidth: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: appColors.BLACK,
  },
  number: { color: appColors.WHITE },
});
