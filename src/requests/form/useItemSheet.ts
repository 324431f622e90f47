import { useState } from 'react';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';

/**
 * State of the sheet in which an item of a form is entered. `begin` sets its start values. When
 * another screen closes the sheet, such as one opened by a push message, the input is kept: `begin`
 * isn't called when the same item is opened next.
 */
export function useItemSheet<Item>(first: Item, begin: (item: Item) => void) {
  const navigation = useAppNavigation();
  // The item is kept on closing, since the sheet still shows it during its closing transition.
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
