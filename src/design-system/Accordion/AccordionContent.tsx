/*
 * Shows the body of an accordion item and animates it open and closed. The outer view clips and
 * moves between a height of 0 and the measured height, while the inner view holds the content at
 * its full size and reports that size through onLayout. Whether the item is open and which size
 * applies come from the accordion's contexts. Closed content stays mounted but is hidden from
 * assistive technology.
 */
import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View, type ViewProps } from 'react-native';
import { focus } from '@/platform/focus';
import { motion } from '@/platform/motion';
import { layoutSharedStyles } from '../styles/layoutSharedStyles';
import { Typography } from '../Typography/Typography';
import { useAccordionContext, useAccordionItemContext } from './AccordionContext';
import { ACCORDION_TEXT_VARIANTS } from './accordionOptions';
import { useAccordionThemedStyles } from './useAccordionThemedStyles';

type Props = ViewProps & { text?: string };

const DURATION = 300;
const TRANSITION = motion.getTransition(['height', 'opacity'], DURATION, 'ease-in-out');

const styles = StyleSheet.create({
  // Positioned absolutely, so that the content keeps its full height while the view around it opens
  // and closes.
  measured: { position: 'absolute', start: 0, end: 0, bottom: 0 },
});

export function AccordionContent({ text, children, style, onLayout, ...others }: Props) {
  const { themedStyles } = useAccordionThemedStyles();
  const { size } = useAccordionContext();
  const { isOpen } = useAccordionItemContext();
  // Undefined until the first layout. An open section then takes its natural height, which is what
  // gets measured.
  const [height, setHeight] = useState<number>();
  const variants = ACCORDION_TEXT_VARIANTS[size] ?? ACCORDION_TEXT_VARIANTS.m;

  const measure = (event: LayoutChangeEvent) => {
    // The caller's handler is taken out of the other props and called here, because the inner
    // view's onLayout is needed for measuring.
    onLayout?.(event);
    // Runs again whenever the content changes its size, so an open section follows it.
    setHeight(Math.round(event.nativeEvent.layout.height));
  };

  return (
    <motion.View
      aria-hidden={!isOpen}
      importantForAccessibility={isOpen ? 'auto' : 'no-hide-descendants'}
      style={[
        TRANSITION,
        layoutSharedStyles.overflowHidden,
        isOpen ? { opacity: 1, height } : { opacity: 0, height: 0 },
      ]}
    >
      <View
        {...others}
        onLayout={measure}
        style={[
          // A section that is open on mount isn't positioned absolutely until it is measured, so it
          // has its full height at once.
          (height !== undefined || !isOpen) && styles.measured,
          themedStyles[`${size}Content`],
          themedStyles.content,
          focus.getFoldedStyle(!isOpen, DURATION),
          style,
        ]}
      >
        {text ? (
          <Typography variant={variants.content} style={themedStyles.contentText}>
            {text}
          </Typography>
        ) : null}
        {children}
      </View>
    </motion.View>
  );
}
