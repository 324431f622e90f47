/*
 * Holds the draft of a question and passes it to the parent when it is sent. The input and the
 * button share one `send` function, which checks the draft, closes the keyboard and clears the
 * text only after the parent has accepted it.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { MessageInput } from '@/components/fields/MessageInput/MessageInput';
import { FooterBar } from '@/components/frames/KeyboardFooter/FooterBar';
import { hasTags } from '@/data/assistant/assistantChatUtils';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { alerts } from '@/platform/alerts';

type Props = {
  isOpen: boolean;
  /** Disables the send button while an answer is loading. The keyboard's return key still sends. */
  isInputDisabled: boolean;
  /**
   * Returns whether the question was accepted. On false the draft stays in the input.
   */
  sendMessage: (question: string) => boolean;
};

/**
 * Limit for the draft in characters, including spaces at its ends.
 */
const LONGEST = 400;

/** The input for questions. Its text stays until it has been sent. */
export function FooterComponent({ isOpen, isInputDisabled, sendMessage }: Props) {
  const { t } = useTranslation();
  const [text, setText] = useState('');
  // Trimming serves this test only: '   ' can't be sent, but ' Hi ' is passed on with its spaces.
  const isReady = isOpen && text.trim() !== '';
  const send = () => {
    // Needed although the button is disabled in this case, because the input calls `send` as well.
    if (!isReady) return;
    // Comes before the keyboard is dismissed and the draft is cleared, so the person can correct
    // the text right away.
    if (hasTags(text)) return alerts.alert(t('communcation.script_not_allowed'));
    Keyboard.dismiss();
    if (sendMessage(text)) setText('');
  };
  return (
    <FooterBar>
      <View style={styles.row}>
        <MessageInput
          accessibilityLabel={t('label.message...')}
          placeholder={t('label.message...')}
          maxLength={LONGEST}
          value={text}
          onChangeText={setText}
          onSend={send}
          style={layoutSharedStyles.flex}
        />
        <Button
          iconLeading={IconEnum.PaperPlaneTop}
          flipIconLeadingForRTL
          accessibilityLabel={t('send')}
          disabled={!isReady || isInputDisabled}
          onPress={send}
        />
      </View>
      <Typography variant="labelSmall" appearance="secondary" align="center" style={styles.note}>
        {t('label.kelvi_disclaimer')}
      </Typography>
    </FooterBar>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  note: { marginTop: 8 },
});
