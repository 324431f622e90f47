import { StyleSheet, View } from 'react-native';
import type { SehaColor } from '@/data/requests/seha/getSehaViewModel';
import type { SehaShowRequest } from '@/data/requests/seha/parseSehaShowRequest';
import { AccordionContent } from '@/design-system/Accordion/AccordionContent';
import { AccordionHeader } from '@/design-system/Accordion/AccordionHeader';
import { AccordionItem } from '@/design-system/Accordion/AccordionItem';
import { AccordionRoot } from '@/design-system/Accordion/AccordionRoot';
import { Badge } from '@/design-system/Badge/Badge';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Separator } from '@/design-system/Separator/Separator';
import { useTranslation } from '@/i18n/useTranslation';
import { SehaVerificationBanner } from './SehaVerificationBanner';
import { SehaVerificationDetailRows } from './SehaVerificationDetailRows';
import { SehaVerificationFooter } from './SehaVerificationFooter';
import { useSehaVerification } from './useSehaVerification';

const ICONS: Record<SehaColor, string> = {
  success: IconEnum.CircleCheckSolid,
  warning: IconEnum.TriangleExclamation,
  danger: IconEnum.CircleExclamation,
  info: IconEnum.CircleInfo,
};

/** How the medical report behind a leave stands with Seha; a super admin may have it checked again. */
export function SehaVerification({ request }: { request: SehaShowRequest }) {
  const { t } = useTranslation();
  const { badge, banner, rows, action, beneficiary } = useSehaVerification(request);
  return (
    <View>
      <Separator />
      <AccordionRoot variant="borderless" collapsible>
        <AccordionItem value="seha-verification">
          <AccordionHeader
            title={t('seha_verification')}
            style={styles.flush}
            trailingSlot={
              <Badge
                variant="secondary"
                size="m"
                text={t(badge.text)}
                appearance={badge.color}
                iconLeading={ICONS[badge.color]}
              />
            }
          />
          <AccordionContent style={[styles.flush, styles.content]}>
            <SehaVerificationBanner banner={banner} />
            {rows.length > 0 ? <SehaVerificationDetailRows rows={rows} /> : null}
            {beneficiary && (action || beneficiary.issue) ? (
              // What was typed belongs to the last check.
              <SehaVerificationFooter
                key={`${action}-${request.sehaId}`}
                request={request}
                beneficiary={beneficiary}
                action={action}
              />
            ) : null}
          </AccordionContent>
        </AccordionItem>
      </AccordionRoot>
    </View>
  );
}

const styles = StyleSheet.create({
  // In line with the sections around it.
  flush: { paddingHorizontal: 0 },
  content: { gap: 16 },
});
