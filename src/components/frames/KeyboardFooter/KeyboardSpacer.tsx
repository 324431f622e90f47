import { keyboard } from '@/platform/keyboard';

/**
 * Ends scrolling content, so that its last input can leave the keyboard. An element in place of a
 * style (`useAnimatedKeyboardSpacerStyle`): a browser then needs no animation library for it.
 */
export const KeyboardSpacer = () => <keyboard.Spacer />;
