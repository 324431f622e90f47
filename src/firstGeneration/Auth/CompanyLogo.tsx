import { Image, View } from 'react-native';
import { drawings } from '@/design-system/images/drawings';
import { Picture } from '@/design-system/images/Picture';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { signInStyles } from './signInStyles';

/** The company's logo in a frame, or a generic drawing for companies without one. */
export function CompanyLogo({ logo }: { logo?: string | null }) {
  const { logoViewContainer, logoView } = signInStyles(useAppContext().theme);
  return (
    <View style={[logoViewContainer, { marginTop: 0 }]}>
      {logo ? (
        <Image source={{ uri: logo }} resizeMode="contain" style={logoView} />
      ) : (
        <Picture source={drawings.company} size={50} />
      )}
    </View>
  );
}
