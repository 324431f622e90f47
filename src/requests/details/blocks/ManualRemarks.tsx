/*
 * Shows the remarks on a pay run, each with its author, text and optional attachment.
 * `PayrunSection` handles loading and failure, and calls its child function only once there are
 * data. From then on `RemarkSection` draws the section, with either the entries or a line saying
 * that there are none.
 */
import { StyleSheet, View } from 'react-native';
import type { ManualRemark } from '@/data/finance/payrunQueries';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { type PayrunAnswer, PayrunSection } from './PayrunSection';
import { RequestsV2DetailsAttachmentItem } from './RequestsV2DetailsAttachmentItem';
import { RequestsV2DetailsSection } from './RequestsV2DetailsSection';
import { SeparatedEntries } from './SeparatedEntries';

type Props = {
  /**
   * A list that is missing or null counts as empty, so the section then says that there are no
   * remarks.
   */
  query: PayrunAnswer<{ manual_remarks?: ManualRemark[] | null }>;
  /**
   * Only its loading state, error and `refetch` matter, hence the unknown data.
   */
  lookup: PayrunAnswer<unknown>;
};

/** The payroll team's remarks on the pay run. */
export function ManualRemarks({ query, lookup }: Props) {
  const { t } = useTranslation();
  return (
    <PayrunSection title={t('label.remarks')} query={query} lookup={lookup}>
      {({ manual_remarks }) => <RemarkSection manualRemarks={manual_remarks ?? []} />}
    </PayrunSection>
  );
}

/**
 * Sets the title again, because `PayrunSection` returns its child without a frame once the data
 * are there. The keys are positions in the list, which suits entries that keep no state of their
 * own.
 */
function RemarkSection({ manualRemarks }: { manualRemarks: readonly ManualRemark[] }) {
  const { t } = useTranslation();
  return (
    <RequestsV2DetailsSection title={t('label.remarks')}>
      {manualRemarks.length > 0 ? (
        <SeparatedEntries
          items={manualRemarks}
          getKey={(_, index) => String(index)}
          renderItem={(remark) => <Remark {...remark} />}
        />
      ) : (
        <Typography appearance="tertiary" align="center">
          {t('empty_state.no_remarks_added')}
        </Typography>
      )}
    </RequestsV2DetailsSection>
  );
}

/** Name of the default picture that the service sends for people without a photo. */
const NO_PICTURE = 'missing.png';

function Remark({ avatar_thumb, added_by_name, reason, attachment }: ManualRemark) {
  const { t } = useTranslation();
  // Compares only the end, so a path before the name doesn't matter: "/images/missing.png" gives
  // initials, and so does a missing picture.
  const hasPicture = avatar_thumb && !avatar_thumb.endsWith(NO_PICTURE);
  return (
    <View style={styles.remark}>
      <View style={styles.author}>
        <Avatar
          size="l"
          variant={hasPicture ? 'image' : 'initials'}
          source={avatar_thumb}
          name={added_by_name}
        />
        <Typography variant="titleSmall" style={styles.name}>
          {added_by_name}
        </Typography>
      </View>
      <Typography appearance="secondary">{reason}</Typography>
      {attachment?.document ? (
        <RequestsV2DetailsAttachmentItem
          attachment={{ name: t('label.attachment'), url: attachment.document }}
        />
      ) : null}
    </View>
  );
}

/**
 * `flex: 1` limits the name to the width left beside the avatar, so a long one wraps instead of
 * running out of the row.
 */
const styles = StyleSheet.create({
  remark: { gap: 12 },
  author: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
});
