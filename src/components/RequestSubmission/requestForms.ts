import { type ComponentType, type LazyExoticComponent, lazy } from 'react';
import type { RequestSubmissionScreenParams } from '@/core/navigation/RouteParams';
import type { RequestFormProps } from './RequestFormSettings';

type RequestFormEntry = {
  /** Short names and class names under which callers ask for the form. */
  types: readonly string[];
  form: LazyExoticComponent<ComponentType<RequestFormProps>>;
  /** The header ends with a button that adds something to the form. */
  hasAddButton?: boolean;
};

/** Every form, loaded when it is first opened. */
const REQUEST_FORMS: readonly RequestFormEntry[] = [
  {
    types: ['leave', 'LeaveRequest'],
    form: lazy(() => import('./Leave/LeaveRequestSubmission')),
  },
];

/** A kind that the company defined is told by its id: its name may be that of any other kind. */
export function findRequestForm({
  request_type,
  request_id,
}: Pick<RequestSubmissionScreenParams, 'request_type' | 'request_id'>) {
  const type = request_id ? 'Request' : request_type;
  return REQUEST_FORMS.find(({ types }) => types.includes(type));
}
