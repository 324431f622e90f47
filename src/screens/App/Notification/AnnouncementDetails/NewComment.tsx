import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AnnouncementComment } from '@/data/announcements/AnnouncementRecipient';
import { useAnnouncementCommentMutation } from '@/data/announcements/announcementMutations';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Input } from '@/design-system/Input/Input';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { showFailure } from '../showFailure';

type Props = {
  announcementId: number;
  announcementRecipientId: number;
  onWritten: (comment: AnnouncementComment) => void;
};

export function NewComment({ announcementId, announcementRecipientId, onWritten }: Props) {
  const { t } = useTranslation();
  const user = useCurrentUser();
  const [text, setText] = useState('');
  const { mutate, isPending } = useAnnouncementCommentMutation();
  const content = text.trim();

  function send() {
    if (!content || isPending) return;
    mutate(
      {
        content,
        commentable_type: 'Announcement',
        commentable_id: announcementId,
        announcementRecipientId,
      },
      {
        onSuccess: ({ data }) => {
          setText('');
          if (data?.comment) onWritten(data.comment);
        },
        onError: (failure) => showFailure(failure, t),
      },
    );
  }

  return (
    <View style={styles.row}>
      <Avatar size="s" source={user?.avatar_thumb} name={user?.full_name_i18n} />
      <Input
        value={text}
        placeholder={t('label.add_new_comment')}
        accessibilityLabel={t('label.add_new_comment')}
        disabled={isPending}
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
        loading={isPending}
        disabled={!content || isPending}
        onPress={send}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
