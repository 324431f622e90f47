import { type RefObject, use, useEffect } from 'react';
import { FormPageContext, type Place } from './formPage';

/** Lets the form's page find a field that has to be filled in. */
export function useEmptyMark(place: RefObject<Place | null>, isEmpty: boolean): void {
  const page = use(FormPageContext);
  useEffect(() => {
    if (!isEmpty || !place.current) return undefined;
    return page?.addEmpty(place.current);
  }, [page, place, isEmpty]);
}
