import { useDeferredValue, useState } from 'react';

/** The search text of a filter sheet. */
export function useSpendFilterSearch() {
  const [text, setText] = useState('');
  return {
    /** Deferred, so that typing stays fast while a long list of people is filtered. */
    search: useDeferredValue(text),
    control: { search: text, onSearch: setText },
  };
}
