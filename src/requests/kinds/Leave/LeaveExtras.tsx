/*
 * Shows the switches that the parent allows for this leave and writes them into its values. The
 * visa's own fields share those values, so they take the whole `leave` and the same `set`.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { FormSection } from '../../form/FormSection';
import { FormSwitch } from '../../form/FormSwitch';
import { VisaFields } from '../../form/VisaFields';
import type { LeaveFieldsProps } from './LeaveFieldsProps';

type Props = LeaveFieldsProps & { hasVacationSalary: boolean; hasVisa: boolean };

/** Options of a leave: the salary in advance, and a visa to leave the country and return. */
export function LeaveExtras({ leave, set, hasVacationSalary, hasVisa }: Props) {
  const { t } = useTranslation();
  // Avoids an empty section.
  if (!hasVacationSalary && !hasVisa) return null;
  // The visa fields need both conditions: `wantsVisa` may still be set when a visa is no longer
  // offered.
  return (
    <FormSection>
      {hasVacationSalary ? (
        <FormSwitch
          title={t('advanced_vacation_salary')}
          checked={leave.wantsVacationSalary}
          onChange={(wantsVacationSalary) => set({ wantsVacationSalary })}
        />
      ) : null}
      {hasVisa ? (
        <FormSwitch
          title={t('re_entry_exit_required')}
          checked={leave.wantsVisa}
          onChange={(wantsVisa) => set({ wantsVisa })}
        />
      ) : null}
      {hasVisa && leave.wantsVisa ? <VisaFields visa={leave} set={set} /> : null}
    </FormSection>
  );
}
