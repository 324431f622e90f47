/*
 * Shows one comment with its author, time and text, and a button to like it. The comment is only
 * displayed here; the like state and its count come from a hook inside the button, so the rest of
 * the item doesn't depend on them.
 */
import { StyleSheet, View } from 'react-native';
import { useCommentLike } from '@/components/fields/AnnouncementReplies/useCommentLike';
import type { AnnouncementComment } from '@/data/announcements/AnnouncementRecipient';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useThemedBackgroundStyles } from '@/design-system/layout/useThemedBackgroundStyles';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';

export function AnnouncementCommentItem({ comment }: { comment: AnnouncementComment }) {
  const { themedStyles } = useThemedBackgroundStyles();
  // `employee` may be missing. The bubble and the like button are still shown then, with no name
  // and an avatar without name or picture.
  const { content, display_time, employee } = comment;
  return (
    <View style={styles.comment}>
      <Avatar size="s" source={employee?.avatar_thumb} name={employee?.name} />
      <View style={styles.column}>
        <View style={styles.head}>
          <Typography
            variant="titleSmall"
            appearance="secondary"
            accessibilityRole="text"
            style={layoutSharedStyles.flex}
          >
            {employee?.name}
          </Typography>
          <Typography variant="bodySmall" appearance="tertiary">
            {display_time}
          </Typography>
        </View>
        <View style={[styles.bubble, themedStyles.secondaryBG]}>
          <Typography appearance="secondary">{content}</Typography>
        </View>
        <LikeButton comment={comment} />
      </View>
    </View>
  );
}

function LikeButton({ comment }: { comment: AnnouncementComment }) {
  const { t } = useTranslation();
  // The count is shown from 1 upwards. The explicit comparison with a null branch matters, because
  // a bare 0 in a `&&` would be rendered as text outside a Text element, which React Native
  // rejects.
  const { isLiked, count, toggle } = useCommentLike(comment);
  // The label stays the same in both states, and `aria-pressed` tells screen readers whether the
  // comment is liked. The icon is small, so `hitSlop` extends the touch area by 14 on each side.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('label.like')}
      aria-pressed={isLiked}
      hitSlop={14}
      onPress={toggle}
      style={styles.like}
    >
      <Icon icon={IconEnum.ThumbsUp} size={4} appearance={isLiked ? 'accent' : 'tertiary'} />
      {count > 0 ? (
        <Typography variant="bodySmall" appearance="tertiary">
          {count}
        </Typography>
      ) : null}
    </Pressable>
  );
}

/**
 * `column` takes the width left beside the avatar, so long comments wrap. `like` is aligned to the
 * start because it would otherwise stretch across the column and react to taps far from the icon.
 */
const styles = StyleSheet.create({
  comment: { flexDirection: 'row', gap: 8 },
  column: { flex: 1, gap: 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bubble: { padding: 8, borderRadius: 8 },
  like: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
});
