/*
 * Draws one selectable card with optional leading content, a title and a radio mark. It holds no
 * state: the parent passes `selected` and changes it in answer to `onSelect`.
 */
import type { ReactNode } from 'react';
import { Card } from '@/design-system/Card/Card';
import { Radio } from '@/design-system/Radio/Radio';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';

type Props = {
  title: string;
  leading?: ReactNode;
  selected?: boolean;
  disabled?: boolean;
  onSelect: () => void;
};

/** One choice of several; a press anywhere takes it. */
export function InteractiveCard({ title, leading, selected = false, disabled, onSelect }: Props) {
  // The card and the radio get the same handler and the same disabled state, so a press on the
  // round mark selects just as a press on the card does.
  return (
    <Card
      interactive
      selected={selected}
      disabled={disabled}
      onPress={onSelect}
      contentWrapperStyle={[layoutSharedStyles.rowCenter, layoutSharedStyles.gap12]}
    >
      {leading}
      <Typography variant="titleSmall" style={layoutSharedStyles.flex}>
        {title}
      </Typography>
      <Radio
        checked={selected}
        value={title}
        accessibilityLabel={title}
        disabled={disabled}
        onPress={onSelect}
      />
    </Card>
  );
}
