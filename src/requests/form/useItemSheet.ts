import { useState } from 'react';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';

/**
 * The sheet in which one item of a form is entered. `begin` fills it in for an item. Another screen
 * closes the sheet as well, as on a pressed push message: whoever comes back and opens the same item
 * goes on where they were.
 */
export function useItemSheet<Item>(first: Item, begin: (item: Item) => void) {
  const navigation = useAppNavigation();
  // The item stays while the sheet slides out.
  const [item, setItem] = useState(first);
  const [isOpen, setIsOpen] = useState(false);
  const [isInterrupted, setIsInterrupted] = useState(false);
  return {
    item,
    isOpen,
    open: (next: Item) => {
      if (!isInterrupted || next !== item) begin(next);
      setItem(next);
      setIsOpen(true);
    },
    close: () => {
      setIsOpen(false);
      setIsInterrupted(!navigation.isFocused());
    },
  };
}
