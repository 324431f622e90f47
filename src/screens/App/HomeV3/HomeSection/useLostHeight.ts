import { useContext, useLayoutEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { HomeVisitContext } from './useSectionRoom';

/**
 * The height of a section that has disappeared during this visit. It has to stay at the end of the
 * page: for somebody who has scrolled there, a shorter page would move everything down.
 */
export function useLostHeight(hasRoom: boolean) {
  const visit = useContext(HomeVisitContext);
  const height = useRef(0);
  const shownIn = useRef<number>(undefined);
  const [lost, setLost] = useState({ visit, height: 0 });
  useLayoutEffect(() => {
    if (hasRoom) shownIn.current = visit;
    else if (shownIn.current === visit) setLost({ visit, height: height.current });
  }, [hasRoom, visit]);
  return {
    measure: ({ nativeEvent }: LayoutChangeEvent) => {
      height.current = nativeEvent.layout.height;
    },
    lostHeight: !hasRoom && lost.visit === visit ? lost.height : 0,
  };
}
