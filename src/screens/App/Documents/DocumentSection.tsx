/*
 * Shows one titled group of documents, with a button for adding another where the group allows it.
 * The group supplies the title, the rows and the add action, while the state of loading comes in
 * separately, so that the parent can coordinate several sections.
 */
import { StyleSheet, View } from 'react-native';
import {
  RecordPart,
  type RecordPartProps,
} from '@/components/frames/EmployeeRecordScreen/RecordPart';
import { DownloadDocumentItem } from '@/components/lists/DownloadDocumentItem/DownloadDocumentItem';
import { DownloadDocumentPlaceholder } from '@/components/lists/DownloadDocumentItem/DownloadDocumentPlaceholder';
import type { DocumentGroup } from '@/data/documents/useDocumentsRecord';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

/**
 * `query` is used in place of `group.query`: the documents screen passes the state that
 * `showInOrder` returns for this section.
 */
type Props = { group: DocumentGroup; query: RecordPartProps['query'] };

export function DocumentSection({ group, query }: Props) {
  const { t } = useTranslation();
  const { documents, onAdd } = group;
  const title = t(group.title);
  // The button waits until loading ends and is left out when the group has no `onAdd`. The rows
  // stand beside `RecordPart` and not inside it, so documents that the group already has stay
  // visible when the query reports an error.
  return (
    <View style={layoutSharedStyles.mb24}>
      <View style={styles.header}>
        <Typography variant="titleMedium" style={layoutSharedStyles.flex}>
          {title}
        </Typography>
        {onAdd && !query.isLoading && (
          <Button
            variant="tertiary"
            iconLeading={IconEnum.Plus}
            accessibilityLabel={`${t('add')} ${title}`}
            onPress={onAdd}
          />
        )}
      </View>
      <RecordPart query={query} placeholder={<DownloadDocumentPlaceholder />} />
      {!query.isLoading &&
        documents.map(({ key, ...document }) => <DownloadDocumentItem key={key} {...document} />)}
    </View>
  );
}

/**
 * The minimum height keeps the row at least 40 high when there is no button in it.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 40 },
});
