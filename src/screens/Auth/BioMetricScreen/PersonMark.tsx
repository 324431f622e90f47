/*
 * Draws the person at the top of the lock screen. The translated name serves both as the text and
 * as the source of the initials, which stand in when there is no thumbnail.
 */
import { StyleSheet, View } from 'react-native';
import type { SessionEmployee } from '@/data/session/SessionEmployee';
import { UserAvatar } from '@/design-system/images/UserAvatar';
import { useBaseThemedStyles } from '@/design-system/styles/useBaseThemedStyles';
import { Typography } from '@/design-system/Typography/Typography';

/**
 * Half of this, 42, is the corner radius that makes the square a circle.
 */
const SIZE = 84;

/**
 * "anna  maria lee" gives "AM". The filter drops the empty parts left by double or leading spaces,
 * which would otherwise use up one of the two places. A missing name gives empty text.
 */
const getInitials = (name = '') =>
  name
    .split(' ')
    .filter(Boolean)
    .slice(0, 2)
    .map(([letter = '']) => letter.toUpperCase())
    .join('');

/** The signed-in employee: photograph or initials, above the name. */
export function PersonMark({ employee }: { employee?: SessionEmployee }) {
  const { themedStyles } = useBaseThemedStyles('PersonMark', ({ colors }) =>
    StyleSheet.create({
      block: { alignItems: 'center', gap: 16 },
      circle: {
        width: SIZE,
        height: SIZE,
        borderRadius: SIZE / 2,
        alignItems: 'center',
        justifyContent: 'center',
        overflow: 'hidden',
        backgroundColor: colors.sys.bg.tertiary,
      },
      photo: { width: SIZE, height: SIZE },
    }),
  );
  const name = employee?.full_name_i18n;
  return (
    <View style={themedStyles.block}>
      <View style={themedStyles.circle}>
        {employee?.avatar_thumb ? (
          <UserAvatar url={employee.avatar_thumb} style={themedStyles.photo} />
        ) : (
          <Typography variant="headlineSmall" appearance="tertiary">
            {getInitials(name)}
          </Typography>
        )}
      </View>
      <Typography variant="titleLarge" align="center">
        {name}
      </Typography>
    </View>
  );
}
