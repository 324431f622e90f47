/*
 * Takes a free answer in a field of several lines and reports the text at each change; a missing
 * answer shows as an empty field.
 */
import { CustomTextInput } from '@/components/fields/CustomTextInput/CustomTextInput';
import { useTranslation } from '@/i18n/useTranslation';
import type { AnswerProps } from './AnswerProps';

export function OpenTextAnswer({ label, value = '', handleChange }: AnswerProps) {
  const { t } = useTranslation();
  return (
    <CustomTextInput
      multiline
      aria-label={label}
      placeHolder={t('placeholder.survey_type_your_answer_here')}
      value={String(value)}
      onChangeText={handleChange}
    />
  );
}
