/*
 * Shows the number and the document of a residence permit and lets the person go on to wage
 * access. One query supplies the details, and its other fields go to `RecordContent`. The number
 * also goes to `useWageActivation`, whose `activate` either has a code sent or activates directly.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { AttachmentItem } from '@/components/fields/Attachments/AttachmentItem';
import { RecordContent } from '@/components/frames/EmployeeRecordScreen/RecordContent';
import { FooterBar } from '@/components/frames/KeyboardFooter/FooterBar';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { DetailRowItem } from '@/components/lists/DetailRowItem/DetailRowItem';
import { sayFailure } from '@/core/http/sayFailure';
import { useIqamaDetails } from '@/data/wageAccess/ewaApi';
import { Button } from '@/design-system/Button/Button';
import { Card } from '@/design-system/Card/Card';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Separator } from '@/design-system/Separator/Separator';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { useWageActivation } from './useWageActivation';

/** Shows the person's residence permit, without which wage access can't be activated. */
export default function IqamaDetailsScreen() {
  const { t } = useTranslation();
  const { data, ...query } = useIqamaDetails();
  // Before the details load, the number is undefined and the hook uses an empty string instead.
  // That isn't sent during loading, because the button needs a document from the same data.
  const { activate, isBusy } = useWageActivation(data?.document_number);
  // Only the first attachment is used. If the list is missing or empty, this is undefined: the
  // document block is dimmed, its name becomes "-" and the button is disabled. The button needs
  // this check because the footer is outside `RecordContent` and is drawn whatever the state of
  // the query.
  const document = data?.attachments?.[0];
  return (
    <ScreenLayout topBarLabel={t('label.iqama_details')}>
      <ScrollView contentContainerStyle={styles.page}>
        <RecordContent query={query}>
          <Card>
            <DetailRowItem isLast title={t('label.iqama_id')} value={data?.document_number} />
            <Separator style={styles.line} />
            <View style={[styles.document, !document && styles.missing]}>
              <Typography appearance="secondary">{t('label.iqama_document')}</Typography>
              <AttachmentItem
                name={document?.file_name ?? '-'}
                url={document?.file_url}
                testID="iqama-attachment-download"
                keepsButton
                onError={sayFailure}
              />
            </View>
          </Card>
        </RecordContent>
      </ScrollView>
      <FooterBar>
        <Button
          text={t('label.confrim_and_proceed')}
          loading={isBusy}
          disabled={!document || isBusy}
          onPress={activate}
        />
      </FooterBar>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  page: { padding: layoutPadding },
  line: { marginVertical: 4 },
  document: { gap: 12 },
  missing: { opacity: 0.3 },
});
