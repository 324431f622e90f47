/*
 * Renders an answer of the assistant beside its avatar, with loading dots until the text is there
 * and, where the entry allows it, two buttons to rate it. The text is converted from Markdown
 * here, and the resulting HTML also decides how wide the bubble may be. A rating is shown at once
 * from local state and reported to the parent, which sends it.
 */
import { marked } from 'marked';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MemoizedRenderHtml } from '@/components/messages/MemoizedRenderHtml/MemoizedRenderHtml';
import type { AssistantChatMessage, Feedback } from '@/data/assistant/AssistantChat';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { useTranslation } from '@/i18n/useTranslation';
import { LoadingDots } from './LoadingDots';

type Props = { entry: AssistantChatMessage; onRate: (value: Feedback) => void };

/**
 * An answer of the assistant. Its Markdown becomes HTML, which is cleaned before it is rendered.
 */
export function KelvoAiResponseComponent({ entry, onRate }: Props) {
  const { theme } = useAppContext();
  const { message, messageId, showLoader, showFeedbackOptions, feedbackValue } = entry;
  // `async: false` makes `marked` return a string instead of a promise, which the search for a
  // table below depends on.
  const html = marked.parse(message, { async: false });
  // The search for '<table' leaves out the closing bracket, so that a tag with attributes is found
  // too. The key on the thumbs starts them afresh when the message id changes: without it, the
  // rating of one message would stay on the next one shown in this place.
  return (
    <View style={styles.row}>
      <Avatar variant="icon" icon={IconEnum.WandMagicSparkles} color="blue" size="s" />
      <View style={[styles.column, html.includes('<table') && styles.wide]}>
        <View style={[styles.bubble, { backgroundColor: theme.WHITE, borderColor: theme.BORDER }]}>
          {showLoader ? (
            <LoadingDots />
          ) : (
            <MemoizedRenderHtml source={{ html }} linkColor={appColors.PRIMARY500} />
          )}
        </View>
        {showFeedbackOptions ? (
          <Thumbs key={messageId} value={feedbackValue} onRate={onRate} />
        ) : null}
      </View>
    </View>
  );
}

/**
 * `kept` only sets the initial state. A later change of the prop has no effect until the component
 * is mounted again.
 */
function Thumbs({ value: kept, onRate }: { value?: Feedback; onRate: Props['onRate'] }) {
  const { t } = useTranslation();
  // The rating stays visible even if it couldn't be sent.
  const [value, setValue] = useState(kept);
  const labels = { like: t('label.like'), dislike: t('label.dislike') };
  return (
    <View style={styles.thumbs}>
      {(['like', 'dislike'] as const).map((choice) => {
        // Before a choice both buttons look alike and can be pressed. After 'like', that button
        // becomes primary and the other one is disabled.
        const isChosen = value === choice;
        return (
          <Button
            key={choice}
            iconLeading={IconEnum.ThumbsUp}
            size="s"
            variant={isChosen ? 'primary' : 'tertiary'}
            accessibilityLabel={labels[choice]}
            accessibilityState={{ selected: isChosen, disabled: value !== undefined }}
            // The chosen button isn't disabled, because that look would hide the choice.
            disabled={value !== undefined && !isChosen}
            onPress={() => {
              // The chosen button can still be pressed, so this keeps a second press from rating
              // again.
              if (value) return;
              setValue(choice);
              onRate(choice);
            }}
            style={choice === 'dislike' && styles.turned}
          />
        );
      })}
    </View>
  );
}

/**
 * `turned` makes a thumbs-down out of the same icon by rotating it half a turn.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  column: { maxWidth: '70%', gap: 4 },
  // Tables get the full width, because words would break in narrow columns.
  wide: { flex: 1, maxWidth: '100%' },
  bubble: { borderWidth: 1, borderRadius: 16, borderStartStartRadius: 4, padding: 12 },
  // The buttons are smaller than a finger, so they need a gap.
  thumbs: { flexDirection: 'row', gap: 12 },
  turned: { transform: [{ rotate: '180deg' }] },
});
