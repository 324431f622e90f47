import { useBaseDesignTokens } from '../theme/TokenProvider';

/** The kit's primary button for screens that draw buttons of their own. */
export function useTolmTokens() {
  const { bg, text } = useBaseDesignTokens().tokens.colors.comp.btn.primary;
  return { TOLM_PRIMARY_BUTTON_BG: bg.default, TOLM_PRIMARY_BUTTON_TEXT: text.default };
}
