/*
 * Gathers the sections of an attendance record under one collapsed header, each drawn as a grid of
 * facts.
 */
import { useTranslation } from '@/i18n/useTranslation';
import type { AttendanceRecordSection } from '../properties/getAttendanceRecordSections';
import { RequestsV2DetailsFoldedSection } from './RequestsV2DetailsFoldedSection';
import { RequestsV2DetailsGridSection } from './RequestsV2DetailsGridSection';

type Props = { sections: readonly AttendanceRecordSection[] };

/** The recorded attendance of the day that the request is about. */
export function RequestsV2DetailsAttendanceRecord({ sections }: Props) {
  const { t } = useTranslation();
  // Without this, a request that has no record would still get a header that unfolds to nothing.
  // The ids of the sections serve as React keys, so they must differ.
  if (sections.length === 0) return null;
  return (
    <RequestsV2DetailsFoldedSection title={t('label.attendance_record')}>
      {sections.map(({ id, title, items }) => (
        <RequestsV2DetailsGridSection key={id} title={title} items={items} />
      ))}
    </RequestsV2DetailsFoldedSection>
  );
}
