import { hooks } from '../testHooks/hooks.web';
import type { Share } from './contract';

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
      throw error;
    }
  },
  copy: async (text) => {
    hooks?.record.copied.push(text);
    await navigator.clipboard.writeText(text);
  },
};
