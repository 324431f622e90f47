import type { ComponentProps } from 'react';
import { ScrollView } from 'react-native';
import { FormPageContext, type FormPageControl, useFormPage } from './formPage';

type Props = ComponentProps<typeof ScrollView> & {
  /** Passed by a form that also scrolls to fields itself. */
  page?: FormPageControl;
};

/**
 * The scroll view of a form. If the form can't be sent, it scrolls to the field that is the reason.
 */
export function FormScroll({ page, ref, ...others }: Props) {
  const own = useFormPage();
  const control = page ?? own;
  return (
    <FormPageContext value={control}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        {...others}
        ref={(mounted) => {
          control.setPage(mounted);
          if (typeof ref === 'function') ref(mounted);
          else if (ref) ref.current = mounted;
        }}
      />
    </FormPageContext>
  );
}
