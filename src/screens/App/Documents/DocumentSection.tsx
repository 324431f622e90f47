import { StyleSheet, View } from 'react-native';
import { RecordPart } from '@/components/frames/EmployeeRecordScreen/RecordPart';
import { DownloadDocumentItem } from '@/components/lists/DownloadDocumentItem/DownloadDocumentItem';
import type { DocumentGroup } from '@/data/documents/useDocumentsRecord';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

export function DocumentSection({ group }: { group: DocumentGroup }) {
  const { t } = useTranslation();
  const { query, documents, onAdd } = group;
  const title = t(group.title);
  return (
    <View style={layoutSharedStyles.mb24}>
      <View style={styles.header}>
        <Typography variant="titleMedium" style={layoutSharedStyles.flex}>
          {title}
        </Typography>
        {onAdd && (
          <Button
            variant="tertiary"
            iconLeading={IconEnum.Plus}
            accessibilityLabel={`${t('add')} ${title}`}
            onPress={onAdd}
          />
        )}
      </View>
      <RecordPart query={query} />
      {!query.isLoading &&
        documents.map(({ key, ...document }) => <DownloadDocumentItem key={key} {...document} />)}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 40 },
});
