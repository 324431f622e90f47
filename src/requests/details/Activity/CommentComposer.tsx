/*
 * Switches the footer between two states: buttons to share or to start a comment, and a field with
 * buttons to attach and send. The text and a kept file come from hooks keyed by the request, while
 * `isComposing` is local to this component. Plain text is sent from here by the mutation; a
 * comment with a file goes to a screen of its own, which gets the text written so far.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import Animated, { LinearTransition, ZoomIn, ZoomOut } from 'react-native-reanimated';
import { MessageInput } from '@/components/fields/MessageInput/MessageInput';
import { SafeAreaKeyboardFooter } from '@/components/frames/KeyboardFooter/SafeAreaKeyboardFooter';
import { toastFailure } from '@/components/messages/toastFailure';
import { ActionSheet } from '@/components/sheets/ActionSheet/ActionSheet';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { CommentAttachmentFile } from '@/data/requests/CommentAttachmentFile';
import { useRequestCommentMutation } from '@/data/requests/requestMutations';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsShareButton } from '../actions/RequestsV2DetailsShareButton';
import { useOpenRequest } from '../OpenRequestContext';
import { useCommentAttachmentPicker } from './useCommentAttachmentPicker';
import { nameComment, useCommentDraft, useCommentFile } from './useCommentDraft';

const { flex } = layoutSharedStyles;

/** Animates the width of the field when the button beside it appears or disappears. */
const WIDENING = LinearTransition.duration(200);

/** The footer of the request's history: a button, or the comment that is being written. */
export function CommentComposer() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { details, requestParams } = useOpenRequest();
  const [comment, setComment] = useCommentDraft(requestParams.request_id);
  const [keptFile, setKeptFile] = useCommentFile(requestParams.request_id);
  const [isComposing, setIsComposing] = useState(false);
  const { mutate, isBusy } = useRequestCommentMutation(requestParams, {
    draft: nameComment(requestParams.request_id),
    // The text is cleared only once the comment has been sent. After a failure it stays in the
    // field and can be sent again.
    onSuccess: () => {
      setComment(undefined);
      setIsComposing(false);
    },
    onError: toastFailure,
  });
  // Only an explicit false forbids comments; a missing value allows them.
  const canComment = details.can_add_comment !== false;
  const requestId = Number(requestParams.request_id);
  const requestType = details.request_type;
  // Used to decide whether there is anything to send. A draft of spaces counts as empty, and "  ok
  // " is sent as "ok".
  const text = comment.trim();
  const isFocused = useIsFocused();
  // The text belongs to a file that wasn't sent. "Add comment" leads to both.
  if (isComposing && keptFile) setIsComposing(false);

  function sendWith(attachment: CommentAttachmentFile) {
    // The comment screen needs the type to know what the comment belongs to.
    if (!requestType) return;
    const employeeId = Number(requestParams.employee_id);
    navigation.navigate('RequestsV2CommentAttachmentScreen', {
      requestId,
      employeeId,
      requestType,
      attachment,
      comment,
    });
  }

  // The picker lives in three places below: the plus button opens it and waits while `reading` has
  // entries, and the action sheet at the end gets its `sheet` props.
  const picker = useCommentAttachmentPicker(sendWith);

  /**
   * If a file was picked before the session expired, the screen for comments with files opens
   * again.
   */
  function compose() {
    // With a kept file the field can't open: the check during rendering would close it at once.
    if (!keptFile) return setIsComposing(true);
    // The kept file is cleared so that the next press opens the field instead of the same file
    // again. `keptFile` still holds this render's value, so the line below can pass it on.
    setKeptFile(undefined);
    sendWith(keptFile);
  }

  function send() {
    // The keyboard and the send button both lead here, and only the button is hidden when the text
    // is empty, so the check is needed.
    if (!text || !requestType) return;
    // Closing the keyboard may blur the field, but `onBlur` closes the composer only if the text
    // is empty. Here it isn't, so the field stays, read-only, until the mutation has finished.
    Keyboard.dismiss();
    const body = { commentable_id: requestId, commentable_type: requestType, content: text };
    void mutate({ comment: body });
  }

  // Nothing is left to show if the user can decide on the request but not comment. With neither
  // right, a wide share button stands alone; with both, only "Add comment"; with comments alone,
  // both buttons. The return must stay below the hooks, which have to run in every render.
  if (!canComment && details.can_take_action) return null;
  // The action sheet is outside both branches, so it stays mounted when the composer closes, for
  // example when an empty field loses focus while a file is being chosen.
  return (
    <SafeAreaKeyboardFooter containerStyle={styles.row}>
      {isComposing ? (
        <>
          <Button
            variant="tertiary"
            iconLeading={IconEnum.CirclePlus}
            accessibilityLabel={t('attachment_type')}
            loading={picker.reading.length > 0}
            disabled={isBusy || picker.reading.length > 0}
            onPress={picker.open}
          />
          <Animated.View layout={WIDENING} style={flex}>
            <MessageInput
              autoFocus
              allowClear={false}
              value={comment}
              readOnly={isBusy}
              placeholder={t('add_a_comment')}
              accessibilityLabel={t('comment')}
              autoCapitalize="sentences"
              onChangeText={setComment}
              onSend={send}
              onBlur={() => {
                // An untouched field gives way to the buttons again. A started comment stays open.
                if (!text) setIsComposing(false);
              }}
            />
          </Animated.View>
          {text ? (
            // If another screen has opened, the button disappears without an animation, which would
            // still be visible there.
            <Animated.View entering={ZoomIn} exiting={isFocused ? ZoomOut : undefined}>
              <Button
                iconLeading={IconEnum.PaperPlane}
                flipIconLeadingForRTL
                accessibilityLabel={t('send')}
                loading={isBusy}
                disabled={isBusy}
                onPress={send}
              />
            </Animated.View>
          ) : null}
        </>
      ) : (
        <>
          {details.can_take_action ? null : (
            <RequestsV2DetailsShareButton withText={!canComment} style={!canComment && flex} />
          )}
          {canComment ? (
            <Button
              variant="secondary"
              text={t('label.add_new_comment')}
              onPress={compose}
              style={flex}
            />
          ) : null}
        </>
      )}
      <ActionSheet {...picker.sheet} />
    </SafeAreaKeyboardFooter>
  );
}

/**
 * Aligned at the bottom, so the buttons stay beside the last line if the field grows.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 12 },
});
