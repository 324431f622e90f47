/*
 * Holds the requests behind wage access: reading its terms, the residence permit and the amount
 * available, activating it, and asking for an early payment. The queries unwrap the service's
 * nested answers and resolve to null when the wanted part is missing. An early payment takes two
 * writes in order: useInitiateEWARequest starts it, and useCreateEwaRequest confirms it with the
 * password. Only writes that alter what the app has loaded name something to refresh.
 */
import type { QueryParams } from '@/core/http/encodeQuery';
import { apiGet, apiPost, handleApi } from '@/core/http/handleApi';
import { ALWAYS_STALE, FIVE_MINUTES } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import { sendUnlessDone } from '@/core/query/sendUnlessDone';
import { useQuery } from '@/core/query/useQuery';
import { useWrite, type WriteReactions } from '@/core/query/useWrite';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { noteNewRequest } from '../requests/lists/useIsNewRequestAwaited';
import { refreshRequests } from '../requests/refreshRequests';
import { getUser } from '../session/getUser';

const OWN = '/finance/ewa/employees';
const getRequests = (employeeId: number) => `/finance/employees/${employeeId}/ewa/ewa_requests`;

export type EwaTerms = {
  title?: string;
  /** HTML. */
  details?: string;
};

export type IqamaDetails = {
  document_number?: string;
  /** Empty when the company holds no copy of the document. */
  attachments?: { file_url: string; file_name: string }[] | null;
};

export type EwaRequestDetail = {
  /** The highest amount that can be requested now. */
  allowed_amount?: number | string | null;
  /**
   * Must be exactly true before a request can be sent; a missing value counts as not eligible.
   */
  is_applicable_for_ewa?: boolean;
  /** Why no amount can be requested now. */
  ineligibility_reason?: string | null;
};

type Answer<Data> = { message?: string; data?: Data };

export const useEwaTnc = () =>
  useQuery({
    queryKey: QueryKeys.ewa.tncDetails(),
    queryFn: async () => {
      type Terms = { terms_and_conditions?: { data?: EwaTerms } };
      const { data } = await apiGet<Answer<Terms>>(`${OWN}/terms_and_conditions`);
      // Any level of the answer may be missing. The result is then null, so an answer without
      // terms differs from data that hasn't been loaded.
      return data?.terms_and_conditions?.data ?? null;
    },
    staleTime: FIVE_MINUTES,
  });

export const useIqamaDetails = () =>
  useQuery({
    queryKey: QueryKeys.ewa.iqamaDetails(),
    queryFn: async () => (await apiGet<Answer<IqamaDetails>>(`${OWN}/iqama_details`)).data ?? null,
  });

export const useEWARequestDetails = () =>
  useQuery({
    queryKey: QueryKeys.ewa.ewaRequestDetails(),
    queryFn: async () => {
      type Details = { request_detail?: EwaRequestDetail };
      const { data } = await apiGet<Answer<Details>>(`${OWN}/request_details`);
      return data?.request_detail ?? null;
    },
    // The allowed amount changes with what was earned and requested since.
    staleTime: ALWAYS_STALE,
  });

/** Sends a one-time password to the owner of the residence permit. */
export const useSendOTP = (reactions: WriteReactions) =>
  useWrite(
    {
      name: ['wage-access'],
      isRepeatable: true,
      send: ({ iqama_id }: { iqama_id: string }) =>
        handleApi({ url: `${OWN}/send_otp`, method: 'POST', params: { uid: iqama_id } }),
      changes: [],
    },
    reactions,
  );

/**
 * Activates wage access. When no response arrives, the employee's own record shows whether it was
 * activated.
 */
function useActivation<Variables>(
  getParams: (variables: Variables) => QueryParams,
  reactions: WriteReactions,
) {
  const dispatch = useAppDispatch();
  // Shared by the write and by sendUnlessDone below, and the same as in useSendOTP.
  const name = ['wage-access'];
  return useWrite(
    {
      name,
      isRepeatable: true,
      send: (variables: Variables) =>
        sendUnlessDone({
          name,
          send: () =>
            handleApi({ url: `${OWN}/activate`, method: 'POST', params: getParams(variables) }),
          // Loads the user again and looks at the flag. Thanks to unwrap, a failed load rejects
          // instead of passing for "not activated", and a record without the flag counts as not
          // activated.
          isDone: async () => {
            const { data } = await dispatch(getUser()).unwrap();
            return data?.employee?.ewa_config?.registered === true;
          },
        }),
      // The flag for wage access is part of the user's record, so that is what has to be loaded
      // again after activation.
      changes: () => dispatch(getUser()),
    },
    reactions,
  );
}

/**
 * Takes no variables and sends no parameters; the variant with a password differs only in that.
 */
export const useActivateEWA = (reactions: WriteReactions) =>
  useActivation<void>(() => ({}), reactions);

/** For companies that require the one-time password. */
export const useActivateEWAWithOtp = (reactions: WriteReactions) =>
  useActivation((params: { otp: string }) => params, reactions);

export type EwaRequestBody = { amount: string; reason?: string };
type InitiatedRequest = Answer<{ request_id?: number | string }>;

/**
 * Starts a wage request and sends a one-time password. The request is filed only when it is
 * confirmed with that password.
 */
export const useInitiateEWARequest = (
  employeeId: number,
  reactions: WriteReactions<InitiatedRequest>,
) =>
  useWrite(
    {
      name: ['wage-request', employeeId],
      isRepeatable: true,
      send: (body: EwaRequestBody) =>
        apiPost<InitiatedRequest>(`${getRequests(employeeId)}/initiate`, body),
      changes: [],
    },
    reactions,
  );

/**
 * Confirms a request that useInitiateEWARequest has started, so requestId must be known by the
 * time this is sent. Despite its path, the call submits the password that the employee received.
 * Unlike the other writes here, it isn't marked as repeatable; it is the one that files the
 * request.
 */
export const useCreateEwaRequest = (
  employeeId: number,
  requestId: number | string | undefined,
  reactions: WriteReactions,
) => {
  const dispatch = useAppDispatch();
  return useWrite(
    {
      name: ['confirm-wage-request', employeeId],
      send: ({ otp }: { otp: string }) =>
        apiPost(`${getRequests(employeeId)}/${encodeURIComponent(requestId ?? '')}/send_otp`, {
          attribute: { employee_id: employeeId },
          body: { otp },
        }),
      // The filed request appears among the employee's requests and lowers nothing on the screen
      // by itself, so both the lists and all wage access queries are refreshed. The invalidation
      // isn't awaited.
      changes: () => {
        noteNewRequest();
        refreshRequests(dispatch, 'new');
        void queryClient.invalidateQueries({ queryKey: QueryKeys.ewa.all() });
      },
    },
    reactions,
  );
};
