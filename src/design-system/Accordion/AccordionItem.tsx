/*
 * Tells the components inside an item its name, its own disabled flag, and whether the accordion's
 * list of open items contains that name.
 */
import type { ReactNode } from 'react';
import { AccordionItemContextProvider, useAccordionContext } from './AccordionContext';

type Props = { value: string; disabled?: boolean; children?: ReactNode };

export function AccordionItem({ value, disabled = false, children }: Props) {
  const isOpen = useAccordionContext().openItems.includes(value);
  return (
    <AccordionItemContextProvider value={{ isOpen, value, disabled }}>
      {children}
    </AccordionItemContextProvider>
  );
}
