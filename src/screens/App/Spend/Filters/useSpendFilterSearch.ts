import { useDeferredValue, useState } from 'react';

/** What a filter sheet is searched for. */
export function useSpendFilterSearch() {
  const [text, setText] = useState('');
  return {
    /** Typing goes before a long list of people. */
    search: useDeferredValue(text),
    control: { search: text, onSearch: setText },
  };
}
