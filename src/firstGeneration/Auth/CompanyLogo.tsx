import { Image, View } from 'react-native';
import { useFailedLoad } from '@/core/device/useFailedLoad';
import { drawings } from '@/design-system/images/drawings';
import { Picture } from '@/design-system/images/Picture';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { signInStyles } from './signInStyles';

/** The company's logo in a frame, or a generic drawing if there is none or it can't be loaded. */
export function CompanyLogo({ logo }: { logo?: string | null }) {
  const { logoViewContainer, logoView } = signInStyles(useAppContext().theme);
  const [failed, setFailed] = useFailedLoad();
  return (
    <View style={[logoViewContainer, { marginTop: 0 }]}>
      {logo && logo !== failed ? (
        <Image
          source={{ uri: logo }}
          resizeMode="contain"
          onError={() => setFailed(logo)}
          style={logoView}
        />
      ) : (
        <Picture source={drawings.company} size={50} />
      )}
    </View>
  );
}
