/*
 * Picks the title, description and notes for the question about a leave outside the current
 * sick-leave year. One flag chooses between two sets of texts, and just the first set contains
 * dates.
 */
import type { Translate } from '@/i18n/i18n';
import { keepLeftToRight } from '@/utils/keepLeftToRight';

/**
 * Every field may be absent, and an absent flag counts as false. The archive and cancel flags
 * don't affect the texts; the sheet reads them for its second button.
 */
export type SickYearQuestion = {
  update_employee_leave_required?: boolean;
  archive_or_update_employee_leave_required?: boolean;
  can_cancel?: boolean;
  from?: string | null;
  active_employee_leave_from?: string | null;
};

/**
 * Texts for a leave between the previous sick-leave year and the current one
 * (`update_employee_leave_required`), or before the current one if there is no previous one.
 */
export function getSickYearTexts(
  t: Translate,
  { update_employee_leave_required, from, active_employee_leave_from }: SickYearQuestion,
) {
  // Dates go into the note as received, and a missing one becomes an empty string, so the sentence
  // still renders.
  if (update_employee_leave_required) {
    return {
      title: t('label.modal.confirm_sick_leave_year_override_title'),
      description: t('label.modal.confirm_sick_leave_year_override_description'),
      notes: [
        t('label.modal.notes.override_the_employees_current_sick_leave', {
          start_date: keepLeftToRight(from ?? ''),
          End_date: keepLeftToRight(active_employee_leave_from ?? ''),
        }),
        t('label.modal.adjust_the_employees_sick_leave_balances'),
      ],
    };
  }
  // Also the result when no flag is set at all, so there is a text for any input.
  return {
    title: t('label.modal.update_sick_leave_year_title'),
    description: t('label.modal.updatesickleaveyear.description'),
    notes: [
      t('label.modal.notes.override_the_current_sick_leave'),
      t('label.modal.notes.approve_the_request_for_archival'),
    ],
  };
}
