/*
 * Renders a step of the template as a collapsible row that lists the labels of its fields. It
 * reads nothing but the template's step, so it can be shown without the form's answers or the
 * company's lists.
 */
import { StyleSheet, View } from 'react-native';
import type { VisibleStep } from '@/data/onboarding/OnboardingTemplate';
import { AccordionContent } from '@/design-system/Accordion/AccordionContent';
import { AccordionHeader } from '@/design-system/Accordion/AccordionHeader';
import { AccordionItem } from '@/design-system/Accordion/AccordionItem';
import { AccordionRoot } from '@/design-system/Accordion/AccordionRoot';
import { appColors } from '@/design-system/palette/appColors';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';

/**
 * The keys of the fields double as React keys, so they have to be unique within the step.
 */
export function StepOverview({ step }: { step: VisibleStep }) {
  // A step without a label gets a blank title here, whereas useOnboardingForm falls back to a
  // translated name.
  const label = step.label ?? '';
  return (
    <AccordionRoot accessibilityLabel={label} variant="outlined">
      <AccordionItem value={step.key}>
        <AccordionHeader title={label} style={styles.header} />
        <AccordionContent style={styles.fields}>
          {step.fields.map((field) => (
            <View key={field.key} style={styles.field}>
              <View style={styles.bullet} />
              <Typography appearance="secondary" style={layoutSharedStyles.flex}>
                {field.label}
              </Typography>
            </View>
          ))}
        </AccordionContent>
      </AccordionItem>
    </AccordionRoot>
  );
}

/**
 * The bullet's radius of 3 is more than half its side of 5, which makes the square a circle.
 */
const styles = StyleSheet.create({
  // Puts the arrow at the end of the row.
  header: { flexDirection: 'row-reverse' },
  fields: { gap: 8 },
  field: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  bullet: { width: 5, height: 5, borderRadius: 3, backgroundColor: appColors.GRAY500 },
});
