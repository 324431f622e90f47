import { usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';
import { useAppNavigation } from './useAppNavigation';

/**
 * Keeps a form open while it is being sent, because its input would be lost if the service rejects
 * it. Returns a function that closes the form after it was accepted.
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
