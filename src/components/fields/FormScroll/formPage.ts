import { type ComponentRef, createContext, useState } from 'react';
import type { ScrollView, View } from 'react-native';

export type Place = ComponentRef<typeof View>;

/** What a form's page can do for the fields on it. */
export type FormPageControl = {
  setPage: (page: ComponentRef<typeof ScrollView> | null) => void;
  /** Scrolls to a field, unless it is in view already. */
  reveal: (place: Place) => void;
  /** Fields that wait to be filled in; what this answers takes one off the list. */
  addEmpty: (place: Place) => () => void;
  /** Scrolls to the first of them. */
  revealEmpty: () => void;
};

/** Of the label above a field, and of buttons that lie over the end of a page. */
const ABOVE = 48;
const BELOW = 96;

function createPage(): FormPageControl {
  let page: ComponentRef<typeof ScrollView> | null = null;
  const empty = new Set<Place>();

  const reveal = (place: Place) => {
    const frame = page as unknown as Place | null;
    frame?.measureInWindow((_x, top, _width, height) => {
      place.measureInWindow((_left, y, _fieldWidth, fieldHeight) => {
        if (y - ABOVE >= top && y + fieldHeight + BELOW <= top + height) return;
        const content = page?.getInnerViewRef() as Place | null | undefined;
        if (!content) return;
        place.measureLayout(content, (_offsetX, offset) => {
          page?.scrollTo({ y: Math.max(0, offset - ABOVE), animated: true });
        });
      });
    });
  };

  return {
    setPage: (mounted) => {
      page = mounted;
    },
    reveal,
    addEmpty: (place) => {
      empty.add(place);
      return () => void empty.delete(place);
    },
    revealEmpty: () => {
      let first: { place: Place; y: number } | undefined;
      let left = empty.size;
      for (const place of empty) {
        place.measureInWindow((_x, y) => {
          if (!first || y < first.y) first = { place, y };
          left -= 1;
          if (left === 0) reveal(first.place);
        });
      }
    },
  };
}

export const FormPageContext = createContext<FormPageControl | undefined>(undefined);

export const useFormPage = () => useState(createPage)[0];
