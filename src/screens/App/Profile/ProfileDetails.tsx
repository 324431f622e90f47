/*
 * Lays out the head of a profile: the avatar at the side and, next to it, the name with up to two
 * secondary lines. It holds no state and renders what it is given.
 */
import { StyleSheet, View } from 'react-native';
import type { ProfileHeaderData } from '@/data/profile/buildProfileData';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { Typography } from '@/design-system/Typography/Typography';

export function ProfileDetails({ profile }: { profile: ProfileHeaderData }) {
  const { name, subtitle, avatarUrl, note } = profile;
  // Subtitle and note go through one map, which skips a missing one. Each text is also its key.
  return (
    <View style={styles.row}>
      <Avatar key={avatarUrl} size="xxl" source={avatarUrl} name={name} />
      <View style={styles.texts}>
        <Typography variant="labelLarge" numberOfLines={2}>
          {name}
        </Typography>
        {[subtitle, note].map(
          (text) =>
            text && (
              <Typography key={text} variant="bodySmall" appearance="secondary" numberOfLines={2}>
                {text}
              </Typography>
            ),
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
});
