/*
 * Fills in the texts, the icon and the colour that the caller leaves out, and hands everything
 * else on to `Empty`, which does the rendering.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { IconEnum } from '../Icon/IconEnum';
import { Empty, type EmptyProps } from './Empty';

/** `Empty` with default texts for a search without results. */
export function EmptyState({
  title,
  description,
  avatarIcon = IconEnum.MagnifyingGlass,
  avatarColor = 'grey',
  ...others
}: EmptyProps) {
  const { t } = useTranslation();
  // `??` keeps an empty string, so a caller can pass one to hide the title or description.
  return (
    <Empty
      title={title ?? t('label.no_matches_for_value', { value: '' })}
      description={description ?? t('label.check_for_typos_or_try_a_different_keyword')}
      avatarIcon={avatarIcon}
      avatarColor={avatarColor}
      {...others}
    />
  );
}
