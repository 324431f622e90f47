/*
 * Lays out one collapsible section for a request's Seha check: a badge in the header, then a
 * banner, the report's rows and a footer for another check. `useSehaVerification` turns the
 * request into a single model, and the parts below take their share of it. The rate limit is the
 * exception, as it is passed to the footer straight from the request.
 */
import { StyleSheet, View } from 'react-native';
import type { SehaShowRequest } from '@/data/requests/seha/sehaRequestParsers';
import { AccordionContent } from '@/design-system/Accordion/AccordionContent';
import { AccordionHeader } from '@/design-system/Accordion/AccordionHeader';
import { AccordionItem } from '@/design-system/Accordion/AccordionItem';
import { AccordionRoot } from '@/design-system/Accordion/AccordionRoot';
import { Badge } from '@/design-system/Badge/Badge';
import { Separator } from '@/design-system/Separator/Separator';
import { useTranslation } from '@/i18n/useTranslation';
import { SehaVerificationBanner } from './SehaVerificationBanner';
import { SehaVerificationDetailRows } from './SehaVerificationDetailRows';
import { SehaVerificationFooter } from './SehaVerificationFooter';
import { useSehaVerification } from './useSehaVerification';

/** The state of Seha's check of the medical report. Super admins can start another check. */
export function SehaVerification({ request }: { request: SehaShowRequest }) {
  const { t } = useTranslation();
  const model = useSehaVerification(request);
  // No model means no section at all, separator included. The return has to stay below the hooks,
  // which must run on every render.
  if (!model) return null;
  // The footer needs a beneficiary and a reason to appear: an action, an issue with the number or
  // a failed lookup. Its key joins action and report ID, so "verify" without an ID gives
  // `verify-undefined`, and a change in either half mounts a new footer.
  const { accordionBadge, banner, detailRows, footer, action, beneficiary } = model;
  return (
    <View>
      <Separator />
      <AccordionRoot variant="borderless" collapsible>
        <AccordionItem value="seha-verification">
          <AccordionHeader
            title={t('seha_verification')}
            style={styles.flush}
            trailingSlot={<Badge variant="secondary" size="m" {...accordionBadge} />}
          />
          <AccordionContent style={[styles.flush, styles.content]}>
            <SehaVerificationBanner banner={banner} />
            {detailRows.length > 0 ? <SehaVerificationDetailRows rows={detailRows} /> : null}
            {beneficiary && (action || beneficiary.issue || beneficiary.failure) ? (
              // Remounts after each check, which resets the typed ID.
              <SehaVerificationFooter
                key={`${action}-${footer?.sehaId}`}
                model={model}
                beneficiary={beneficiary}
                rateLimit={request.seha_verification_rate_limit}
              />
            ) : null}
          </AccordionContent>
        </AccordionItem>
      </AccordionRoot>
    </View>
  );
}

const styles = StyleSheet.create({
  // Aligned with the other sections.
  flush: { paddingHorizontal: 0 },
  content: { gap: 16 },
});
