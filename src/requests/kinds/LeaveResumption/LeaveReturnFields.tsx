import type { ReactElement } from 'react';
import { DateView } from '@/components/fields/DateView/DateView';
import { DropDownModal } from '@/components/fields/DropDownModal/DropDownModal';
import type { ApplicableLeave } from '@/data/requests/leave/ApplicableLeave';
import { useTranslation } from '@/i18n/useTranslation';
import { FormSection } from '../../form/FormSection';
import { showDay, toDay } from '../../form/formDays';
import type { LeaveReturnValues } from './leaveReturnForms';

type Props = {
  title: string;
  values: LeaveReturnValues;
  set: (changes: Partial<LeaveReturnValues>) => void;
  /** The types to choose from; absent when the type can't be changed. */
  leaves?: readonly ApplicableLeave[];
  /** Shown in place of the list of types when it could not be loaded. */
  leavesContent?: ReactElement;
};

const ignore = () => {};

/** The approved leave and the new day of return. */
export function LeaveReturnFields({ title, values, set, leaves, leavesContent }: Props) {
  const { t } = useTranslation();
  const types = leaves?.flatMap(({ leave_type, ...own }) => {
    const id = leave_type?.id ?? own.id;
    const label = leave_type?.name_i18n || own.name_en;
    return id && label ? [{ id, label }] : [];
  });
  const placeHolder = t('kindly_select_a_date');
  return (
    <FormSection title={title}>
      <DropDownModal
        label={t('leave_type')}
        placeholder={t('selectLeaveType')}
        items={types}
        itemValue="id"
        value={types?.find(({ id }) => id === values.type?.id) ?? values.type}
        disabled={!types}
        listContent={leavesContent}
        onChange={(type) => set({ type })}
      />
      <DateView
        disabled
        label="start"
        placeHolder={placeHolder}
        selectedDate={showDay(values.from)}
        onConfirmDate={ignore}
      />
      <DateView
        disabled
        label="end"
        placeHolder={placeHolder}
        selectedDate={showDay(values.to)}
        onConfirmDate={ignore}
      />
      <DateView
        label="returnDate"
        placeHolder={placeHolder}
        selectedDate={showDay(values.returnDate)}
        // The calendar opens on today, since most people file the request when they are back.
        onConfirmDate={(date) => set({ returnDate: toDay(date) })}
      />
    </FormSection>
  );
}
