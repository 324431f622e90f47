/*
 * Lays out kinds of request as tiles that wrap into rows, each with a picture and a label of at
 * most two lines. Which tiles are checked comes with the items; a press only reports the kind, and
 * the parent must pass changed items for the look to change.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import type { RequestKindItem } from '@/data/requests/RequestKindItem';
import { drawings } from '@/design-system/images/drawings';
import { Picture } from '@/design-system/images/Picture';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

/**
 * Generic so that `onPress` gives back the caller's own type, with any fields it has beyond
 * `RequestKindItem`.
 */
type Props<Kind extends RequestKindItem> = {
  kinds: readonly Kind[];
  onPress: (kind: Kind) => void;
};

/** Kinds of request to choose from, three in a row. */
export function RequestKindGrid<Kind extends RequestKindItem>({ kinds, onPress }: Props<Kind>) {
  const { theme } = useAppContext();
  const { tText } = useTranslation();
  return (
    <View style={styles.grid}>
      {kinds.map((kind) => {
        // A kind without `isChecked` counts as unchecked, so `aria-pressed` gets a definite value.
        const { icon, id, isChecked = false, label } = kind;
        // The key joins label and id, so kinds that share a label but not an id stay apart. In the
        // tile's style list later entries win: a checked tile still shows the pressed background
        // while it is held.
        return (
          <View key={`${label} ${id}`} style={styles.place}>
            <Pressable
              role="button"
              aria-pressed={isChecked}
              onPress={() => onPress(kind)}
              style={({ pressed }) => [
                styles.tile,
                isChecked && { backgroundColor: theme.PRIMARY50, borderColor: theme.GRAY300 },
                pressed && styles.pressed,
              ]}
            >
              <Picture
                source={drawings[icon]}
                size={24}
                color={isChecked ? theme.PRIMARY500 : theme.GRAY500}
              />
              <Typography
                variant="labelSmall"
                align="center"
                numberOfLines={2}
                style={isChecked && { color: theme.PRIMARY500 }}
              >
                {tText(label).trim()}
              </Typography>
            </Pressable>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The negative margin cancels the outer padding of the places, so the tiles at the edge line up
 * with the parent. In a parent 300 wide, the grid is 308, a place about 102.7 and a tile about
 * 94.7: three tiles and two spaces of 8 make 300.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -4 },
  // The padding takes the place of a `gap`, with which three tiles would be wider than the row.
  place: { width: '33.33%', padding: 4 },
  tile: {
    flexGrow: 1,
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 4,
    paddingVertical: 20,
    borderWidth: 1,
    borderColor: appColors.GRAY200,
    borderRadius: 12,
    backgroundColor: appColors.GRAY50,
  },
  pressed: { backgroundColor: appColors.GRAY100 },
});
