import { Button, type ButtonProps } from '@/design-system/Button/Button';
import { UXTapZone8 } from '@/design-system/layout/layoutConstants';

type Props = Omit<ButtonProps, 'size'> & { icon?: string };

/** A `Button` in the size and style for top bars. */
export function TopBarButton({ icon, iconLeading, ...others }: Props) {
  return (
    <Button
      variant="secondary"
      hitSlop={UXTapZone8}
      {...others}
      iconLeading={icon ?? iconLeading}
      size="m"
    />
  );
}
