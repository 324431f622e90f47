/*
 * Draws the controls of the calendar: the title, a button for today and two arrows that turn the
 * page. It keeps no state of its own. The page comes in as `panel` and `shown`, and each press
 * goes back to the caller through a callback. An arrow is disabled while `canTurn` finds no
 * selectable cell on the page in its direction.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { type Bounds, canTurn, getTitle, type Panel } from './calendarCells';

type Props = {
  panel: Panel;
  shown: Dayjs;
  bounds: Bounds;
  onTitlePress: () => void;
  /**
   * 1 turns to the next page and -1 to the previous one; a page is a month, a year or 20 years,
   * depending on the panel.
   */
  onTurn: (by: 1 | -1) => void;
  onToday: () => void;
};

export function CalendarHeader({ panel, shown, bounds, onTitlePress, onTurn, onToday }: Props) {
  const { t } = useTranslation();
  // Only the day panel can hide the button; above months or years it stays, even if today is among
  // them.
  const isTodayShown = panel === 'days' && shown.isSame(dayjs(), 'month');
  return (
    <View style={styles.row}>
      <Button
        variant="tertiary"
        text={getTitle(panel, shown)}
        aria-live="polite"
        iconTrailing={panel === 'days' ? IconEnum.ChevronDown : undefined}
        onPress={onTitlePress}
        style={styles.title}
      />
      {isTodayShown ? null : (
        <Button variant="tertiary" size="s" text={t('label.today')} onPress={onToday} />
      )}
      <Button
        variant="tertiary"
        iconLeading={IconEnum.ChevronLeft}
        flipIconLeadingForRTL
        accessibilityLabel={t('cta.previous')}
        disabled={!canTurn(panel, shown, -1, bounds)}
        style={styles.turn}
        onPress={() => onTurn(-1)}
      />
      <Button
        variant="tertiary"
        iconLeading={IconEnum.ChevronRight}
        flipIconLeadingForRTL
        accessibilityLabel={t('label.next')}
        disabled={!canTurn(panel, shown, 1, bounds)}
        style={styles.turn}
        onPress={() => onTurn(1)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { marginEnd: 'auto' },
  turn: { backgroundColor: 'transparent', borderColor: 'transparent' },
});
