/*
 * Shows a warning icon that opens a sheet with an explanation, or nothing at all when the detail
 * is covered. Each mark owns its sheet and opens it through a ref, so callers pass just a flag and
 * a text.
 */
import { useRef } from 'react';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { UXTapZone } from '@/design-system/layout/layoutConstants';
import { appColors } from '@/design-system/palette/appColors';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';
import {
  FlightTicketPolicyExceptionModal,
  type FlightTicketPolicyExceptionModalRef,
} from './FlightTicketPolicyExceptionModal';

/** Marks a detail that the company's policy doesn't cover. A press shows the explanation. */
export function ExceptionMark({ isShown, text }: { isShown: boolean | undefined; text: string }) {
  const { t } = useTranslation();
  const sheet = useRef<FlightTicketPolicyExceptionModalRef>(null);
  // This return has to stay below the hooks: React needs the same hooks on every render, even when
  // isShown changes.
  if (!isShown) return null;
  return (
    <>
      <Pressable
        role="button"
        aria-label={t('communication.policy_exception')}
        hitSlop={UXTapZone}
        onPress={() => sheet.current?.toggle()}
      >
        <IconCreator Icon={drawings.warning} size={18} color={appColors.Warning500} />
      </Pressable>
      <FlightTicketPolicyExceptionModal ref={sheet} policyExceptionText={text} />
    </>
  );
}
