/*
 * Connects the Seha ID input to the leave's values and decides when the fault found by `useSehaId`
 * becomes visible.
 */
import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import type { LeaveFieldsProps } from './LeaveFieldsProps';
import { SehaLeaveIdInput } from './SehaLeaveIdInput';
import type { useSehaId } from './useSehaId';

/**
 * `id` comes from the parent, so this field only displays the result of the check.
 */
type Props = LeaveFieldsProps & { id: ReturnType<typeof useSehaId> };

/** Shows an error only after something was typed or the field has lost focus. */
export function SehaId({ leave, set, id }: Props) {
  const { t } = useTranslation();
  const [isLeft, setIsLeft] = useState(false);
  // Spaces alone don't count as typed, but leaving the field does, even when it is empty.
  const isSaid = isLeft || leave.sehaId.trim() !== '';
  return (
    <SehaLeaveIdInput
      value={leave.sehaId}
      onChangeText={(sehaId) => set({ sehaId })}
      onBlur={() => setIsLeft(true)}
      required={id.isRequired}
      error={id.fault && isSaid ? t(id.fault) : undefined}
    />
  );
}
