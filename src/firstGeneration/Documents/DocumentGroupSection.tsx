/*
 * Draws one titled group of documents. The header pairs the translated title with an add button,
 * RecordPart gets the query and a placeholder to stand for the list, and the document rows follow
 * once the query is no longer loading. The add button waits for the same moment, and is left out
 * for a group without onAdd.
 */
import { StyleSheet, View } from 'react-native';
import {
  RecordPart,
  type RecordPartProps,
} from '@/components/frames/EmployeeRecordScreen/RecordPart';
import { DownloadDocumentItem } from '@/components/lists/DownloadDocumentItem/DownloadDocumentItem';
import { DownloadDocumentPlaceholder } from '@/components/lists/DownloadDocumentItem/DownloadDocumentPlaceholder';
import type { DocumentGroup } from '@/data/documents/useDocumentsRecord';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';
import { SectionTitle } from '../widgets/SectionTitle/SectionTitle';

/**
 * The query must be passed, but may be undefined.
 */
type Props = { group: DocumentGroup; query: RecordPartProps['query'] | undefined };

/**
 * The default applies to undefined, so a caller without a query of its own for this group gets
 * group.query, and the reads of isLoading below work on one query throughout.
 */
export function DocumentGroupSection({ group, query = group.query }: Props) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const { documents, onAdd } = group;
  const title = t(group.title);
  // React needs the key given directly, so it is split from the other document fields before they
  // are spread.
  return (
    <View style={layoutSharedStyles.mb24}>
      <View style={styles.header}>
        <SectionTitle text={title} />
        {onAdd && !query.isLoading && (
          <Pressable
            role="button"
            aria-label={`${t('add')} ${title}`}
            onPress={onAdd}
            style={({ pressed }) => [styles.add, pressed && styles.pressed]}
          >
            <IconCreator Icon={drawings.plus} size={15} color={theme.PRIMARY700} />
          </Pressable>
        )}
      </View>
      <RecordPart query={query} placeholder={<DownloadDocumentPlaceholder />} />
      {!query.isLoading &&
        documents.map(({ key, ...document }) => <DownloadDocumentItem key={key} {...document} />)}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  add: { padding: 14 },
  pressed: { opacity: 0.6 },
});
