/*
 * Shows the scores from 0 to 10 as cards that wrap over several rows, and reports the pressed one
 * as a number.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/design-system/Card/Card';
import { Typography } from '@/design-system/Typography/Typography';
import { focus } from '@/platform/focus';
import type { AnswerProps } from './AnswerProps';

const NPS_SCORE = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

/** A scale from 0 (not likely at all) to 10 (very likely). */
export const NpsAnswers = ({ label, value, handleChange }: AnswerProps) => (
  <View role="radiogroup" aria-label={label} {...focus.walk(6)} style={styles.scores}>
    {NPS_SCORE.map((score) => {
      // Compared as texts, so that both 7 and '7' mark the card 7. A missing answer becomes
      // 'undefined', which equals no score, so 0 isn't marked before it is chosen.
      const isChosen = String(score) === String(value);
      const choose = () => handleChange(score);
      return (
        <Card
          key={score}
          interactive
          selected={isChosen}
          role="radio"
          accessibilityRole="radio"
          aria-checked={isChosen}
          accessibilityLabel={String(score)}
          {...focus.pressOnSpace}
          onPress={choose}
          style={styles.score}
          contentWrapperStyle={styles.number}
        >
          <Typography variant="titleSmall">{score}</Typography>
        </Card>
      );
    })}
  </View>
);

/**
 * Six cards take 6 × 48 + 5 × 8 = 328 points and seven take 384, so a width between these holds
 * six in a row, the number given to `focus.walk`.
 */
const styles = StyleSheet.create({
  scores: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  score: { width: 48 },
  number: { height: 46, padding: 0, alignItems: 'center', justifyContent: 'center' },
});
