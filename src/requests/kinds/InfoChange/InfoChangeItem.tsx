/*
 * Draws one change of a profile as a box: the name of the field, then the old value, an arrow and
 * the new value. Both values pass through `draw`, which shows a photo or a text, and texts get
 * their wording from `write`.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useThemedBackgroundStyles } from '@/design-system/layout/useThemedBackgroundStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { writeBareDay } from '@/utils/dateFormats';
import {
  GENDER_OPTIONS,
  MARITAL_STATUS,
  type PersonOption,
  RELIGION_OPTIONS,
} from '@/utils/personOptions';
import type { InfoChange } from './getInfoChanges';

/** The service keeps these by their English names. */
const CHOICES: Partial<Record<string, readonly PersonOption[]>> = {
  gender: GENDER_OPTIONS,
  marital_status: MARITAL_STATUS,
  religion: RELIGION_OPTIONS,
};

/** The present and the requested value of a field in the profile. */
export function InfoChangeItem({ change }: { change: InfoChange }) {
  const { key, labelKey, from, to, isPhoto } = change;
  const { t } = useTranslation();
  const { themedStyles } = useThemedBackgroundStyles();
  // An option's label wins for the keys in `CHOICES`. Any other value, also one that matches no
  // option, goes through `writeBareDay`, and '--' appears if nothing comes back, so that an empty
  // side of the arrow stays visible.
  const write = (value: string) =>
    CHOICES[key]?.find(({ id }) => id === value)?.label ?? (writeBareDay(value) || '--');
  // For a photo the value is the address of the image; when it is empty, as before a first photo,
  // the user icon takes its place. `isNew` only makes a text stand out and has no effect on
  // photos.
  const draw = (value: string, isNew: boolean) =>
    isPhoto ? (
      <Avatar size="l" variant={value ? 'image' : 'icon'} icon={IconEnum.User} source={value} />
    ) : (
      <Typography
        variant={isNew ? 'titleSmall' : 'bodyMedium'}
        appearance={isNew ? 'primary' : 'tertiary'}
      >
        {write(value)}
      </Typography>
    );
  // The arrow is flipped for right-to-left languages, where the row runs the other way, so it
  // still points from the old value to the new one.
  return (
    <View style={[styles.box, themedStyles.secondaryBG]}>
      <Typography variant="bodySmall" appearance="tertiary">
        {t(labelKey)}
      </Typography>
      <View style={styles.values}>
        <View style={styles.value}>{draw(from, false)}</View>
        <Icon icon={IconEnum.ArrowRight} size={4} flipForRTL />
        <View style={styles.value}>{draw(to, true)}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8, padding: 12, borderRadius: 8 },
  values: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  value: { flex: 1 },
});
