import dayjs, { type Dayjs } from 'dayjs';
import { type ComponentRef, type Ref, useEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Typography } from '@/design-system/Typography/Typography';
import { focus } from '@/platform/focus';
import { type Bounds, type CalendarCell, getCells, PANELS, type Panel } from './calendarCells';

type Props = {
  panel: Panel;
  shown: Dayjs;
  bounds: Bounds;
  marked?: Date | Dayjs;
  onChoose: (cell: CalendarCell) => void;
  /** Returns whether there was another page to show. */
  onTurn: (by: 1 | -1) => boolean;
};

const WEEK = Array.from({ length: 7 }, (_, weekday) => weekday);

export function CalendarGrid({ panel, shown, bounds, marked, onChoose, onTurn }: Props) {
  const { unit, columns } = PANELS[panel];
  const cells = getCells(panel, shown, bounds);
  const isChosen = (cell: CalendarCell | null) =>
    !!cell && !!marked && cell.date.isSame(marked, unit);
  // Only this cell can be reached with the tab key; the arrow keys lead to the others.
  const stop = cells.find(isChosen) ?? cells.find((cell) => cell && !cell.isDisabled);
  const stopRef = useRef<ComponentRef<typeof View>>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new panel removes the focused cell
  useEffect(() => focus.take(stopRef.current), [panel]);
  const width = `${100 / columns}%` as const;
  return (
    <View style={styles.panel}>
      {panel === 'days' ? (
        <View aria-hidden style={styles.grid}>
          {WEEK.map((weekday) => (
            <View key={weekday} style={[styles.weekday, { width }]}>
              <Typography variant="labelSmall" appearance="tertiary">
                {dayjs().day(weekday).format('dd')}
              </Typography>
            </View>
          ))}
        </View>
      ) : null}
      <View style={styles.grid} {...focus.walk(columns, onTurn)}>
        {cells.map((cell, index) =>
          cell ? (
            <Cell
              key={cell.label}
              panel={panel}
              cell={cell}
              width={width}
              isChosen={isChosen(cell)}
              isStop={cell === stop}
              ref={cell === stop ? stopRef : undefined}
              onPress={() => onChoose(cell)}
            />
          ) : (
            <View key={index} style={{ width }} />
          ),
        )}
      </View>
    </View>
  );
}

type CellProps = {
  panel: Panel;
  cell: CalendarCell;
  width: `${number}%`;
  isChosen: boolean;
  isStop: boolean;
  ref?: Ref<ComponentRef<typeof View>>;
  onPress: () => void;
};

function Cell({ panel, cell, width, isChosen, isStop, ref, onPress }: CellProps) {
  const { theme } = useAppContext();
  const { text, label, isNow, isDisabled } = cell;
  return (
    <Pressable
      ref={ref}
      role="button"
      aria-label={label}
      aria-pressed={isChosen}
      tabIndex={isStop ? 0 : -1}
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.cell, { width }]}
    >
      {({ pressed }) => (
        <View
          style={[
            styles.mark,
            panel === 'days' ? styles.day : styles.wide,
            isNow && { borderColor: theme.PRIMARY600 },
            pressed && { backgroundColor: theme.GRAY100 },
            isChosen && { backgroundColor: theme.PRIMARY600 },
          ]}
        >
          <Typography
            variant={isNow || isChosen ? 'labelMedium' : 'bodyMedium'}
            appearance={isChosen ? 'onAccent' : 'primary'}
            style={isDisabled && { color: theme.GRAY300 }}
          >
            {text}
          </Typography>
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // As high as the longest month, so that nothing jumps.
  panel: { minHeight: 6 * 44 + 28 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  weekday: { height: 28, alignItems: 'center', justifyContent: 'center' },
  cell: { height: 44, padding: 2, alignItems: 'center' },
  mark: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 20,
  },
  day: { width: 40 },
  wide: { alignSelf: 'stretch' },
});
