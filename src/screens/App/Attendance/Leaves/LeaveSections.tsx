/*
 * Lists sections with an optional title, their holidays and then their leaves. Holidays look the
 * same for each caller, while renderLeaves lets the caller draw the leaves, as cards or as
 * counters.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getHolidayKey } from '@/data/attendance/CompanyCalendarDetails';
import type { LeaveSection } from '@/data/attendance/getLeaveSections';
import { Typography } from '@/design-system/Typography/Typography';
import { HolidayCardView } from './HolidayCardView';
import { WeeklyEmptyCardView } from './WeeklyEmptyCardView';

/**
 * renderLeaves is also called for a section that has holidays but no leaves, so it must cope with
 * an empty list.
 */
type Props = {
  sections: readonly LeaveSection[];
  /** Renders the leaves of a section. */
  renderLeaves: (section: LeaveSection) => ReactNode;
};

/** Holidays and leaves, grouped by the day or week in which they are. */
export const LeaveSections = ({ sections, renderLeaves }: Props) => (
  <View style={styles.sections}>
    {sections.map((section) => (
      <View key={section.title ?? ''} style={styles.section}>
        {section.title ? <Typography variant="titleSmall">{section.title}</Typography> : null}
        {section.holidays.map((holiday) => (
          <HolidayCardView key={getHolidayKey(holiday)} holiday={holiday} />
        ))}
        {isEmptySection(section) ? <WeeklyEmptyCardView /> : renderLeaves(section)}
      </View>
    ))}
  </View>
);

/**
 * A single holiday is enough to make a section count as filled. The tabs use the same test to
 * decide whether to replace the whole list with an empty view.
 */
export const isEmptySection = ({ holidays, leaves }: LeaveSection) =>
  holidays.length + leaves.length === 0;

const styles = StyleSheet.create({
  sections: { gap: 16, padding: 16 },
  section: { gap: 8 },
});
