import { usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';
import { useAppNavigation } from './useAppNavigation';

/**
 * Keeps a form open while it is being sent: who leaves then would lose what was entered, should the
 * service refuse it. Answers the way out for a form that was taken.
 */
export function useFormExit(isSending: boolean) {
  const navigation = useAppNavigation();
  const isTaken = useRef(false);
  usePreventRemove(isSending, ({ data }) => {
    if (isTaken.current) navigation.dispatch(data.action);
  });
  return (go: () => void = navigation.goBack) => {
    isTaken.current = true;
    if (navigation.isFocused()) go();
  };
}
