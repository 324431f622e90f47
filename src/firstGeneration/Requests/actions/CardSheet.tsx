import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppModal } from '@/components/sheets/AppModal/AppModal';
import { useAppContext } from '@/design-system/palette/appThemeContext';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  children: ReactNode;
};

/** A white card that slides up over the request. */
export function CardSheet({ isVisible, onClose, children }: Props) {
  const { theme } = useAppContext();
  const { bottom } = useSafeAreaInsets();
  return (
    <AppModal avoidKeyboard isVisible={isVisible} backdropOpacity={0.6} onClose={onClose}>
      <View style={[styles.card, { backgroundColor: theme.WHITE, paddingBottom: bottom + 16 }]}>
        {children}
      </View>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16, borderTopStartRadius: 16, borderTopEndRadius: 16 },
});
