import { usePreventRemove, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { endForms } from './openForms';
import { useAppNavigation } from './useAppNavigation';
import { whenInFront } from './whenInFront';

/**
 * Keeps a form open while it is being sent, because its input would be lost if the service rejects
 * it. Returns a function for when it was accepted: it deletes the form's drafts and leaves the
 * screen with `go`, by default back. If another screen covers it, that happens as soon as the form
 * is in front again. `stay` is the time in milliseconds for which the form still shows its success.
 */
export function useFormExit(isSending: boolean) {
  const navigation = useAppNavigation();
  const { key } = useRoute();
  const isAccepted = useRef(false);
  usePreventRemove(isSending, ({ data }) => {
    // Screens above may close this one too. Its input is then kept until the service has answered.
    if (isAccepted.current || !navigation.isFocused()) navigation.dispatch(data.action);
  });
  return (go: () => void = navigation.goBack, stay = 0) => {
    isAccepted.current = true;
    endForms(key);
    const leave = () => whenInFront(navigation, go);
    if (stay > 0) setTimeout(leave, stay);
    else leave();
  };
}
