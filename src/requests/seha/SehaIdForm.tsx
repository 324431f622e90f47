/*
 * Renders the field for a report's ID with its submit button and, when the rate limit is reached,
 * a message about it. It keeps no form state: the text, fault, limit and handlers come from
 * `form`, and each keystroke, blur and submit goes back through `change`, `leave` and `submit`.
 * `isBesideButton` picks between one line and a stack.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomTextInput } from '@/components/fields/CustomTextInput/CustomTextInput';
import { FieldLabel } from '@/components/fields/FieldLabel/FieldLabel';
import { FieldMessage } from '@/components/fields/FieldMessage/FieldMessage';
import { formatRetryAfterDate } from '@/data/requests/seha/sehaFormatters';
import { Button } from '@/design-system/Button/Button';
import { FIELD_GAP } from '@/design-system/Field/errorLine';
import { Typography } from '@/design-system/Typography/Typography';
import type { Translate, TranslationKey } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import type { SehaIdFormState } from './useSehaIdForm';

type Props = {
  form: SehaIdFormState;
  submitText: TranslationKey;
  /**
   * True puts the button on the input's line and the limit message below both; false stacks field,
   * message and button, with the button at the end edge.
   */
  isBesideButton: boolean;
};

/**
 * Without a reset time there is no date to name, so the text is a general failure. A time that
 * can't be formatted leaves the date in the sentence empty.
 */
function getLimitText({ resetsAt }: { resetsAt?: string }, t: Translate): string {
  if (!resetsAt) return t('label.something_went_wrong');
  return t('seha_retry_limit', { date: keepLeftToRight(formatRetryAfterDate(resetsAt) ?? '') });
}

export function SehaIdForm({ form, submitText, isBesideButton }: Props) {
  const { t } = useTranslation();
  // Ties the visible label to the input, so that a screen reader announces the field by it.
  const labelId = useId();
  // The keyboard's submit key and the button share `submit`; `canSubmit` disables just the button,
  // and `isSending` locks the input.
  const { text, fault, limit, isSending, canSubmit, change, leave, submit } = form;

  // Built once because its place depends on the layout: inside the line it would become a third
  // column next to the button.
  const message = limit ? (
    <Typography role="alert" variant="bodySmall" appearance="secondary">
      {getLimitText(limit, t)}
    </Typography>
  ) : null;

  return (
    <View style={styles.form}>
      <View style={isBesideButton ? styles.line : styles.form}>
        <View style={isBesideButton && styles.input}>
          <FieldLabel label={t('label.seha_id')} nativeID={labelId} />
          <CustomTextInput
            aria-labelledby={labelId}
            value={text}
            onChangeText={change}
            onBlur={leave}
            onSubmitEditing={submit}
            placeHolder={t('label.placeholder.enter_seha_id')}
            autoCapitalize="characters"
            autoCorrect={false}
            editable={!isSending}
            hasError={!!fault}
          />
          <FieldMessage error={fault && t(fault)} />
        </View>
        {isBesideButton ? null : message}
        <Button
          text={t(submitText)}
          loading={isSending}
          disabled={!canSubmit}
          onPress={submit}
          style={!isBesideButton && styles.button}
        />
      </View>
      {isBesideButton ? message : null}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: FIELD_GAP },
  line: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  input: { flex: 1 },
  button: { alignSelf: 'flex-end' },
});
