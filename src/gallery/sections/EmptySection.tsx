/*
 * Shows the empty state twice: `EmptyState` without any props, and `Empty` with its own picture,
 * texts and two actions.
 */
import { View } from 'react-native';
import { Empty } from '@/design-system/Empty/Empty';
import { EmptyState } from '@/design-system/Empty/EmptyState';
import { emptyBox } from '@/design-system/images/illustrations/emptyBox';
import { Picture } from '@/design-system/images/Picture';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { sample } from '../sample';

export function EmptySection() {
  // Both actions share this handler, which does nothing: the buttons can be pressed here without
  // any effect on the page.
  const nothing = () => {};
  return (
    <View style={{ gap: 16 }}>
      <EmptyState />
      <Empty
        mediaSlot={<Picture source={emptyBox} style={layoutSharedStyles.selfCenter} />}
        title={sample('No assets yet', 'لا توجد عهد بعد')}
        description={sample(
          'What your company hands to you appears here.',
          'يظهر هنا ما تسلّمه لك شركتك.',
        )}
        primaryActionText={sample('Request an asset', 'طلب عهدة')}
        onPrimaryActionPress={nothing}
        secondaryActionText={sample('Refresh', 'تحديث')}
        onSecondaryActionPress={nothing}
      />
    </View>
  );
}
