/*
 * Draws the comments on one announcement as a column, or nothing when there are none, so that the
 * parent gets no empty block. Each comment is a row of its own that calls `useCommentLike`,
 * because a hook can't be called inside the `map` of the list. What that hook returns feeds two
 * places in the row: the count beside the name, and the state of the like button.
 */
import { StyleSheet, View } from 'react-native';
import { useCommentLike } from '@/components/fields/AnnouncementReplies/useCommentLike';
import type { AnnouncementComment } from '@/data/announcements/AnnouncementRecipient';
import { chatText } from '@/design-system/images/glyphs/documents';
import { thumbsUp } from '@/design-system/images/glyphs/things';
import { IconCreator } from '@/design-system/images/IconCreator';
import { UserAvatar } from '@/design-system/images/UserAvatar';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';

/** The comments on an announcement. */
export const AnnouncementDetailsComments = ({ comments }: { comments: AnnouncementComment[] }) =>
  comments.length > 0 ? (
    <View style={styles.comments}>
      {comments.map((comment) => (
        <Comment key={comment.id} comment={comment} />
      ))}
    </View>
  ) : null;

/**
 * `employee` may be missing. The picture and the name are then passed on as undefined, and the
 * rest of the row is drawn as usual.
 */
function Comment({ comment }: { comment: AnnouncementComment }) {
  const { t } = useTranslation();
  const text = TextStyles(useAppContext().theme);
  // The count and the pressed state are read from here and not from `comment`, so the badge and
  // the button rest on the same source.
  const { isLiked, count, toggle } = useCommentLike(comment, true);
  const { content, display_time, employee } = comment;
  // The badge appears from the first like: a count of 0 leaves it out, a count of 1 shows it. The
  // like icon is only 18 wide, so `hitSlop` adds 12 on each side, which makes 42 to press.
  return (
    <View style={styles.comment}>
      <View style={styles.header}>
        <UserAvatar url={employee?.avatar_thumb} style={styles.avatar} />
        <CustomText text={employee?.name} style={[text.textRegular14GrayModern800, styles.name]} />
        {count > 0 ? (
          <View style={styles.likes}>
            <IconCreator Icon={thumbsUp} size={16} color={appColors.GrayModern600} />
            <CustomText text={count} style={text.textRegular12GrayModern600} />
          </View>
        ) : null}
        <CustomText text={display_time} style={[text.textRegular12Gray500, styles.time]} />
      </View>
      <View style={styles.content}>
        <IconCreator Icon={chatText} size={18} color={appColors.GrayModern600} />
        <CustomText text={content} style={[text.textRegular14GrayModern600, styles.text]} />
        <Pressable
          role="button"
          aria-label={t('label.like')}
          aria-pressed={isLiked}
          hitSlop={12}
          onPress={toggle}
        >
          <IconCreator
            Icon={thumbsUp}
            size={18}
            color={isLiked ? appColors.PRIMARY600 : appColors.GRAY400}
          />
        </Pressable>
      </View>
    </View>
  );
}

/**
 * In the header, `flexShrink` lets a long name give way to the badge and the time. The automatic
 * start margin of the time takes up the free space, which pushes it to the end of the row in both
 * reading directions.
 */
const styles = StyleSheet.create({
  comments: { gap: 12 },
  comment: { gap: 6 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  avatar: { width: 24, height: 24, borderRadius: 12 },
  name: { flexShrink: 1 },
  likes: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    borderRadius: 12,
    backgroundColor: appColors.GrayModern100,
  },
  time: { marginStart: 'auto' },
  content: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 8,
    padding: 12,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: appColors.borderLightest,
    backgroundColor: appColors.WHITE,
  },
  // Without `minWidth`, a long web address, which counts as one word, would not wrap.
  text: { flex: 1, minWidth: 0 },
});
