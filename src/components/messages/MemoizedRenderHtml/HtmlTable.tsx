/*
 * Draws the rows of a parsed table as nested flex rows inside a strip. The columns are worked out
 * from all rows together, and each cell takes its size from them, which keeps the vertical borders
 * in line from row to row. A row that ends early is filled up first. What stands in a cell is left
 * to the caller's `renderCell`, so the table doesn't import the component that draws blocks and
 * that itself imports the table.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBaseDesignTokens } from '@/design-system/theme/TokenProvider';
import { Strip } from '../../lists/Strip/Strip';
import { fillRow, getCellSize, getColumns } from './getColumns';
import type { Block, Cell } from './readHtml';

type Props = {
  rows: Cell[][];
  renderCell: (cell: Block[]) => ReactNode;
};

/**
 * Every column is at least as wide as its longest word. A table that is wider than the screen
 * scrolls sideways.
 */
export function HtmlTable({ rows, renderCell }: Props) {
  const { border } = useBaseDesignTokens().tokens.colors.sys;
  const line = { borderColor: border.secondary };
  // Takes all rows at once, because a long word in one row widens its column in the others too.
  const columns = getColumns(rows);
  return (
    <Strip bounces={false} contentContainerStyle={styles.content}>
      <View style={[styles.table, line]}>
        {rows.map((cells, row) => (
          <View key={row} style={[styles.row, row > 0 && styles.nextRow, line]}>
            {fillRow(columns, cells).map((cell) => (
              <View
                key={cell.column}
                style={[
                  styles.cell,
                  getCellSize(columns, cell),
                  cell.column > 0 && styles.nextCell,
                  line,
                ]}
              >
                {renderCell(cell.blocks)}
              </View>
            ))}
          </View>
        ))}
      </View>
    </Strip>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  table: { flexGrow: 1, borderWidth: 1, borderRadius: 8 },
  row: { flexDirection: 'row' },
  nextRow: { borderTopWidth: 1 },
  cell: { flexShrink: 0, paddingVertical: 8, paddingHorizontal: 6 },
  nextCell: { borderStartWidth: 1 },
});
