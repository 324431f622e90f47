import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CalendarGrid } from './CalendarGrid';
import { CalendarHeader } from './CalendarHeader';
import {
  type Bounds,
  type CalendarCell,
  canTurn,
  keepInside,
  PANELS,
  type Panel,
} from './calendarCells';
import { SwipeArea } from './SwipeArea';

type Props = Bounds & {
  /** The date chosen so far; without it the calendar opens on today. */
  date?: Date;
  onPick: (date: Date) => void;
};

const NARROWER = { years: 'months', months: 'days' } as const;

/** One press picks a day; two more lead to any year. */
export function Calendar({ date, minimumDate, maximumDate, onPick }: Props) {
  const bounds = { minimumDate, maximumDate };
  const [panel, setPanel] = useState<Panel>('days');
  const [shown, setShown] = useState<Dayjs>(() => keepInside(dayjs(date), bounds));

  const turnPage = (by: 1 | -1) => {
    if (!canTurn(panel, shown, by, bounds)) return false;
    const [count, unit] = PANELS[panel].page;
    setShown(shown.startOf('month').add(count * by, unit));
    return true;
  };
  const choose = (cell: CalendarCell) => {
    if (panel === 'days') {
      const time = dayjs(date);
      onPick(cell.date.hour(time.hour()).minute(time.minute()).toDate());
      return;
    }
    setShown(cell.date);
    setPanel(NARROWER[panel]);
  };

  return (
    <SwipeArea onTurn={turnPage}>
      <View style={styles.calendar}>
        <CalendarHeader
          panel={panel}
          shown={shown}
          bounds={bounds}
          onTitlePress={() => setPanel(panel === 'days' ? 'years' : 'days')}
          onTurn={turnPage}
          onToday={() => {
            setShown(keepInside(dayjs(), bounds));
            setPanel('days');
          }}
        />
        <CalendarGrid
          panel={panel}
          shown={shown}
          bounds={bounds}
          marked={panel === 'days' ? date : shown}
          onChoose={choose}
          onTurn={turnPage}
        />
      </View>
    </SwipeArea>
  );
}

const styles = StyleSheet.create({ calendar: { padding: 12, paddingBottom: 0, gap: 4 } });
