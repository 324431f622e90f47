/*
 * The heading above the request cards on home, which also chooses whose requests are listed. The
 * parent owns the chosen mode and passes it in with its setter, while only the open state of the
 * menu lives here. The toggle, a press elsewhere in the row, a choice in the menu and the callback
 * given to useNextVisits all act on that one state.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useNextVisits } from '@/core/query/visits';
import { HOMESCREENV2_EVENTS } from '@/core/telemetry/HOMESCREENV2_EVENTS';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { useHomeEvent } from '../../data/session/useHomeEvent';
import { ViewAll } from '../../widgets/ViewAll/ViewAll';

/**
 * The single source for the modes: the type, the menu entries and their labels derive from it. The
 * keys also end up in test ids and in the route parameter for RequestsTabsScreen, so renaming one
 * affects more than this menu.
 */
const MODES = { my_requests: 'label.your_requests', team_requests: 'label.team_requests' } as const;
export type RequestMode = keyof typeof MODES;
/**
 * Object.keys is typed as string[], hence the cast. The order of the keys in MODES is the order in
 * the menu.
 */
const OPTIONS = Object.keys(MODES) as RequestMode[];

type Props = { requestType: RequestMode; setRequestType: (mode: RequestMode) => void };

/**
 * The title of the list, with a menu to switch between own and team requests, and a link to the
 * complete list.
 */
export function Header({ requestType, setRequestType }: Props) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const text = TextStyles(theme);
  const navigation = useAppNavigation();
  const sendHomeEvent = useHomeEvent();
  const [isOpen, setIsOpen] = useState(false);
  // Otherwise a menu that was left open would still cover the first card.
  useNextVisits(() => setIsOpen(false));
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={() => setIsOpen(false)} style={styles.row}>
      <Pressable
        testID="dropdown-button"
        role="button"
        aria-expanded={isOpen}
        onPress={() => {
          // The toggle lies inside the pressable row, whose handler closes the menu. The innermost
          // pressable takes the press, so the row doesn't undo this change.
          setIsOpen(!isOpen);
          sendHomeEvent(HOMESCREENV2_EVENTS.DROPDOWN_OPENED, { selectedOption: requestType });
        }}
        style={styles.toggle}
      >
        <CustomText text={t(MODES[requestType])} style={text.textSemiBold16Blackish} />
        <Icon
          icon={IconEnum.ChevronDown}
          size={4}
          appearance="tertiary"
          style={isOpen && styles.turned}
        />
      </Pressable>
      <ViewAll
        onPress={() =>
          navigation.navigate('RequestsTabsScreen', {
            resetRequests: true,
            // A different value each time, so that the tab changes even if the same one was
            // requested before.
            requestType: `${requestType}${Math.random()}`,
          })
        }
      />
      {isOpen ? (
        <View role="menu" style={[styles.menu, { backgroundColor: theme.WHITE }]}>
          {OPTIONS.map((mode) => (
            <Pressable
              key={mode}
              testID={`${mode}-button`}
              role="menuitem"
              onPress={() => {
                // Choosing the current mode again leaves the list as it is and just closes the
                // menu.
                setRequestType(mode);
                setIsOpen(false);
              }}
              style={[styles.option, mode === requestType && styles.chosen]}
            >
              <CustomText text={t(MODES[mode])} style={text.textMedium14Gray900} />
            </Pressable>
          ))}
        </View>
      ) : null}
    </Pressable>
  );
}

/**
 * The menu is positioned absolutely, so opening it doesn't push the cards down. Its top of 44
 * matches the minimum height of the toggle, which makes it begin just below; change both together.
 * Using start instead of left keeps it on the correct side in right-to-left layouts.
 */
const styles = StyleSheet.create({
  row: {
    // The open menu has to cover the cards below.
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44 },
  turned: { transform: [{ rotate: '180deg' }] },
  menu: {
    position: 'absolute',
    top: 44,
    start: 16,
    minWidth: 160,
    padding: 4,
    borderRadius: 8,
    boxShadow: '0px 4px 12px rgba(16, 24, 40, 0.16)',
  },
  option: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 12, borderRadius: 6 },
  chosen: { backgroundColor: appColors.BrandLightest },
});
