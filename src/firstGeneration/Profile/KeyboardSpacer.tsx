import { keyboard } from '@/platform/keyboard';

/**
 * Space at the end of scrolling content, so that its last input can be scrolled above the keyboard.
 * An element and not a style, because a browser then needs no animation library for it.
 */
export const KeyboardSpacer = () => <keyboard.Spacer />;
