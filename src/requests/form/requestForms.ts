import { ScreenFallback } from '@/components/frames/ScreenFallback/ScreenFallback';
import { type LazyView, lazyView } from '@/core/loading/lazyView';
import type { RequestSubmissionScreenParams } from '@/core/navigation/RouteParams';
import { REQUEST_KIND_FACTS, type RequestKindFacts } from '@/data/requests/REQUEST_KIND_FACTS';
import { REQUEST_KINDS } from '../kinds/requestKinds';
import type { RequestFormProps } from './RequestFormSettings';

type RequestFormEntry = {
  requestType: string;
  form: LazyView<RequestFormProps>;
  hasAddButton?: boolean;
};

const FACTS: Readonly<Record<string, RequestKindFacts | undefined>> = REQUEST_KIND_FACTS;

/** Every form under each name that callers have for it, loaded when it is first opened. */
const REQUEST_FORMS: ReadonlyMap<string, RequestFormEntry> = new Map(
  Object.entries(REQUEST_KINDS).flatMap(([requestType, { form }]) => {
    if (!form) return [];
    const { load, names = [], hasAddButton } = form;
    const choice = FACTS[requestType]?.choice;
    const entry = { requestType, form: lazyView(load, ScreenFallback), hasAddButton };
    const all = [requestType, ...(choice ? [choice.name] : []), ...names];
    return all.map((name) => [name, entry] as const);
  }),
);

/** A company's own kind is recognised by its id, since its name may be that of another kind. */
export const findRequestForm = ({
  request_type,
  request_id,
}: Pick<RequestSubmissionScreenParams, 'request_type' | 'request_id'>) =>
  REQUEST_FORMS.get(request_id ? 'Request' : request_type);
