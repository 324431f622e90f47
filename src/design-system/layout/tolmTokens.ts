import { useBaseDesignTokens } from '../theme/TokenProvider';

/** Colours of the primary button, for screens that have their own buttons. */
export function useTolmTokens() {
  const { bg, text } = useBaseDesignTokens().tokens.colors.comp.btn.primary;
  return { TOLM_PRIMARY_BUTTON_BG: bg.default, TOLM_PRIMARY_BUTTON_TEXT: text.default };
}
