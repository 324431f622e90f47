/*
 * Shows the choice to use time off in lieu first, the costs of the leave and the tick for a
 * pregnancy-related sick leave. The ticks read and change `leave`, the values of the form, while
 * the costs are shown for `filed`, which is what would be sent. The parent loads the preview and
 * passes it in as `costs`.
 */
import { SkeletonOf } from '@/design-system/Skeleton/SkeletonOf';
import { useTranslation } from '@/i18n/useTranslation';
import { roundDays } from '@/utils/roundDays';
import { FormSection } from '../../form/FormSection';
import { FormTick } from './FormTick';
import { LeaveCosts } from './LeaveCosts';
import type { LeaveFieldsProps } from './LeaveFieldsProps';
import type { LeaveValues } from './LeaveValues';
import { hasModes, isSick, isToilEnough, isToilOffered, type LeaveOffers } from './leaveRules';
import type { useLeavePreview } from './useLeavePreview';

type Props = LeaveFieldsProps & {
  offers: LeaveOffers;
  /** The leave as it would be filed. */
  filed: LeaveValues;
  costs: ReturnType<typeof useLeavePreview>;
  hasToilCard: boolean;
};

/** The balances from which the days are taken, and what remains of them. */
export function LeaveBalances({ leave, set, offers, filed, costs, hasToilCard }: Props) {
  const { t } = useTranslation();
  const { toil } = offers;
  const hasToil = isToilOffered(leave, offers);
  // True while the preview loads, after it failed and once it is there. Otherwise, and without
  // time off in lieu to offer, there is nothing to show, and an empty section would remain.
  const isAsked = costs.isLoading || !!costs.error || !!costs.preview;
  if (!hasToil && !isAsked) return null;
  // Used twice below: as the shape of the placeholder during loading, and as the real tick
  // afterwards.
  const pregnancy = (
    <FormTick
      title={t('action.title.pregnancy_related_sick_leave')}
      description={t('action.pregnancy_related_sick_leave_description')}
      checked={leave.isPregnancy}
      onChange={(isPregnancy) => set({ isPregnancy })}
    />
  );
  // The pregnancy tick stays visible while it is set, even if the new preview doesn't allow it;
  // otherwise the user couldn't remove it.
  return (
    <FormSection isAwaited={costs.isLoading}>
      {hasToil ? (
        <FormTick
          title={t('label.use_toil_balance_first_title')}
          description={t('label.use_toil_balance_first_available_days', {
            count: roundDays(toil?.toil_available_balance),
            Count_total: roundDays(toil?.booked_toil_balance),
          })}
          checked={leave.usesToilFirst}
          onChange={(usesToilFirst) => set({ usesToilFirst })}
        />
      ) : null}
      <LeaveCosts
        leave={filed}
        costs={costs}
        hasSummary={isSick(leave) || (hasModes(leave, offers) && leave.mode === 'range')}
        hasToilCard={hasToilCard}
        isToilEnough={isToilEnough(filed, offers)}
      />
      {isSick(leave) && costs.isLoading ? <SkeletonOf>{pregnancy}</SkeletonOf> : null}
      {isSick(leave) &&
      !costs.isLoading &&
      (leave.isPregnancy || costs.preview?.allowed_pregnancy_sick_leave)
        ? pregnancy
        : null}
    </FormSection>
  );
}
