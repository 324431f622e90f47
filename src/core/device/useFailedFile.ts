import { onlineManager } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

/**
 * State for the address of a file that couldn't be loaded. It is cleared when the connection
 * returns, so that the file is loaded again.
 */
export function useFailedFile() {
  const [failed, setFailed] = useState<string>();
  useEffect(
    () =>
      onlineManager.subscribe((isOnline) => {
        if (isOnline) setFailed(undefined);
      }),
    [],
  );
  return [failed, setFailed] as const;
}
