/*
 * Picks at most one badge from the two check results of a claim or report.
 */
import type { SpendCheck } from '@/data/spend/SpendRecords';
import { Badge } from '@/design-system/Badge/Badge';
import { IconEnum } from '@/design-system/Icon/IconEnum';

type Check = SpendCheck | null | undefined;

/** Shows a problem of a claim or report. Missing details come before a policy violation. */
export function CheckBadge({ valid, compliance }: { valid: Check; compliance: Check }) {
  // A failed validity check ends here even when it has no text, so a policy violation isn't shown
  // in its place.
  if (valid && !valid.value) {
    return valid.tag_i18n ? (
      <Badge
        appearance="danger"
        iconLeading={IconEnum.CircleExclamation}
        text={valid.tag_i18n}
        numberOfLines={0}
      />
    ) : null;
  }
  // Reached with a passed or absent validity check; an absent one shows nothing, whatever the
  // policy check says.
  if (!valid || !compliance || compliance.value || !compliance.tag_i18n) return null;
  return (
    <Badge
      appearance="warning"
      iconLeading={IconEnum.TriangleExclamation}
      text={compliance.tag_i18n}
      numberOfLines={0}
    />
  );
}
