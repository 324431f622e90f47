import { type RefObject, use, useEffect } from 'react';
import { FormPageContext, type Place } from './formPage';

/** Registers a field while it is empty, so that the form can scroll to it. */
export function useEmptyMark(place: RefObject<Place | null>, isEmpty: boolean): void {
  const page = use(FormPageContext);
  useEffect(() => {
    if (!isEmpty || !place.current) return undefined;
    return page?.addEmpty(place.current);
  }, [page, place, isEmpty]);
}
