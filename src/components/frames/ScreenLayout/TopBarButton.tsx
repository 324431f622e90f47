import { Button, type ButtonProps } from '@/design-system/Button/Button';
import { UXTapZone8 } from '@/design-system/layout/layoutConstants';

type Props = Omit<ButtonProps, 'size'> & { icon?: string };

/** The kit's button as the actions of a top bar use it. */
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
