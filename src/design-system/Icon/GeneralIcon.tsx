import { Icon, type IconProps } from './Icon';
import { RawIcon, type RawIconProps } from './RawIcon';

export type GeneralIconProps = IconProps | RawIconProps;

export const areRawIconProps = (props: unknown): props is RawIconProps =>
  typeof props === 'object' &&
  props !== null &&
  'icon' in props &&
  String(props.icon).startsWith('<');

/** Shows an icon of either kind: a member of `IconEnum` or an SVG document as text. */
export function GeneralIcon(props: GeneralIconProps) {
  return areRawIconProps(props) ? <RawIcon {...props} /> : <Icon {...(props as IconProps)} />;
}
