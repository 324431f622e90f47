/*
 * Renders nothing and passes the request parameters on to 'DocumentRequestScreen' as soon as it is
 * mounted. Without a `user_id`, no user is passed.
 */
import { useEffect, useEffectEvent } from 'react';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { RequestFormProps } from '../../form/RequestFormSettings';

/** Replaces this screen with the one on which documents are requested. */
export default function DocumentRequestEntry({ params }: RequestFormProps) {
  const { user_id, employee_name, requestDetails } = params;
  const navigation = useAppNavigation();
  const open = useEffectEvent(() =>
    navigation.replace('DocumentRequestScreen', {
      type: 'employee-doc',
      user: user_id ? { id: user_id, name: employee_name } : undefined,
      identification_info: null,
      requestDetails,
    }),
  );
  // The effect event reads the current params without being a dependency, so new params don't
  // navigate again.
  useEffect(() => open(), []);
  return null;
}
