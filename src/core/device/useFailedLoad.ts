import { onlineManager } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

/**
 * State for what couldn't be loaded, such as the address of a file. It is cleared when the
 * connection returns, so that it is loaded again.
 */
export function useFailedLoad<Subject = string>() {
  const [failed, setFailed] = useState<Subject>();
  useEffect(
    () =>
      onlineManager.subscribe((isOnline) => {
        if (isOnline) setFailed(undefined);
      }),
    [],
  );
  return [failed, setFailed] as const;
}
