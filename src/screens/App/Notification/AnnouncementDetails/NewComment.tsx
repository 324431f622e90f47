import { StyleSheet, View } from 'react-native';
import { toastFailure } from '@/components/messages/toastFailure';
import { useDraft } from '@/core/session/useDraft';
import type { AnnouncementComment } from '@/data/announcements/AnnouncementRecipient';
import { useAnnouncementCommentMutation } from '@/data/announcements/announcementMutations';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Input } from '@/design-system/Input/Input';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';

type Props = {
  announcementId: number;
  announcementRecipientId: number;
  onWritten: (comment: AnnouncementComment) => void;
};

export function NewComment({ announcementId, announcementRecipientId, onWritten }: Props) {
  const { t } = useTranslation();
  const user = useCurrentUser();
  const [text, setText] = useDraft(`comment on announcement ${announcementId}`, '');
  const { mutate, isBusy } = useAnnouncementCommentMutation(
    { announcementId, announcementRecipientId },
    {
      onSuccess: ({ data }) => {
        setText(undefined);
        if (data?.comment) onWritten(data.comment);
      },
      onError: toastFailure,
    },
  );
  const content = text.trim();
  const send = () => {
    if (content) void mutate(content);
  };

  return (
    <View style={styles.row}>
      <Avatar size="s" source={user?.avatar_thumb} name={user?.full_name_i18n} />
      <Input
        value={text}
        placeholder={t('label.add_new_comment')}
        accessibilityLabel={t('label.add_new_comment')}
        disabled={isBusy}
        autoCapitalize="sentences"
        returnKeyType="send"
        submitBehavior="submit"
        onChangeText={setText}
        onSubmitEditing={send}
        style={layoutSharedStyles.flex}
      />
      <Button
        variant="secondary"
        iconLeading={IconEnum.PaperPlane}
        flipIconLeadingForRTL
        accessibilityLabel={t('send')}
        loading={isBusy}
        disabled={!content || isBusy}
        onPress={send}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
