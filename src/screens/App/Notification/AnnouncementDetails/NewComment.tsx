/*
 * Lets the signed-in employee write and send a comment in one row of avatar, input and button. The
 * hook owns the draft and the sending, and this component only trims the text and hands it back
 * through `send`. The input's own send action and the button pass the same trimmed text.
 */
import { StyleSheet, View } from 'react-native';
import {
  type NewCommentProps,
  useNewComment,
} from '@/components/fields/AnnouncementReplies/useNewComment';
import { MessageInput } from '@/components/fields/MessageInput/MessageInput';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';

export function NewComment(props: NewCommentProps) {
  const { t } = useTranslation();
  const user = useCurrentUser();
  // `isBusy` disables the input and the button together, so the draft can't be edited during a
  // send.
  const { text, setText, isBusy, send } = useNewComment(props);
  // The input keeps the untrimmed text, or a space typed between two words would vanish at once. A
  // draft of "  Hi " is sent as "Hi", and one of spaces alone gives an empty string, which
  // disables the button.
  const content = text.trim();

  return (
    <View style={styles.row}>
      <Avatar size="s" source={user?.avatar_thumb} name={user?.full_name_i18n} />
      <MessageInput
        value={text}
        placeholder={t('label.add_new_comment')}
        accessibilityLabel={t('label.add_new_comment')}
        disabled={isBusy}
        autoCapitalize="sentences"
        onChangeText={setText}
        onSend={() => send(content)}
        style={layoutSharedStyles.flex}
      />
      <Button
        variant="secondary"
        iconLeading={IconEnum.PaperPlane}
        flipIconLeadingForRTL
        accessibilityLabel={t('send')}
        loading={isBusy}
        disabled={!content || isBusy}
        onPress={() => send(content)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
