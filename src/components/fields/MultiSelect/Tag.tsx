/*
 * Shows one chosen entry as a small bordered label with an icon that removes it. A press goes
 * through `deleteOnce` to `onClickIconEnd`; the tag doesn't hide itself, but disappears when its
 * parent stops rendering it.
 */
import { StyleSheet, View } from 'react-native';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { UXTapZone } from '@/design-system/layout/layoutConstants';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';
import { deleteOnce } from '../deleteOnce';

/**
 * The icon is shown by default, even without `onClickIconEnd`; a tag that is only to be read needs
 * `showRemoveIcon={false}`.
 */
type Props = { label: string; showRemoveIcon?: boolean; onClickIconEnd?: () => void };

/**
 * The button's spoken name includes the label, as several tags would otherwise have buttons that
 * sound the same.
 */
export function Tag({ label, showRemoveIcon = true, onClickIconEnd }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.tag}>
      <Typography variant="labelMedium">{label}</Typography>
      {showRemoveIcon ? (
        <Pressable
          role="button"
          aria-label={`${t('delete')} ${label}`}
          hitSlop={UXTapZone}
          onPress={() => deleteOnce(onClickIconEnd)}
        >
          <Picture source={images.xClose} size={14} />
        </Pressable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: appColors.GRAY,
  },
});
