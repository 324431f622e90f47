/*
 * Reads an employee's nationality and saves the language chosen for an employee. The reducer
 * stores the nationality, but takes nothing from the language thunk except its progress.
 */
import { apiGet, apiPut } from '@/core/http/handleApi';
import { createAppThunk } from '@/core/store/createAppThunk';
import type { Locale } from '@/i18n/i18n';

export const getEmployeeNationality = createAppThunk(
  'authUser/getEmployeeNationality',
  ({ userId }: { userId: number }) =>
    apiGet<{ data?: { nationality?: string | null }[] }>('attendance/employees/brief', {
      id: userId,
    }),
);

type LanguageChoice = { employee_configuration: { value: Locale }; userId: number };

export const changeLanguageAPI = createAppThunk(
  'authUser/changeLanguage',
  (choice: LanguageChoice) =>
    apiPut(`employees/${choice.userId}/configurations/language_preference`, choice),
);
