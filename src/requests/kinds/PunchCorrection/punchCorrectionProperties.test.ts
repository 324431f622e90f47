/*
 * Checks the summary and the proposed times for a cancellation, whose own fields hold neither
 * times nor punches, so that everything has to come from the correction inside it.
 */
import { expect, test } from 'vitest';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { t } from '@/i18n/i18n';
import {
  getProposedCorrectionItems,
  getPunchCorrectionSummaryProperties,
  type PunchCorrectionFacts,
} from './punchCorrectionProperties';

test('a cancellation shows the times of the correction that it would cancel', () => {
  const correction: RequestDetails & Partial<PunchCorrectionFacts> = {
    in_time: '09:00 AM',
    in_time_log: { reporting_method: 'satellite', reporting_method_i18n: 'By satellite' },
    out_time: '05:00 PM',
    out_time_log: { reporting_method: 'manual', location: { name: 'Head office' } },
  };
  const cancellation = { is_cancellation_request: true, request: correction };
  expect(getPunchCorrectionSummaryProperties(cancellation, t)).toContainEqual(
    expect.objectContaining({ labelKey: 'label.type', value: 'Correction | In+Out' }),
  );
  // "satellite" has no icon of its own, so the badge falls back to the pen. The clock-out has a
  // method but no translated name for it, so it gets no badge at all, only its location.
  expect(getProposedCorrectionItems(cancellation, t)).toEqual([
    {
      id: 'in',
      label: 'In',
      value: '09:00 AM',
      badgeText: 'By satellite',
      badgeIcon: IconEnum.Pen,
    },
    { id: 'out', label: 'Out', value: '05:00 PM', detail: 'Head office' },
  ]);
});
