import { useCompanyStore } from '@/core/company/useCompanyStore';
import { ApiFailure } from '@/core/http/ApiFailure';
import { api } from '@/core/http/api';
import { applyApiSessionDefaults } from '@/core/http/applyApiSessionDefaults';
import { claimDrafts, clearDrafts } from '@/core/session/drafts';
import { rememberPerson } from '@/core/session/forgetPerson';
import { getStorage } from '@/core/storage/getStorage';
import { GeneralStorageKeysEnum as Keys } from '@/core/storage/storageKeys';
import { createAppThunk } from '@/core/store/createAppThunk';
import { CrashService } from '@/core/telemetry/CrashService';
import { getSessionReplayId } from '@/core/telemetry/getSessionReplayId';
import { telemetry } from '@/platform/telemetry';
import { loadOrganizationCurrencyData } from '../finance/currencyQueries';
import { hasPermissionV2 } from '../permissions/hasPermissionV2';
import type { SessionEmployee } from './SessionEmployee';
import type { CurrentEmployeeAnswer } from './sessionAnswers';

/** Spend is available to employees who may see at least their own reports and claims. */
export function isExpenseOpenTo(employee: SessionEmployee | undefined): boolean {
  const spend = employee?.organization?.spend_management;
  const modules = spend?.sub_modules;
  const scopes = employee?.permission_scopes;
  const isOwn = (permission: string) =>
    hasPermissionV2({
      currentEmployee: employee,
      targetEmployeeId: employee?.id ?? -1,
      permission: scopes?.[permission],
    });
  return (
    spend?.enabled === true &&
    modules?.expense_reports?.enabled === true &&
    modules.expense_claims?.enabled === true &&
    isOwn('view_reports') &&
    isOwn('view_claims')
  );
}

async function nameInReports(employee: SessionEmployee, slug: string | undefined) {
  CrashService.setUser(employee.id);
  const trackerSessionId = getSessionReplayId(
    await telemetry.replay.getSessionId().catch(() => null),
  );
  CrashService.setTag({ ...(slug && { slug }), ...(trackerSessionId && { trackerSessionId }) });
}

/**
 * Loads the signed-in employee. With a token and a slug, it starts that session on the device;
 * without them, it refreshes the current one.
 */
export const getUser = createAppThunk(
  'authUser/getUser',
  async (
    { token, slug }: { token?: string; slug?: string } | undefined = {},
    { getState, signal },
  ) => {
    const storage = getStorage();
    const isStillHere = rememberPerson();
    applyApiSessionDefaults(slug ?? storage.slug);
    if (token && slug) {
      storage.setTokens(token);
      useCompanyStore.getState().setSlug(slug);
    }
    // Requested in parallel with the employee, because the first screen waits for both.
    const currencies = loadOrganizationCurrencyData();
    const url = '/sessions/employee';
    const { data: answer, status } = await api.request<CurrentEmployeeAnswer | null>({
      url,
      signal,
    });
    // Without this check, the client would continue with an employee who has no name, id or
    // permissions.
    if (!answer?.data?.employee) throw new ApiFailure({ url, method: 'GET', status, body: answer });
    await currencies;
    // When the person has signed out or given up meanwhile, nothing is stored.
    if (storage.accessToken && isStillHere() && !signal.aborted) {
      const { employee, chatbot_enabled } = answer.data;
      claimDrafts(`${slug ?? storage.slug}/${employee.id}`);
      const wasJoining = getState().authUser.employee?.is_onboarding_employee === true;
      if (wasJoining && !employee.is_onboarding_employee) clearDrafts();
      storage.general.set(Keys.IS_EXPENSE_ENABLED, isExpenseOpenTo(employee));
      if (chatbot_enabled !== undefined && chatbot_enabled !== null) {
        storage.general.set(Keys.IS_CHATBOT_ENABLED, chatbot_enabled);
      }
      await nameInReports(employee, slug ?? storage.slug);
    }
    return answer;
  },
);
