import { isRecord } from '@/utils/isRecord';
import type { RequestApprovalItem } from '../requests/RequestApprovalItem';

type Fields = Record<string, unknown>;

/** Routes carry rows of request lists as well as whole requests. */
const isApprovalItem = (value: unknown): value is RequestApprovalItem =>
  isRecord(value) && 'assignee' in value && 'received_at' in value;

/** Distinguishes the details of a request from other responses. */
export const isRequestDetailData = (value: unknown): value is Fields & { request_type: unknown } =>
  isRecord(value) && 'request_type' in value;

/** The id of the expense report or pay run that a request is about. */
export function getRequestAssociationId(value: unknown): number | undefined {
  if (isApprovalItem(value)) return value.request?.association_id ?? undefined;
  if (!isRecord(value)) return undefined;
  const { request } = value;
  const owner = isRecord(request) && 'association_id' in request ? request : value;
  return typeof owner.association_id === 'number' ? owner.association_id : undefined;
}
