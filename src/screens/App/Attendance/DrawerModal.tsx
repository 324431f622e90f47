/*
 * Shows a side drawer with two destinations, the app version at its foot and a close button beside
 * the panel. The caller owns the visibility and the selected item; a press on a row closes the
 * drawer and reports the item.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppModal } from '@/components/sheets/AppModal/AppModal';
import { useOTAVersion } from '@/core/device/useOTAVersion';
import type { DrawerItem } from '@/data/attendance/attendanceQueries';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceRow } from './ChoiceRow';

type Props = {
  showDrawer: boolean;
  selectDrawerItem: DrawerItem;
  setSelectDrawerItem: (item: DrawerItem) => void;
  onClose: () => void;
};

/**
 * The item names serve as selection value, React key and translation key at once. The const
 * assertion keeps them as literal types, so that they fit DrawerItem; a new entry needs a
 * translation under the same name.
 */
const ITEMS = [
  { item: 'attendance', icon: images.clendarCheck },
  { item: 'report', icon: images.barChartSquare },
] as const;

/** Switches between the attendance calendar and the report on it. */
export function DrawerModal({ showDrawer, selectDrawerItem, setSelectDrawerItem, onClose }: Props) {
  const { t } = useTranslation();
  const { appVersion } = useOTAVersion();
  // The drawer reaches under the status bar and the home indicator, so the insets are added to the
  // padding: a top inset of 44 gives 60. The close button uses the same top sum as the panel.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <AppModal isDrawer backdropOpacity={0.8} isVisible={showDrawer} onClose={onClose}>
      <View style={styles.drawer}>
        <View style={[styles.panel, { paddingTop: top + 16, paddingBottom: bottom + 20 }]}>
          {ITEMS.map(({ item, icon }) => (
            <ChoiceRow
              key={item}
              role="button"
              aria-current={item === selectDrawerItem}
              icon={icon}
              text={t(item)}
              isChosen={item === selectDrawerItem}
              onPress={() => {
                // A press on the current item also closes the drawer and reports that item again.
                onClose();
                setSelectDrawerItem(item);
              }}
            />
          ))}
          <Typography variant="bodySmall" appearance="tertiary" align="center" style={styles.foot}>
            {appVersion}
          </Typography>
        </View>
        <Pressable
          role="button"
          aria-label={t('label.close')}
          onPress={onClose}
          style={[styles.close, { paddingTop: top + 16 }]}
        >
          <Picture source={images.xClose} size={24} color={appColors.WHITE} />
        </Pressable>
      </View>
    </AppModal>
  );
}

/**
 * The panel takes 85% of the width and leaves the rest to the close button. With box-none the
 * container itself takes no touches, only its children do, so a press below the close button isn't
 * caught here. The automatic top margin pushes the version to the bottom of the panel.
 */
const styles = StyleSheet.create({
  drawer: { flex: 1, flexDirection: 'row', pointerEvents: 'box-none' },
  panel: { width: '85%', gap: 4, paddingHorizontal: 16, backgroundColor: appColors.WHITE },
  foot: { marginTop: 'auto' },
  close: { alignSelf: 'flex-start', padding: 16 },
});
