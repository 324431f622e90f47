/*
 * Draws the closed state of a multiple choice: a label above a box that holds the chosen entries
 * as tags, or a placeholder, and an arrow at the end. It keeps no state and changes no list
 * itself. A press on the box or the arrow calls `onPress`, while the icon of a tag calls
 * `onClickItem` with that tag's entry.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconCreator } from '@/design-system/images/IconCreator';
import { Picture } from '@/design-system/images/Picture';
import { UXTapZone } from '@/design-system/layout/layoutConstants';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Typography } from '@/design-system/Typography/Typography';
import { normalize } from '@/design-system/text/normalize';
import { Pressable } from '@/platform/pressable';
import { Strip } from '../../lists/Strip/Strip';
import { FieldLabel } from '../FieldLabel/FieldLabel';
import type { Choice } from './selection';
import { Tag } from './Tag';

type Props = {
  label?: string;
  isRequired?: boolean;
  /**
   * May include entries marked with `_destroy`. Tags are keyed by `value`, so two shown entries
   * must not share one.
   */
  selectedTags: readonly Choice[];
  iconLeft?: string;
  IconRight: string;
  placeholder?: string;
  /**
   * Changes the border colour only; the message is up to the caller.
   */
  error?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  onClickItem: (entry: Choice) => void;
  onPress: () => void;
};

export function MultiSelectPlaceHolder({
  label,
  isRequired,
  selectedTags,
  iconLeft,
  IconRight,
  placeholder,
  error = false,
  containerStyle,
  onClickItem,
  onPress,
}: Props) {
  const { theme } = useAppContext();
  // Removed entries stay in the list for the request, so they are left out here, from the tags as
  // well as from the spoken text.
  const shown = selectedTags.filter((entry) => !entry._destroy);
  // Read out as part of the arrow's label: "Devices" with Laptop and Phone chosen gives "Devices,
  // Laptop, Phone". With nothing chosen the placeholder takes the place of the names, and a
  // missing label is dropped along with its comma.
  const chosen = shown.map((entry) => entry.label).join(', ');
  return (
    <View style={containerStyle}>
      <FieldLabel label={label} isRequired={isRequired} />
      {/* The box takes presses; for keyboards and screen readers the arrow does, beside the tags. */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={onPress}
        style={[styles.box, error && styles.error]}
      >
        {iconLeft ? <Picture source={iconLeft} size={20} /> : null}
        {selectedTags.length > 0 ? (
          <Strip style={styles.content} contentContainerStyle={styles.tags}>
            {shown.map((entry) => (
              <Tag
                key={entry.value}
                label={entry.label}
                onClickIconEnd={() => onClickItem(entry)}
              />
            ))}
          </Strip>
        ) : (
          <Typography appearance="tertiary" numberOfLines={1} style={styles.content}>
            {placeholder}
          </Typography>
        )}
        <Pressable
          role="button"
          aria-label={[label, chosen || placeholder].filter(Boolean).join(', ')}
          hitSlop={UXTapZone}
          onPress={onPress}
        >
          <IconCreator Icon={IconRight} size={18} color={theme.PRIMARY500} />
        </Pressable>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: normalize(45),
    maxHeight: normalize(50),
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: appColors.GRAY,
    backgroundColor: appColors.WHITE,
  },
  error: { borderColor: appColors.Error500 },
  content: { flex: 1 },
  tags: { alignItems: 'center', gap: 8 },
});
