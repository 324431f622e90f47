/*
 * Turns the position of a step into a title, a progress bar and a one-line hint, all read from the
 * same `steps` list.
 */
import { StyleSheet, View } from 'react-native';
import { ProgressBar } from '@/design-system/ProgressBar/ProgressBar';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import type { FormStep } from './useOnboardingForm';

/**
 * `index` is zero-based, so everything shown to the person adds 1 to it.
 */
type Props = { steps: readonly FormStep[]; index: number };

/** Shows the current step, the number of steps and the next step. */
export function StepHeader({ steps, index }: Props) {
  const { t } = useTranslation();
  // Undefined on the last step. The hint is then an empty text that still takes up the free width,
  // which keeps the position at the end of the line.
  const next = steps[index + 1];
  // Index 2 of 8 steps gives '3/8', which screen readers also get as the label of the bar.
  const place = `${index + 1}/${steps.length}`;
  return (
    <View style={styles.header}>
      <Typography variant="titleLarge">{steps[index]?.label}</Typography>
      <ProgressBar accessibilityLabel={place} value={index + 1} max={steps.length} />
      <View style={styles.line}>
        <Typography
          variant="bodySmall"
          appearance="secondary"
          numberOfLines={1}
          style={layoutSharedStyles.flex}
        >
          {next ? `${t('label.next_step')}: ${next.label}` : ''}
        </Typography>
        <Typography variant="labelSmall" appearance="secondary">
          {place}
        </Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 8, marginBottom: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
