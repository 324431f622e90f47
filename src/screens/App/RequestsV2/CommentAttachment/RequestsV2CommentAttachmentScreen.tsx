/*
 * Shows the picked file with a comment field below it and sends both as one comment on the
 * request. The text lives in local state for the field and in the request's draft, which is shared
 * with other screens through `nameComment`. Success clears that draft and returns to the activity
 * of the request; a failure keeps the person here with a toast. File and text have separate draft
 * keys, so each can be kept or dropped without the other.
 */
import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';
import { MessageInput } from '@/components/fields/MessageInput/MessageInput';
import { SafeAreaKeyboardFooter } from '@/components/frames/KeyboardFooter/SafeAreaKeyboardFooter';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { toastFailure } from '@/components/messages/toastFailure';
import { isUnsure } from '@/core/http/ApiFailure';
import { useOpenForm } from '@/core/navigation/openForms';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useFormExit } from '@/core/navigation/useFormExit';
import { clearDraft, putDraft } from '@/core/session/useDraft';
import { returnToRequestDetailsScreen } from '@/data/requests/navigateToRequestDetailsScreen';
import { useRequestCommentMutation } from '@/data/requests/requestMutations';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { keyboard } from '@/platform/keyboard';
import { nameComment, nameCommentFile } from '@/requests/details/Activity/useCommentDraft';
import { RequestCommentAttachmentPreview } from './RequestCommentAttachmentPreview';

/** Sends a file with a comment on a request. */
export default function RequestsV2CommentAttachmentScreen({
  route,
}: ScreenProps<'RequestsV2CommentAttachmentScreen'>) {
  const { requestId, requestType, attachment, comment: draft = '' } = route.params;
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const userId = useCurrentUser((user) => user?.id);
  // Without an employee in the route, the signed-in user's id is used.
  const employeeId = route.params.employeeId ?? userId ?? 0;
  // The route's text fills the field on mount; from then on `write` is the source of changes.
  const [comment, setComment] = useState(draft);
  const { mutate, isBusy } = useRequestCommentMutation(
    { request_id: requestId, employee_id: employeeId },
    {
      draft: nameComment(requestId),
      // `leave` is declared below the mutation. That works because this callback runs after the
      // render, when the constant has its value.
      onSuccess: () => {
        // Cleared before leaving, so that the comment field on the next screen doesn't offer the
        // sent text again. The time passed along differs for each sent comment, which lets that
        // screen tell a new one from the last.
        clearDraft(nameComment(requestId));
        leave(() =>
          returnToRequestDetailsScreen(navigation, {
            screen: 'RequestsV2DetailsActivityScreen',
            commentSentAt: Date.now(),
          }),
        );
      },
      onError: (failure) => {
        toastFailure(failure);
        // The service may have saved the comment although no response came. People then go back to
        // check. If it is missing, they find text and file in the field for a new comment.
        if (isUnsure(failure)) putDraft(nameCommentFile(requestId), attachment);
      },
    },
  );
  // Uses the same key as the failure path above, so the file is found in one place whichever way
  // it was kept.
  useOpenForm(true, () => ({ [nameCommentFile(requestId)]: attachment }));
  const leave = useFormExit(isBusy);

  /** Also keeps the text as the request's draft, so that it is still there after "Back". */
  function write(text: string) {
    // The text is stored as typed, with its spaces; trimming waits until `send`, so that typing a
    // space between words isn't undone.
    setComment(text);
    putDraft(nameComment(requestId), text);
  }

  // Called by the input as well as by the button. The keyboard closes first, and during sending
  // the field is read-only and the button disabled.
  function send() {
    Keyboard.dismiss();
    // The file's content goes out as `data`, while the preview reads its `uri`. A comment of
    // spaces alone becomes undefined, so the file is sent without text; " ok " is sent as "ok".
    const body = {
      commentable_id: requestId,
      commentable_type: requestType,
      attachment: attachment.data,
      attachment_file_name: attachment.name,
      content: comment.trim() || undefined,
    };
    // The result is ignored on purpose: the two callbacks above handle the outcome.
    void mutate({ comment: body });
  }

  return (
    <ScreenLayout topBarLabel={attachment.name}>
      <ScrollView
        {...keyboard.closedByDrag}
        keyboardShouldPersistTaps="handled"
        style={layoutSharedStyles.flex}
        contentContainerStyle={styles.content}
      >
        <RequestCommentAttachmentPreview attachment={attachment} />
      </ScrollView>
      <SafeAreaKeyboardFooter containerStyle={styles.footer}>
        <MessageInput
          value={comment}
          readOnly={isBusy}
          placeholder={t('add_a_comment')}
          accessibilityLabel={t('comment')}
          autoCapitalize="sentences"
          onChangeText={write}
          onSend={send}
          style={layoutSharedStyles.flex}
        />
        <Button
          iconLeading={IconEnum.PaperPlane}
          flipIconLeadingForRTL
          accessibilityLabel={t('send')}
          loading={isBusy}
          disabled={isBusy}
          onPress={send}
        />
      </SafeAreaKeyboardFooter>
    </ScreenLayout>
  );
}

/**
 * Aligning to the end keeps the send button at the bottom edge when the input grows to several
 * lines.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: layoutPadding, paddingBottom: 12 },
  footer: { flexDirection: 'row', alignItems: 'flex-end', gap: 12 },
});
