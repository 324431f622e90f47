/*
 * Tells why a section's query failed and offers to load it again, in place of the cards. The
 * message is taken from the query's error, with a general text when that yields nothing, even an
 * empty string. The skeleton is only handed on to `SectionNotice`, which takes its height from it.
 */
import type { UseQueryResult } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { getErrorMessage } from '@/utils/errorMessages';
import { SectionNotice } from './SectionNotice';

/**
 * Holds just what the sections read from a query. `refetch` is declared separately with an unknown
 * result, so that queries for different data fit.
 */
export type SectionQuery = Pick<
  UseQueryResult,
  'error' | 'isError' | 'isFetching' | 'isLoading'
> & { refetch: () => unknown };

type Props = { query: SectionQuery; renderSkeleton: (style: ViewStyle) => ReactNode };

/**
 * The button is disabled while the query is fetching, so that a second press can't ask for another
 * load.
 */
export function SectionFailure({ query, renderSkeleton }: Props) {
  const { t } = useTranslation();
  return (
    <SectionNotice renderSkeleton={renderSkeleton} contentStyle={styles.content}>
      <Icon icon={IconEnum.CircleExclamation} appearance="tertiary" size={5} />
      <View style={layoutSharedStyles.flex}>
        <Typography appearance="secondary" numberOfLines={3}>
          {getErrorMessage(query.error) || t('something_went_wrong').trim()}
        </Typography>
      </View>
      <Button
        size="s"
        variant="secondary"
        text={t('start.retry')}
        loading={query.isFetching}
        disabled={query.isFetching}
        onPress={() => void query.refetch()}
      />
    </SectionNotice>
  );
}

const styles = StyleSheet.create({
  content: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
