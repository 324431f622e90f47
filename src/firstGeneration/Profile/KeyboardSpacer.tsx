import { keyboard } from '@/platform/keyboard';

/**
 * Ends scrolling content, so that its last input can leave the keyboard. An element, not a
 * style: a browser then needs no animation library for it.
 */
export const KeyboardSpacer = () => <keyboard.Spacer />;
