/*
 * Offers the answers to a survey question as a column of `ChoiceRow`s: one of the options, several
 * of them, or one step of a fixed emoji scale. The components hold no state. A press reports the
 * whole new answer through `handleChange`, and the row appears chosen once the parent passes that
 * answer back as `value`.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { focus } from '@/platform/focus';
import { toggleValue } from '@/utils/collections';
import type { AnswerProps } from './AnswerProps';
import { ChoiceRow } from './ChoiceRow';

/**
 * `value` is what is stored as the answer, while `label` is only a translation key. Texts can
 * change without touching given answers, but a changed `value` would no longer match them.
 */
const EMOJIS = [
  { emoji: '😠', value: 'strongly_disagree', label: 'label.survey_strongly_disagree' },
  { emoji: '😞', value: 'disagree', label: 'label.survey_disagree' },
  { emoji: '😐', value: 'neutral', label: 'label.survey_neutral' },
  { emoji: '😊', value: 'agree', label: 'label.survey_agree' },
  { emoji: '😍', value: 'strongly_agree', label: 'label.survey_strongly_agree' },
] as const;

/**
 * The option is compared and reported as it was given; only the shown text goes through `tText`.
 */
export function SingleChoiceAnswers({ label, options, value, handleChange }: AnswerProps) {
  const { tText } = useTranslation();
  return (
    <View role="radiogroup" aria-label={label} {...focus.walk(1)} style={styles.rows}>
      {options.map((option) => (
        <ChoiceRow
          key={option}
          text={tText(option)}
          isChosen={option === value}
          onPress={() => handleChange(option)}
        />
      ))}
    </View>
  );
}

export function MultiChoiceAnswers({ label, options, value, handleChange }: AnswerProps) {
  // A question without an answer, or with one that isn't a list, counts as having nothing ticked.
  const ticked = Array.isArray(value) ? value : [];
  return (
    <View role="group" aria-label={label} style={styles.rows}>
      {options.map((option) => (
        <ChoiceRow
          key={option}
          text={option}
          isOneOfSeveral
          isChosen={ticked.includes(option)}
          onPress={() => handleChange(toggleValue(ticked, option))}
        />
      ))}
    </View>
  );
}

/**
 * Leaves `options` unused, since the scale is the same for each question of this kind. Pressing 😊
 * reports 'agree'.
 */
export function EmojiChoiceAnswer({ label, value, handleChange }: AnswerProps) {
  const { t } = useTranslation();
  return (
    <View role="radiogroup" aria-label={label} {...focus.walk(1)} style={styles.rows}>
      {EMOJIS.map((choice) => (
        <ChoiceRow
          key={choice.value}
          emoji={choice.emoji}
          text={t(choice.label)}
          isChosen={choice.value === value}
          onPress={() => handleChange(choice.value)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: 8 } });
