import { useInsertionEffect } from 'react';
import { Image, View, type ViewStyle } from 'react-native';
import { Pressable } from '../pressable';
import type { Motion } from './contract';

const PULSE = 'pulse';
const PULSING = {
  animationName: PULSE,
  animationDuration: '1s',
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
} as ViewStyle;

const toCss = (property: string) =>
  property.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);

let isJoining = false;

/**
 * Synchronises all pulses, at most once per frame: `getAnimations` makes the browser compute the
 * styles of the whole page.
 */
function joinPulses() {
  if (isJoining) return;
  isJoining = true;
  requestAnimationFrame(alignPulses);
}

function alignPulses() {
  isJoining = false;
  const pulses = document
    .getAnimations()
    .filter((animation) => animation instanceof CSSAnimation && animation.animationName === PULSE);
  const starts = pulses.flatMap(({ startTime }) => (startTime === null ? [] : [Number(startTime)]));
  if (starts.length === 0) return;
  const first = Math.min(...starts);
  for (const pulse of pulses) if (pulse.startTime !== first) pulse.startTime = first;
}

export const motion: Motion = {
  View,
  Image,
  Pressable: Pressable as Motion['Pressable'],
  getTransition: (properties, milliseconds, curve = 'ease') =>
    ({
      transitionProperty: properties.map(toCss).join(', '),
      transitionDuration: `calc(${milliseconds}ms * var(--motion, 1))`,
      transitionTimingFunction: typeof curve === 'string' ? curve : `cubic-bezier(${curve})`,
    }) as ViewStyle,
  usePulse: (from, to) => {
    useInsertionEffect(() => {
      const sheet = document.createElement('style');
      sheet.textContent = `@media (prefers-reduced-motion: no-preference) {
        @keyframes ${PULSE} { from { background-color: ${from} } to { background-color: ${to} } }
      }`;
      document.head.append(sheet);
      return () => sheet.remove();
    }, [from, to]);
    return {
      style: [{ backgroundColor: from }, PULSING],
      start: () => {},
      join: joinPulses,
      stop: () => {},
    };
  },
};
