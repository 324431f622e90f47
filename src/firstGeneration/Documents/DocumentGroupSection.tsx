import { StyleSheet, View } from 'react-native';
import { RecordPart } from '@/components/frames/EmployeeRecordScreen/RecordPart';
import { DownloadDocumentItem } from '@/components/lists/DownloadDocumentItem/DownloadDocumentItem';
import type { DocumentGroup } from '@/data/documents/useDocumentsRecord';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';
import { SectionTitle } from '../widgets/SectionTitle/SectionTitle';

export function DocumentGroupSection({ group }: { group: DocumentGroup }) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const { query, documents, onAdd } = group;
  const title = t(group.title);
  return (
    <View style={layoutSharedStyles.mb24}>
      <View style={styles.header}>
        <SectionTitle text={title} />
        {onAdd && (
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
      <RecordPart query={query} />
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
