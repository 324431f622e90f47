/*
 * Renders a translated sentence in three pieces, so that the address in its middle can have its
 * own style.
 */
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

/** Says where the code was sent, with the address highlighted. */
export function SentTo({ loginId }: { loginId: string }) {
  const { t } = useTranslation();
  const address = loginId.toLowerCase();
  const sentence = t(
    'description.we_have_sent_you_a_temporary_4-digits_code_at_emloyee_email._please_enter_this_code_to_verify_your_account',
    { employee_email: address },
  );
  // Splitting at the address finds its place in any word order: `Sent to sam1. Type it` gives
  // `Sent to ` and `. Type it`. The address is lowered before it is put into the sentence, so both
  // spellings agree. If a translation lacks it, `before` is the whole sentence and `after` is
  // undefined, which renders nothing.
  const [before = '', after] = sentence.split(address);
  return (
    <>
      {before.replace('  ', ' ')}
      <Typography variant="labelMedium" appearance="primary">
        {address}
      </Typography>
      {after}
    </>
  );
}
