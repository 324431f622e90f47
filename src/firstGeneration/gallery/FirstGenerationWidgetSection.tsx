/*
 * Shows the widgets that first-generation screens share, filled with sample data. The search text
 * and the tick are held in state here, because both widgets get their value from outside and
 * report changes back; the other samples are fixed. No colour is written down here: those of the
 * request kinds and of the statuses come from the same helpers for every sample, so a change in a
 * helper shows up on this page.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Strip } from '@/components/lists/Strip/Strip';
import { REQUEST_TYPES, splitRequestType } from '@/data/requests/REQUEST_TYPES';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { Typography } from '@/design-system/Typography/Typography';
import { sample } from '@/gallery/sample';
import { useRequestTypeStyles } from '../Home/YourRequests/useRequestTypeStyles';
import { CustomCheckBox } from '../widgets/CustomCheckBox/CustomCheckBox';
import { colorsController } from '../widgets/DataRowItem/colorsController';
import { DataRowItem } from '../widgets/DataRowItem/DataRowItem';
import { SearchView } from '../widgets/SearchView/SearchView';
import { TopTabs } from '../widgets/TopTabs/TopTabs';
import { UserInfoView } from '../widgets/UserInfoView/UserInfoView';

/**
 * Taken from the keys of REQUEST_TYPES, so a new type appears in the strip by itself.
 * Cancellations are left out.
 */
const KINDS = Object.keys(REQUEST_TYPES).filter((type) => !splitRequestType(type).isCancellation);

/**
 * The name is long in both languages, which shows how the card copes with little space.
 */
const employee = {
  full_name_i18n: sample(
    'Abdulrahman Muhammad Al-Qahtani Al-Shammari',
    'عبدالرحمن محمد القحطاني الشمري',
  ),
  job_title: sample('Senior payroll accountant', 'محاسب رواتب أول'),
  code: 'KV-10442',
};

/**
 * A page shows its position counted from 1, so the one at index 2 shows a 3. That makes it easy to
 * tell which page the second set of tabs below has opened.
 */
const PAGES = ['all', 'current_and_scheduled', 'history'].map((title, key) => ({
  key,
  title,
  component: (
    <Typography align="center" style={{ padding: 24 }}>
      {key + 1}
    </Typography>
  ),
}));

/**
 * Props that aren't given aren't passed on either, so a plain `<Pages />` shows the defaults of
 * TopTabs. The negative margin lets the tabs extend 16 points beyond the other widgets on both
 * sides.
 */
const Pages = (props: { scrollable?: boolean; index?: number }) => (
  <View style={{ height: 120, marginHorizontal: -16 }}>
    <TopTabs tabs={PAGES} {...props} />
  </View>
);

/**
 * A component of its own, because the styles come from a hook, which must not be called in the
 * loop over KINDS.
 */
function Kind({ type }: { type: string }) {
  const { icon, textColor, backgroundColor } = useRequestTypeStyles(type);
  return (
    <View style={[styles.kind, { backgroundColor }]}>
      <IconCreator Icon={icon} size={18} color={textColor} />
      <Typography variant="labelMedium" appearance={null} style={{ color: textColor }}>
        {type}
      </Typography>
    </View>
  );
}

/** The shared widgets of first-generation screens. */
export function FirstGenerationWidgetSection() {
  const [text, setText] = useState('');
  const [isTicked, setIsTicked] = useState(true);
  return (
    <View style={styles.list}>
      <SearchView value={text} onChangeText={setText} onSearchClear={() => setText('')} />
      <UserInfoView employee={employee} />
      <UserInfoView employee={employee} dateTime="2025-03-05T12:05:00" />
      <CustomCheckBox toggle={isTicked} setToggle={setIsTicked} />
      <Strip contentContainerStyle={styles.strip}>
        {KINDS.map((type) => (
          <Kind key={type} type={type} />
        ))}
      </Strip>
      <View>
        {['Active', 'Pending', 'Inactive', 'Rejected'].map((status) => {
          // A plain function rather than a hook, so it can be called inside the loop.
          const { titleColor, backgroundColor } = colorsController(status);
          return (
            <DataRowItem
              key={status}
              icon={drawings.calendar}
              title={sample('Status', 'الحالة')}
              value={status}
              valueColor={titleColor}
              valueBackground={backgroundColor}
            />
          );
        })}
      </View>
      <Pages />
      <Pages scrollable index={2} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 16 },
  strip: { gap: 8 },
  kind: { flexDirection: 'row', alignItems: 'center', gap: 6, padding: 8, borderRadius: 8 },
});
