import type { ComponentProps } from 'react';
import { ScrollView } from 'react-native';
import { FormPageContext, type FormPageControl, useFormPage } from './formPage';

type Props = ComponentProps<typeof ScrollView> & {
  /** For a form that scrolls its page itself. */
  page?: FormPageControl;
};

/** The page of a form. What keeps the form from being sent comes into view. */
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
