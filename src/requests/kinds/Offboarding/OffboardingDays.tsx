/*
 * Renders the section of the offboarding form that holds its dates and yes/no answers. It keeps no
 * state of its own: what it shows comes from `values`, and an edit goes back through `set` with
 * just the fields that change. For an employee's own request the last working day is the sole
 * field; `isForOther` brings in the rest, and the switch for an untold employee also needs the
 * employer as initiator.
 */
import { StyleSheet, View } from 'react-native';
import { SwitchRowItem } from '@/components/fields/SwitchRowItem/SwitchRowItem';
import { useTranslation } from '@/i18n/useTranslation';
import { DayField } from '../../form/DayField';
import { FormSection } from '../../form/FormSection';
import { DAY_EXAMPLE } from '../../form/formDays';
import type { OffboardingValues } from './offboardingForm';

type Props = {
  values: OffboardingValues;
  /**
   * Takes a partial change, so one call can alter fields that depend on each other. Turning the
   * "not told yet" switch on sets `isUnspoken` and empties `communicationDay` together, so no
   * stale day remains behind the disabled field. Turning it off leaves the day empty, to be picked
   * again.
   */
  set: (changes: Partial<OffboardingValues>) => void;
  isForOther: boolean;
};

/** The dates of the offboarding, with further fields when it is filed for somebody else. */
export function OffboardingDays({ values, set, isForOther }: Props) {
  const { t } = useTranslation();
  return (
    <FormSection title={t('label.details')}>
      {isForOther ? (
        <DayField
          label="label.communication_date"
          placeHolder={DAY_EXAMPLE}
          day={values.communicationDay}
          disabled={values.isUnspoken}
          onChange={(communicationDay) => set({ communicationDay })}
        />
      ) : null}
      {isForOther && values.initiator === 'employer' ? (
        <SwitchRowItem
          title={t('offboarding.offboarding_request_for_employee.offboarding_types.communication')}
          checked={values.isUnspoken}
          onChange={(isUnspoken) =>
            set({ isUnspoken, ...(isUnspoken && { communicationDay: '' }) })
          }
        />
      ) : null}
      <DayField
        label="label.last_working_day"
        placeHolder={DAY_EXAMPLE}
        day={values.lastDay}
        near={values.communicationDay}
        onChange={(lastDay) => set({ lastDay })}
      />
      {isForOther ? (
        <View style={styles.switches}>
          <SwitchRowItem
            title={t('regrettableDeparture')}
            checked={values.isRegrettable}
            onChange={(isRegrettable) => set({ isRegrettable })}
          />
          <SwitchRowItem
            title={t(
              'offboarding.offboarding_request_for_employee.offboarding_types.employee_elifible_for_rehire',
            )}
            checked={values.isRehirable}
            onChange={(isRehirable) => set({ isRehirable })}
          />
        </View>
      ) : null}
    </FormSection>
  );
}

// Makes up for the vertical padding of the rows, which enlarges the area to press.
const styles = StyleSheet.create({ switches: { marginVertical: -12 } });
