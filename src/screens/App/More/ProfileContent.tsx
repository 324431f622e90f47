/*
 * Shows the head of the menu: avatar, name, optional subtitle and note, and a button to the full
 * profile. The texts arrive ready in `profile`, and the parent decides what the button does.
 */
import { StyleSheet, View } from 'react-native';
import type { ProfileHeaderData } from '@/data/profile/buildProfileData';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { Button } from '@/design-system/Button/Button';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

type Props = { profile: ProfileHeaderData; onPressFullProfile: () => void };

export function ProfileContent({ profile, onPressFullProfile }: Props) {
  const { t } = useTranslation();
  const { name, subtitle, avatarUrl, note } = profile;
  // The key mounts a new Avatar when the URL changes, so state kept for the previous picture isn't
  // carried over.
  return (
    <View style={styles.card}>
      <Avatar key={avatarUrl} size="xxl" source={avatarUrl} name={name} />
      <View style={styles.texts}>
        <Typography variant="titleMedium" align="center">
          {name}
        </Typography>
        {subtitle ? (
          <Typography variant="bodySmall" appearance="secondary" align="center" numberOfLines={2}>
            {subtitle}
          </Typography>
        ) : null}
        {note && (
          <Typography variant="bodySmall" appearance="tertiary" align="center">
            {note}
          </Typography>
        )}
      </View>
      <Button
        variant="secondary"
        text={t('action.view_full_profile_mobile')}
        onPress={onPressFullProfile}
      />
    </View>
  );
}

/**
 * `card` centres its children, which would make the text block only as wide as its content.
 * Stretching it lets long names and subtitles use the full width before they wrap.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 12 },
  texts: { alignSelf: 'stretch', gap: 2 },
});
