import { hooks } from '../testHooks/hooks.web';
import type { Share } from './contract';

/**
 * A browser's error messages are in English and meant for developers, so callers get an error
 * without a message and show their own text.
 */
const withoutReason = (cause: unknown) => new Error('', { cause });

export const share: Share = {
  share: async (content) => {
    if (hooks) {
      hooks.record.shared.push(content);
      return 'shared';
    }
    if (!navigator.share) {
      await share.copy([content.text, content.url].filter(Boolean).join('\n'));
      return 'copied';
    }
    try {
      await navigator.share(content);
      return 'shared';
    } catch (error) {
      if (error instanceof Error && error.name === 'AbortError') return 'cancelled';
      throw withoutReason(error);
    }
  },
  copy: async (text) => {
    hooks?.record.copied.push(text);
    try {
      await navigator.clipboard.writeText(text);
    } catch (error) {
      throw withoutReason(error);
    }
  },
};
