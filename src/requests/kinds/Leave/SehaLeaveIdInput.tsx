/*
 * Renders the labelled input for the Seha ID, with a note below it whose last words open an
 * example. The text and the error belong to the parent; this component only splits the translated
 * note and reports a link that couldn't be opened.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomTextInput } from '@/components/fields/CustomTextInput/CustomTextInput';
import { FieldLabel } from '@/components/fields/FieldLabel/FieldLabel';
import { FieldMessage } from '@/components/fields/FieldMessage/FieldMessage';
import { toastFailure } from '@/components/messages/toastFailure';
import { BuildConfig } from '@/core/config/BuildConfig';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { links } from '@/platform/links';

type Props = {
  value: string;
  onChangeText: (text: string) => void;
  onBlur?: () => void;
  required?: boolean;
  /**
   * Already translated. It is shown below the note and also marks the input as faulty.
   */
  error?: string;
};

/** The last words of the note are the link to the example. */
const LINK = /\s+(View example|عرض مثال)$/;

export function SehaLeaveIdInput({ value, onChangeText, onBlur, required = false, error }: Props) {
  const { t } = useTranslation();
  // Ties the label to the input for screen readers, and stays unique when several inputs are on
  // the screen.
  const labelId = useId();
  const note = t('find_seha_leave_id');
  // For "Find your ID. View example", the match begins at the space before "View", so `slice`
  // keeps "Find your ID." and group 1 holds "View example". A note with another ending gives null
  // and is shown whole, without a link. A changed or added translation therefore needs its ending
  // in `LINK`.
  const link = LINK.exec(note);

  const openExample = async () => {
    // A truthy result means that the page was opened; otherwise the user gets a failure toast.
    if (await links.open(BuildConfig.SEHA_EXAMPLE_URL)) return;
    toastFailure(t('label.something_went_wrong'));
  };

  return (
    <View>
      <FieldLabel label={t('label.seha_id')} isRequired={required} nativeID={labelId} />
      <CustomTextInput
        aria-labelledby={labelId}
        aria-required={required}
        value={value}
        onChangeText={onChangeText}
        onBlur={onBlur}
        placeHolder={t('label.placeholder.enter_seha_id')}
        autoCapitalize="characters"
        autoCorrect={false}
        hasError={!!error}
      />
      <Typography appearance="secondary" style={styles.note}>
        {link ? `${note.slice(0, link.index)} ` : note}
        {link ? (
          <Typography
            role="link"
            variant="labelMedium"
            appearance="secondary"
            decoration="underline"
            onPress={openExample}
          >
            {link[1]}
          </Typography>
        ) : null}
      </Typography>
      <FieldMessage error={error} />
    </View>
  );
}

const styles = StyleSheet.create({ note: { marginTop: 6 } });
