/*
 * Lays out a punch correction: its day as a fact, then the reason, the proposed times and the
 * attendance record to compare them with. The correction's values come from the source record,
 * whereas the reason and the kind of punch are worked out from the opened details. The proposed
 * times may draw nothing, and the other sections don't depend on them.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsReasonSection } from '@/requests/details/blocks/RequestsV2DetailsReasonSection';
import { getRequestReason } from '@/requests/details/builders/getRequestReason';
import { useOpenRequest } from '@/requests/details/OpenRequestContext';
import { RequestViewFrame } from '@/requests/details/RequestViewFrame';
import { getPunchCorrectionLogTypeKey } from '@/requests/kinds/PunchCorrection/getPunchCorrectionLogTypeKey';
import type { PunchCorrectionFacts } from '@/requests/kinds/PunchCorrection/punchCorrectionProperties';
import { dateFormate } from '@/utils/dateFormats';
import { AttendanceRecordView } from '../../details/attendance/AttendanceRecordView';
import { ProposedCorrection } from './ProposedCorrection';

export default function PunchCorrectionDetails() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  const correction = getRequestSource<PunchCorrectionFacts>(details);
  // There may be no key for the kind of punch. The translator is then not called, and the second
  // type label is empty.
  const punches = getPunchCorrectionLogTypeKey(details);
  const type = punches ? t(punches) : '';
  return (
    <RequestViewFrame
      typeLabels={[t('correction'), type]}
      filedAt={correction.created_at}
      facts={[
        {
          type: 'text',
          labelKey: 'attendance_day',
          value: correction.date ? dateFormate(correction.date) : '--',
        },
      ]}
    >
      <RequestsV2DetailsReasonSection {...getRequestReason(details)} />
      <ProposedCorrection correction={correction} />
      <AttendanceRecordView isShortageBracketed employee_shift={correction.employee_shift} />
    </RequestViewFrame>
  );
}
