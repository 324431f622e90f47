import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { PagedList } from '@/components/lists/PagedList/PagedList';
import { useTranslation } from '@/i18n/useTranslation';
import { useOpenRequest, useSaidChanges } from '../OpenRequestContext';
import { CommentComposer } from './CommentComposer';
import { useActivityItems } from './useActivityItems';

/** The request's approval steps and comments. */
export function RequestsV2DetailsActivitiesScreen() {
  const { t } = useTranslation();
  const { refetch, commentSentAt } = useOpenRequest();
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>();
  useSaidChanges(() => navigate('RequestsV2DetailsInfoScreen'));
  const { items, renderItem, sheets } = useActivityItems();
  return (
    <ScreenLayout topBarElement={false}>
      <PagedList
        // The screen around the tabs shows its loading state and errors.
        query={{ isLoading: false, error: null, refetch }}
        rows={items}
        getKey={({ key }) => key}
        renderRow={renderItem}
        gap={12}
        placeholder={<View />}
        empty={{ title: t('empty_state.no_results_found') }}
        contentContainerStyle={styles.list}
      />
      {/* The new `key` resets the field: a comment that was sent with a file is no longer a draft. */}
      <CommentComposer key={commentSentAt} />
      {sheets}
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: 16, paddingVertical: 12 } });
