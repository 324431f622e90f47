/*
 * Sorts the rows into two groups by their date, puts a title before each group that has rows, and
 * gives `PagedList` the combined flat list. Its callbacks then tell titles from rows, and pass
 * only the rows on to the caller's `getKey` and `renderRow`.
 */
import { StyleSheet } from 'react-native';
import { PagedList, type PagedListProps } from '@/components/lists/PagedList/PagedList';
import { useTodayDate } from '@/core/clock/todayDateClock';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { isToday } from './isToday';

type Title = 'label.today' | 'label.earlier';
/**
 * Rows are wrapped in `item`, so a caller's row with a `title` field of its own isn't mistaken for
 * a section title.
 */
type DayRow<Row> = { title: Title } | { item: Row };

/**
 * Gives the date by which a row is grouped. Without one, the row goes under today.
 */
type Props<Row> = Omit<PagedListProps<Row>, 'getRowType' | 'decisions'> & {
  getDate: (row: Row) => string | null | undefined;
};

/** A paged list with two sections: today's rows and all earlier ones. */
export function DayList<Row>({ rows = [], getDate, getKey, renderRow, ...others }: Props<Row>) {
  const { t } = useTranslation();
  const today = useTodayDate();
  const text = TextStyles(useAppContext().theme);
  // Keeps the order of the rows and returns nothing for an empty group, so no title stands alone.
  // The two conditions below are opposites, so each row lands in exactly one group: rows dated
  // today, yesterday and today give a title, the first and third row, a title and the second row.
  const getPart = (title: Title, isMeant: (row: Row) => boolean): DayRow<Row>[] => {
    const part = rows.filter(isMeant).map((item) => ({ item }));
    return part.length > 0 ? [{ title }, ...part] : [];
  };
  return (
    <PagedList<DayRow<Row>>
      {...others}
      rows={[
        ...getPart('label.today', (row) => isToday(getDate(row), today)),
        ...getPart('label.earlier', (row) => !isToday(getDate(row), today)),
      ]}
      getKey={(row, index) => ('title' in row ? row.title : getKey(row.item, index))}
      renderRow={(row, index) =>
        'title' in row ? (
          <CustomText
            role="heading"
            text={t(row.title)}
            style={[text.textMedium14UtilityGray500, styles.title]}
          />
        ) : (
          renderRow(row.item, index)
        )
      }
    />
  );
}

const styles = StyleSheet.create({ title: { paddingVertical: 4 } });
