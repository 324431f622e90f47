/*
 * Collects a text and one file for the open request and sends them as a single comment. Text and
 * file come from hooks that are given the request's id, and the input, the file row and send all
 * read these same two values. While the picker is reading a chosen file, sending is blocked; after
 * that the file row can appear. A successful send empties both, and a failed one leaves them for
 * another try.
 */
import { ActivityIndicator, Keyboard, StyleSheet, View } from 'react-native';
import { DeleteButton } from '@/components/fields/Attachments/DeleteButton';
import { MessageInput } from '@/components/fields/MessageInput/MessageInput';
import { toastFailure } from '@/components/messages/toastFailure';
import { ActionSheet } from '@/components/sheets/ActionSheet/ActionSheet';
import { useRequestCommentMutation } from '@/data/requests/requestMutations';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { UXTapZone } from '@/design-system/layout/layoutConstants';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { alerts } from '@/platform/alerts';
import { Pressable } from '@/platform/pressable';
import { useCommentAttachmentPicker } from '@/requests/details/Activity/useCommentAttachmentPicker';
import {
  nameComment,
  useCommentDraft,
  useCommentFile,
} from '@/requests/details/Activity/useCommentDraft';
import { useOpenRequest } from '@/requests/details/OpenRequestContext';
import { isLocaleIsAR } from '@/utils/isLocaleIsAR';

/**
 * A field for a comment with one file. Both stay in the field until the service has accepted them.
 */
export function NewComment() {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const { details, requestParams } = useOpenRequest();
  // Both hooks and the draft name below must get the same request_id, or the field and the
  // mutation would refer to different drafts.
  const [comment, setComment] = useCommentDraft(requestParams.request_id);
  const [file, setFile] = useCommentFile(requestParams.request_id);
  // picker.open belongs to the attachment button and picker.sheet to the ActionSheet at the end of
  // the row, so the two have to be rendered together.
  const picker = useCommentAttachmentPicker(setFile);
  // Only the first name being read is shown. While there is one, the earlier file's row is hidden
  // and the send button disabled, so a comment can't go out with a file that is about to be
  // replaced.
  const [readName] = picker.reading;
  const { mutate, isBusy } = useRequestCommentMutation(requestParams, {
    draft: nameComment(requestParams.request_id),
    // Clearing the text here doesn't wipe newer typing, as the input is read-only while the
    // mutation is busy.
    onSuccess: () => {
      setComment(undefined);
      setFile(undefined);
    },
    onError: toastFailure,
  });

  function send() {
    const { request_type } = details;
    // Text or a file is enough on its own. The request's type goes into the body, so without one
    // nothing is sent either.
    if (!request_type || !(comment || file)) return alerts.alert('', t('please_add_comment'));
    // This comes after the check, so a refused press doesn't close the keyboard.
    Keyboard.dismiss();
    // The promise is dropped because the outcome is handled in onSuccess and onError. Empty text
    // is sent as undefined, and Number makes an id such as '123' into 123.
    void mutate({
      comment: {
        commentable_type: request_type,
        commentable_id: Number(requestParams.request_id),
        content: comment || undefined,
        attachment: file?.data,
        attachment_file_name: file?.name,
      },
    });
  }

  // The row of a file being read and that of a chosen file never show together. Sizes count 1000
  // bytes to a KB: 2500 gives '2.5 KB', and an unknown size gives '0 KB'.
  return (
    <View style={styles.row}>
      <View style={[styles.box, { borderColor: theme.GRAY }]}>
        <View style={styles.input}>
          <MessageInput
            variant="borderless"
            allowClear={false}
            value={comment}
            readOnly={isBusy}
            placeholder={t('add_a_comment')}
            accessibilityLabel={t('add_a_comment')}
            onChangeText={setComment}
            style={styles.text}
          />
          <Pressable
            role="button"
            aria-label={t('attachment_type')}
            disabled={isBusy}
            hitSlop={UXTapZone}
            onPress={picker.open}
          >
            <Picture source={images.attachmentIc} size={20} />
          </Pressable>
        </View>
        {readName ? (
          <View aria-busy style={[styles.file, { borderColor: theme.GRAY300 }]}>
            <ActivityIndicator color={theme.PRIMARY600} />
            <CustomText text={readName} style={TextStyles(theme).textMedium12Gray700} />
          </View>
        ) : null}
        {file && !readName ? (
          <View style={[styles.file, { borderColor: theme.GRAY300 }]}>
            <Picture source={images.file06} size={20} />
            <View style={styles.texts}>
              <CustomText text={file.name} style={TextStyles(theme).textMedium12Gray700} />
              <CustomText
                text={`${(file.size ?? 0) / 1000} KB`}
                style={TextStyles(theme).textReg12Gray600}
              />
            </View>
            <DeleteButton
              name={file.name}
              size={16}
              color={theme.GRAY500}
              onPress={() => setFile(undefined)}
            />
          </View>
        ) : null}
      </View>
      <Pressable
        role="button"
        aria-label={t('send')}
        aria-busy={isBusy}
        disabled={isBusy || Boolean(readName)}
        onPress={send}
        style={({ pressed }) => [
          styles.send,
          { backgroundColor: theme.PRIMARY600 },
          (pressed || isBusy) && styles.faded,
        ]}
      >
        <Picture
          source={images.sendIc}
          size={16}
          color={theme.WHITE}
          style={isLocaleIsAR() && layoutSharedStyles.flipX}
        />
      </Pressable>
      <ActionSheet {...picker.sheet} />
    </View>
  );
}

/**
 * A file row has no top margin, as the box's gap of 8 already separates it from the input.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  box: { flex: 1, gap: 8, borderWidth: 1, borderRadius: 8 },
  input: { flexDirection: 'row', alignItems: 'center', paddingEnd: 12 },
  text: { flex: 1, minHeight: 45 },
  file: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    margin: 8,
    marginTop: 0,
    padding: 8,
    borderWidth: 1,
    borderRadius: 6,
  },
  texts: { flex: 1 },
  send: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 8,
  },
  faded: { opacity: 0.6 },
});
