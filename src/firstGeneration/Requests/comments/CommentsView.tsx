/*
 * Reads the open request from its context and shows its comments under a heading with their count.
 * The list is sorted on a copy at each render, so the array in the request details keeps its
 * order. Writing is left to NewComment, which stands above the list.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import type { RequestComment } from '@/data/requests/RequestDetails';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { useOpenRequest } from '@/requests/details/OpenRequestContext';
import { CommentItem } from './CommentItem';
import { NewComment } from './NewComment';

/**
 * A comment without created_at counts as 1970 and so ends up last.
 */
const getTime = ({ created_at }: RequestComment) => dayjs(created_at ?? 0).valueOf();

/** Newest first. Comments of the same second are sorted by id. */
const sortByAge = (comments: readonly RequestComment[]) =>
  [...comments].sort((one, other) => getTime(other) - getTime(one) || other.id - one.id);

/** The comments on the open request, the newest first, and a field for a new one. */
export function CommentsView() {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const { details } = useOpenRequest();
  // A missing list counts as empty and gives '(0)'. The field for a new comment is hidden only
  // when can_add_comment is exactly false; a missing value still shows it.
  const { comments = [], can_add_comment } = details;
  const line = { borderColor: theme.BORDER };
  return (
    <View style={{ backgroundColor: theme.WHITE }}>
      <View style={styles.head}>
        <CustomText
          role="heading"
          text={`${t('comments')} (${comments.length})`}
          style={TextStyles(theme).textBold16Black}
        />
        {can_add_comment === false ? null : <NewComment />}
      </View>
      <View style={[styles.list, line]}>
        {sortByAge(comments).map((comment) => (
          <CommentItem key={comment.id} comment={comment} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { gap: 16, padding: 16 },
  list: { gap: 8, paddingBottom: 16, borderTopWidth: 1, borderBottomWidth: 1 },
});
