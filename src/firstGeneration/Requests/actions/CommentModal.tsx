import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '@/components/fields/CustomButton/CustomButton';
import { CustomTextInput } from '@/components/fields/CustomTextInput/CustomTextInput';
import { FieldMessage } from '@/components/fields/FieldMessage/FieldMessage';
import { globalStyles } from '@/design-system/layout/globalStyles';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { useReasonDraft } from '../../widgets/ReasonSheet/reasonDrafts';
import { BarTextButton } from './BarTextButton';
import { CardSheet } from './CardSheet';

type Props = {
  requestId?: number | string;
  showCommentModal: boolean;
  setShowCommentModal: (isShown: boolean) => void;
  /** Sends the comment. The sheet stays open until the service has accepted it. */
  onConfirm: (values: { comment: string }) => void;
  isLoading: boolean;
};

/** Asks for the reason why an approved request should be cancelled. */
export function CommentModal(props: Props) {
  const { requestId, showCommentModal, setShowCommentModal, onConfirm, isLoading } = props;
  const { t } = useTranslation();
  const text = TextStyles(useAppContext().theme);
  const [comment, setComment] = useReasonDraft('cancellation', requestId, '');
  const [isChecked, setIsChecked] = useState(false);
  const isMissing = isChecked && comment.trim() === '';
  const close = () => setShowCommentModal(false);
  return (
    <CardSheet isVisible={showCommentModal} onClose={close}>
      <CustomText role="heading" text={t('comment')} style={text.textSemiBold16Blackish} />
      <View style={globalStyles.borderView} />
      <View>
        <CustomTextInput
          value={comment}
          editable={!isLoading}
          hasError={isMissing}
          placeHolder={t('add_a_comment')}
          aria-label={t('comment')}
          onChangeText={setComment}
        />
        <FieldMessage error={isMissing ? t('field_is_equired') : undefined} />
      </View>
      <View style={styles.buttons}>
        <CustomButton
          text={t('confirm')}
          isLoading={isLoading}
          onPress={() => {
            setIsChecked(true);
            if (comment.trim()) onConfirm({ comment });
          }}
          style={styles.button}
        />
        <BarTextButton text={t('cancel')} onPress={close} />
      </View>
    </CardSheet>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 8 },
  button: { flex: 1 },
});
