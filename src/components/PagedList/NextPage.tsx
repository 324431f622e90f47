/*
 * Chooses what follows the last row: the placeholder while a page loads, a message with a retry
 * button after a failure, otherwise nothing.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { getErrorMessage } from '@/utils/errorMessages';
import type { ListQuery } from './PagedList';

type Props = { query: ListQuery; placeholder: ReactElement; gap: number };

/** Below the rows: the page that is on its way, or why it did not come. */
export function NextPage({ query, placeholder, gap }: Props) {
  const { t } = useTranslation();
  // Loading is checked before failure, so that a retry shows the placeholder at once and not the
  // old message.
  if (query.isFetchingNextPage) return <View style={{ marginTop: gap }}>{placeholder}</View>;
  // `query.error` alone could come from another load of the list; this flag ties it to the next
  // page.
  if (!query.isFetchNextPageError) return null;
  return (
    <View style={styles.failure}>
      <Typography appearance="secondary" align="center">
        {getErrorMessage(query.error, t('something_went_wrong_try_again'))}
      </Typography>
      <Button
        variant="secondary"
        size="s"
        text={t('start.retry')}
        onPress={() => void query.fetchNextPage?.()}
      />
    </View>
  );
}

const styles = StyleSheet.create({ failure: { alignItems: 'center', gap: 12, padding: 16 } });
