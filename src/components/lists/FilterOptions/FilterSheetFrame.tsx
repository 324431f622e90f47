/*
 * Stacks the search box, the strip of categories, the options and the two buttons. It has no
 * state: the caller owns the search text, the categories and the choices, and learns of input
 * through the callbacks.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useTranslation } from '@/i18n/useTranslation';
import { SheetFooter } from '../../sheets/TitledSheet/TitledSheet';
import { ListSearch } from '../PagedList/ListSearch';
import { Strip } from '../Strip/Strip';

type Props = {
  /**
   * The caller has to pass back what `onSearch` reported.
   */
  search: string;
  onSearch: (text: string) => void;
  /** Counts the resets, see `ListSearch`. */
  resets?: number;
  /** Buttons that switch between the categories. */
  categories: ReactNode;
  /** The options of the chosen category. */
  children: ReactNode;
  onApply: () => void;
  onReset: () => void;
};

/**
 * The common content of all filter sheets below their title: search, categories, options and
 * buttons.
 */
export function FilterSheetFrame({
  search,
  onSearch,
  resets,
  categories,
  children,
  onApply,
  onReset,
}: Props) {
  const { t } = useTranslation();
  // A fragment adds no view, so these parts become children of the caller's view. The options
  // should fill the remaining height, as `FilterOptionList` does with `flex: 1`, to keep the
  // buttons at the bottom.
  return (
    <>
      <ListSearch
        value={search}
        onSearch={onSearch}
        resets={resets}
        delay={500}
        placeholder={t('placeholder.mobile.search')}
        style={styles.side}
      />
      <Strip style={styles.strip} contentContainerStyle={styles.categories}>
        {categories}
      </Strip>
      {children}
      <SheetFooter>
        <Button text={t('label.apply_filters')} onPress={onApply} />
        <Button
          variant="tertiary"
          appearance="danger"
          text={t('action.reset_filters')}
          onPress={onReset}
        />
      </SheetFooter>
    </>
  );
}

/**
 * The strip neither grows nor shrinks, which leaves the spare height to the options and keeps a
 * long list from squeezing the buttons.
 */
const styles = StyleSheet.create({
  side: { marginHorizontal: layoutPadding },
  strip: { flexGrow: 0, flexShrink: 0 },
  categories: { flexGrow: 1, paddingHorizontal: layoutPadding, gap: 8 },
});
