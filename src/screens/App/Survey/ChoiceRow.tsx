import { StyleSheet, View } from 'react-native';
import { Card } from '@/design-system/Card/Card';
import { useToggleStyles } from '@/design-system/Checkbox/useToggleStyles';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Typography } from '@/design-system/Typography/Typography';
import { focus } from '@/platform/focus';

type Props = {
  text: string;
  /** Shown before the text. */
  emoji?: string;
  isChosen: boolean;
  /** Several may be chosen: a check box instead of a radio button. */
  isOneOfSeveral?: boolean;
  onPress: () => void;
};

/** An option as a row of the full width, which is easy to press. */
export function ChoiceRow({ text, emoji, isChosen, isOneOfSeveral = false, onPress }: Props) {
  const role = isOneOfSeveral ? 'checkbox' : 'radio';
  const { getBoxStyles, getMarkStyle } = useToggleStyles(isOneOfSeveral ? 'Checkbox' : 'Radio', {
    isOn: isChosen,
    disabled: false,
  });
  return (
    <Card
      interactive
      selected={isChosen}
      role={role}
      accessibilityRole={role}
      aria-checked={isChosen}
      accessibilityLabel={text}
      {...focus.pressOnSpace}
      onPress={onPress}
      contentWrapperStyle={styles.row}
    >
      {emoji ? (
        <View aria-hidden style={styles.emoji}>
          <Typography variant="headlineMedium">{emoji}</Typography>
        </View>
      ) : null}
      <Typography style={styles.text}>{text}</Typography>
      <View style={getBoxStyles(false)}>
        {isChosen ? (
          <Icon
            icon={isOneOfSeveral ? IconEnum.Check : IconEnum.CircleSolid}
            size={3}
            style={getMarkStyle(false)}
          />
        ) : null}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  // No higher than a line of text, so that five options fit on a small phone.
  emoji: { height: 24, justifyContent: 'center' },
  text: { flex: 1 },
});
