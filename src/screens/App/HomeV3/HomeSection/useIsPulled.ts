import { createContext, useContext, useEffect, useRef, useState } from 'react';

/** Counts how often home was pulled down to refresh it. */
export const HomePullsContext = createContext(0);

/** Whether the query is still loading after a pull. True until after the render with its data. */
export function useIsPulled(isFetching: boolean): boolean {
  const pulls = useContext(HomePullsContext);
  const [answered, setAnswered] = useState(pulls);
  const asked = useRef(pulls);
  useEffect(() => {
    // The query starts to load shortly after the pull.
    if (isFetching) asked.current = pulls;
    else if (asked.current === pulls) setAnswered(pulls);
  }, [isFetching, pulls]);
  return pulls !== answered;
}
