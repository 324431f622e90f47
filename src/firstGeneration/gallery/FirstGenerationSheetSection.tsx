/*
 * Puts the request filter and two sheets on a gallery page with fixed sample data. Buttons open
 * the sheets through refs. What the filter applies or a rejection reports goes into `heard`, which
 * is printed as JSON, so the latest outcome can be read on the page. The exception sheet is given
 * a text but no callback, so it leaves `heard` as it is.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import type { BottomSheetModalRef } from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { Button } from '@/design-system/Button/Button';
import { Typography } from '@/design-system/Typography/Typography';
import { sample } from '@/gallery/sample';
import {
  FlightTicketPolicyExceptionModal,
  type FlightTicketPolicyExceptionModalRef,
} from '../Requests/kinds/FlightTicket/FlightTicketPolicyExceptionModal';
import { RejectionReasonModal } from '../Requests/RejectionReasonModal';
import { Filter } from '../widgets/Filter/Filter';
import { SELECT_TYPE } from '../widgets/Filter/SELECT_TYPE';

/**
 * Each `filterConst` is also a key of CONFIGS, so the two have to be changed together.
 */
const FILTERS = [
  { filterConst: 'status', title: sample('Status', 'الحالة') },
  { filterConst: 'type', title: sample('Request type', 'نوع الطلب') },
  { filterConst: 'location', title: sample('Location', 'الموقع') },
];

/**
 * The value of an option is its position, counted from 0. The same number therefore means
 * different things in different filters: 1 is the approved status, but also the loan type.
 */
const toOptions = (labels: string[]) =>
  labels.map((label, value) => ({ value, label, isCustom: true }));

/**
 * The entries cover three cases: a single choice without "select all", a multiple choice with
 * labels of very different lengths, and a filter that has nothing to choose from.
 */
const CONFIGS = {
  status: {
    type: SELECT_TYPE.SINGLE_SELECTION,
    includeSelectAll: false,
    selections: toOptions([
      sample('Pending', 'قيد المراجعة'),
      sample('Approved', 'تمت الموافقة'),
      sample('Pending for correction', 'في انتظار التصحيح'),
    ]),
  },
  type: {
    type: SELECT_TYPE.MULTIPLE_SELECTION,
    includeSelectAll: true,
    noInitialSelected: true,
    selections: toOptions([
      sample('Leave', 'إجازة'),
      sample('Loan', 'سلفة'),
      sample('Missing punch', 'بصمة مفقودة'),
      sample('Exit and re-entry visa', 'تأشيرة خروج وعودة'),
      sample('A parking space at the headquarters', 'موقف سيارة في المقر الرئيسي'),
    ]),
  },
  location: {
    type: SELECT_TYPE.MULTIPLE_SELECTION,
    includeSelectAll: true,
    noInitialSelected: true,
    selections: [],
  },
};

const REQUEST = { id: 1, can_return_for_correction: true, request_type: 'LeaveRequest' };

/** The sheets that first-generation request lists open. */
export function FirstGenerationSheetSection() {
  // The two sheets have different handles: this one is opened with `present` and closed with
  // `dismiss`, the other is switched with `toggle`. Both refs are null until the sheets are
  // mounted, hence the optional calls.
  const rejection = useRef<BottomSheetModalRef>(null);
  const exception = useRef<FlightTicketPolicyExceptionModalRef>(null);
  // Unknown, because the filter and the rejection report different shapes; a rejection is stored
  // as the pair of its reason and whether it is for correction.
  const [heard, setHeard] = useState<unknown>({});
  return (
    <View style={{ gap: 12 }}>
      <Filter filters={FILTERS} extraData={CONFIGS} onFilterApplied={setHeard} />
      <Typography testID="heard">{JSON.stringify(heard)}</Typography>
      <Button
        text={sample('Reject a request', 'رفض طلب')}
        onPress={() => rejection.current?.present()}
      />
      <Button
        text={sample('Explain an exception', 'شرح استثناء')}
        onPress={() => exception.current?.toggle()}
      />
      <RejectionReasonModal
        sheetRef={rejection}
        dismissModal={() => rejection.current?.dismiss()}
        onReject={(...[reason, isForCorrection]) => setHeard([reason, isForCorrection])}
        requestDetails={REQUEST}
      />
      <FlightTicketPolicyExceptionModal
        ref={exception}
        policyExceptionText={sample(
          'This destination is a policy exception.',
          'هذه الوجهة استثناء من السياسة.',
        )}
      />
    </View>
  );
}
