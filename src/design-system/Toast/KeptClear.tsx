import { NavigationContext } from '@react-navigation/native';
import { type ComponentRef, use, useEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { KeptLayerContext, type KeptPart } from './keptParts';

/** Wraps tabs or a heading below the top bar, which toasts must not cover while it is visible. */
export function KeptClear(props: ViewProps) {
  const view = useRef<ComponentRef<typeof View>>(null);
  const navigation = use(NavigationContext);
  const layer = use(KeptLayerContext);
  useEffect(() => {
    const part: KeptPart = (tell) => {
      if (navigation && !navigation.isFocused()) return;
      view.current?.measureInWindow((_x, top, _width, height) => tell({ top, height }));
    };
    layer.add(part);
    return () => void layer.delete(part);
  }, [navigation, layer]);
  return <View ref={view} collapsable={false} {...props} />;
}
