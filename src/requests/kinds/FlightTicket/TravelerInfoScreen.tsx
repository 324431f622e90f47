/*
 * Wraps the shared identity fields in a titled section; the values live in the caller's form,
 * which is reached through `control`.
 */
import type { Control } from 'react-hook-form';
import { useTranslation } from '@/i18n/useTranslation';
import { FormSection } from '../../form/FormSection';
import type { WithIdentity } from './Identity';
import { IdentityFields } from './IdentityFields';

export function TravelerInfoScreen({ control }: { control: Control<WithIdentity> }) {
  const { t } = useTranslation();
  return (
    <FormSection title={t('label.traveler_information')}>
      <IdentityFields control={control} />
    </FormSection>
  );
}
