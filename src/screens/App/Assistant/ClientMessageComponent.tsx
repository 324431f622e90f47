/*
 * Renders an entry on the person's side of the chat: a bubble with selectable text, or two buttons
 * for the language if the entry asks for one. The choice goes to the parent through a callback,
 * and only the fact that one was made is kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AssistantChatMessage, AssistantLanguage } from '@/data/assistant/AssistantChat';
import { Button } from '@/design-system/Button/Button';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

type Props = {
  entry: AssistantChatMessage;
  onChooseLanguage: (language: AssistantLanguage) => void;
};

/**
 * The keys are the values handed to `onChooseLanguage`, and the values are translation keys for
 * the buttons.
 */
const LANGUAGES = { ar: 'label.arabic_switcher', en: 'label.english' } as const;

/** A question of the person, or the buttons that choose the assistant's language. */
export function ClientMessageComponent({ entry, onChooseLanguage }: Props) {
  const { t } = useTranslation();
  // Nothing sets this back to false, so a mounted entry accepts one choice.
  const [isChosen, setIsChosen] = useState(false);
  if (!entry.showSelectLanguageOption) {
    return (
      <View style={styles.bubble}>
        <Typography selectable>{entry.message}</Typography>
      </View>
    );
  }
  return (
    <View style={styles.languages}>
      {(['ar', 'en'] as const).map((language) => (
        <Button
          key={language}
          variant="secondary"
          text={t(LANGUAGES[language])}
          disabled={isChosen}
          onPress={() => {
            // Disables both buttons, not just the pressed one, from the next render on.
            setIsChosen(true);
            onChooseLanguage(language);
          }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    alignSelf: 'flex-end',
    maxWidth: '70%',
    padding: 12,
    borderRadius: 16,
    borderEndEndRadius: 4,
    backgroundColor: appColors.GrayModern100,
  },
  languages: { alignSelf: 'flex-end', flexDirection: 'row', gap: 8 },
});
