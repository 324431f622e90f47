/*
 * Draws one title of the tab bar as a pressable tab. It keeps no state: the parent says whether it
 * is active, handles the press and receives its layout. The title goes through `tText` first, and
 * its length after that decides the share of the width in a bar that does not scroll.
 */
import {
  type LayoutChangeEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
} from 'react-native';
import { SCREEN_WIDTH } from '@/design-system/layout/screenSize';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { focus } from '@/platform/focus';
import type { TopTabItem } from './TopTabItem';

type Props = {
  item: TopTabItem;
  isActive: boolean;
  onPress: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
  scrollable: boolean;
  labelStyle?: StyleProp<TextStyle>;
};

/**
 * Counted in characters. A title of 15 still gets flex 1, one of 16 gets flex 2: beside two short
 * titles it then takes half of the bar instead of a third.
 */
const LONG_TITLE = 15;

export function Tab({ item, isActive, onPress, onLayout, scrollable, labelStyle }: Props) {
  const { tText } = useTranslation();
  const { textSemiBold16Primary700, textSemiBold16GRAY500 } = TextStyles(useAppContext().theme);
  const title = tText(item.title);
  return (
    <Pressable
      role="tab"
      aria-selected={isActive}
      {...focus.pressOnSpace}
      onPress={onPress}
      onLayout={onLayout}
      style={[
        styles.tab,
        scrollable ? styles.natural : { flex: title.length > LONG_TITLE ? 2 : 1 },
      ]}
    >
      <CustomText
        text={title}
        numberOfLines={1}
        style={[isActive ? textSemiBold16Primary700 : textSemiBold16GRAY500, labelStyle]}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tab: { height: '100%', alignItems: 'center', justifyContent: 'center' },
  natural: { marginHorizontal: SCREEN_WIDTH * 0.03 },
});
