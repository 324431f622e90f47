/*
 * Picks an icon and a label for a punch log, using those of a manual entry if the log is missing
 * or its method unknown.
 */
import { drawings } from '@/design-system/images/drawings';
import { type Translate, t as translate } from '@/i18n/i18n';
import type { PunchLog } from '@/requests/kinds/PunchCorrection/punchCorrectionProperties';

const METHODS: Partial<Record<string, string>> = {
  manual: drawings.manual,
  biometric: drawings.biometric,
  geofencing: drawings.geofencing,
};

/** Label and icon for the way in which a punch was recorded. */
export function getReportingMethodLabelAndIcon(
  log: PunchLog | null | undefined,
  t: Translate = translate,
) {
  // A known method without a translated name keeps its icon and gets an empty title.
  const icon = METHODS[log?.reporting_method ?? ''];
  return {
    icon: icon ?? drawings.manual,
    title: log?.reporting_method_i18n || (icon ? '' : t('manual_entry')),
  };
}
