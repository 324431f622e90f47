/*
 * Renders the reason and the attachments of a request as one section. The exported component only
 * picks the renderer: the `Reason` of the details look, if it has one, or else the default below.
 * Both get the same props.
 */
import { StyleSheet } from 'react-native';
import { Badge } from '@/design-system/Badge/Badge';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import type { RequestReason } from '../builders/getRequestReasonSectionProps';
import { useDetailsLook } from '../DetailsLook';
import { RequestsV2DetailsAttachmentItem } from './RequestsV2DetailsAttachmentItem';
import { RequestsV2DetailsSection } from './RequestsV2DetailsSection';
import { SeparatedEntries } from './SeparatedEntries';

/** The reason of the request, and its attachments. */
export function RequestsV2DetailsReasonSection(props: RequestReason) {
  const { Reason = DefaultReason } = useDetailsLook();
  return <Reason {...props} />;
}

function DefaultReason(props: RequestReason) {
  const { title, reason, reasonType, isPregnancyLeave, attachments } = props;
  const { t } = useTranslation();
  // `reason` is an empty string if there is none. A request with neither text nor files gets no
  // section, not even its separator line.
  if (!reason && attachments.length === 0) return null;
  // For a pregnancy leave two labels are joined by ' - '. Otherwise the array has one entry, so no
  // dash appears.
  const usualTitle = [
    t('label.reason'),
    ...(isPregnancyLeave ? [t('label.pregnancy_related_sick_leave')] : []),
  ].join(' - ');
  // With files but neither `title` nor `reason`, the title is an empty string. The default section
  // then draws no heading, and so no type badge either.
  return (
    <RequestsV2DetailsSection
      title={title ?? (reason && usualTitle)}
      titleAccessory={reasonType ? <Badge text={reasonType} numberOfLines={0} /> : null}
      titleContainerStyle={styles.title}
    >
      {reason ? <Typography appearance="secondary">{reason}</Typography> : null}
      <SeparatedEntries
        items={attachments}
        getKey={({ id, url }, index) => String(id ?? url ?? index)}
        renderItem={(attachment) => <RequestsV2DetailsAttachmentItem attachment={attachment} />}
      />
    </RequestsV2DetailsSection>
  );
}

const styles = StyleSheet.create({
  // A long type moves to a line of its own.
  title: { flexWrap: 'wrap', justifyContent: 'space-between' },
});
