import { StyleSheet } from 'react-native';
import { MultiSelect, type MultiSelectProps } from '@/components/fields/MultiSelect/MultiSelect';

type Props = Omit<MultiSelectProps, 'containerStyle'>;

/** A field for several options of the company. Without any options it looks disabled. */
export const ChoicesField = ({ options, onChange, ...others }: Props) => (
  <MultiSelect
    {...others}
    options={options}
    onChange={(chosen) => onChange?.(chosen.filter(({ _destroy }) => !_destroy))}
    containerStyle={options.length === 0 && styles.empty}
  />
);

const styles = StyleSheet.create({ empty: { opacity: 0.5 } });
