import { type ComponentRef, createContext, useState } from 'react';
import type { ScrollView, View } from 'react-native';

export type Place = ComponentRef<typeof View>;

/** Lets a form and its fields scroll the page. */
export type FormPageControl = {
  setPage: (page: ComponentRef<typeof ScrollView> | null) => void;
  /** Scrolls to a field, unless it is in view already. */
  reveal: (place: Place) => void;
  /** Registers an empty field until the returned function is called. */
  addEmpty: (place: Place) => () => void;
  /** Scrolls to the first registered field. */
  revealEmpty: () => void;
};

/** Heights of the label above a field, and of the buttons that cover the end of the page. */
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
