/*
 * Carries the accordion's state down the tree through two contexts, one for the whole accordion
 * and one for a single item. The hooks turn a missing provider into an error at once, so the
 * components that call them get a state that is never null.
 */
import { createContext, use } from 'react';
import type { AccordionSize, AccordionType, AccordionVariant } from './accordionOptions';
import type { OpenItems } from './openItems';

export type AccordionState = {
  size: AccordionSize;
  variant: AccordionVariant;
  type: AccordionType;
  openItems: OpenItems;
  disabled: boolean;
  toggleItemOpen: (item: string) => void;
};

export type AccordionItemState = { isOpen: boolean; value: string; disabled: boolean };

/**
 * The null default is what lets the hooks tell "no provider above" from a real state.
 */
export const AccordionProvider = createContext<AccordionState | null>(null);
export const AccordionItemContextProvider = createContext<AccordionItemState | null>(null);

export function useAccordionContext(): AccordionState {
  const state = use(AccordionProvider);
  if (!state) throw new Error('useAccordionContext must be used within AccordionProvider');
  return state;
}

export function useAccordionItemContext(): AccordionItemState {
  const state = use(AccordionItemContextProvider);
  if (!state) {
    throw new Error('useAccordionItemContext must be used within a AccordionItemContextProvider');
  }
  return state;
}
