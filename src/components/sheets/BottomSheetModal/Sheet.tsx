import BottomSheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  BottomSheetFooter,
  type BottomSheetFooterProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
  type BottomSheetProps,
  BottomSheetScrollView,
} from '@gorhom/bottom-sheet';
import {
  type ComponentRef,
  type ComponentType,
  createContext,
  type ReactNode,
  type Ref,
  use,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { type ScrollViewProps, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Easing } from 'react-native-reanimated';
import { useBaseThemedStyles } from '@/design-system/styles/useBaseThemedStyles';
import {
  type KeptLayer,
  KeptLayerContext,
  lowerLayer,
  raiseLayer,
} from '@/design-system/Toast/keptParts';
import { closeReadToasts } from '@/design-system/Toast/toastQueue';
import { useTranslation } from '@/i18n/useTranslation';
import { focus } from '@/platform/focus';
import { DOUBLE_PRESS } from '@/utils/doublePress';
import type { BottomSheetModalRef } from './BottomSheetModal';
import { KeyboardArea } from './KeyboardArea';
import { SheetScrollContext } from './SheetScrollView';
import { SLIDING } from './sliding';

type Props = Omit<BottomSheetProps, 'ref' | 'children'> & {
  ref: Ref<Pick<BottomSheetModalRef, 'dismiss' | 'snapToIndex'>>;
  children: ReactNode;
  footer: ReactNode;
  isClosedByBackdrop: boolean;
};

/** An open sheet. It slides in on mount and calls `onClose` when it has slid out. */
export function Sheet({
  ref,
  children,
  footer,
  isClosedByBackdrop,
  enableDynamicSizing = false,
  onChange,
  handleStyle,
  handleIndicatorStyle,
  ...others
}: Props) {
  const sheet = useRef<BottomSheet>(null);
  // The library ignores `close()` while the sheet is laid out or slides in, so `onChange` calls it
  // again.
  const isDismissed = useRef(false);
  const { themedStyles } = useBaseThemedStyles('BottomSheetModal', ({ colors }) =>
    StyleSheet.create({
      background: { backgroundColor: colors.sys.bg.primary },
      indicator: {
        width: 40,
        height: 4,
        borderRadius: 2,
        opacity: 0.3,
        backgroundColor: colors.sys.border.primary,
      },
    }),
  );
  const [kept] = useState<KeptLayer>(() => new Set());
  useEffect(() => {
    raiseLayer(kept);
    return () => lowerLayer(kept);
  }, [kept]);
  useImperativeHandle(ref, () => ({
    dismiss: () => {
      isDismissed.current = true;
      lowerLayer(kept);
      sheet.current?.close();
    },
    snapToIndex: (index) => {
      isDismissed.current = false;
      raiseLayer(kept);
      sheet.current?.snapToIndex(index);
    },
  }));
  const layer = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => focus.enter(layer.current), []);
  useEffect(closeReadToasts, []);
  // False at first: the second press of a double press would otherwise hit a button of the sheet that
  // the first has opened, or close it, or take the focus from its field.
  const [isPlaced, setIsPlaced] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsPlaced(true), DOUBLE_PRESS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View ref={layer} role="dialog" aria-modal style={styles.layer}>
      <GestureHandlerRootView style={styles.layer}>
        <FooterContext value={footer}>
          <BottomSheet
            footerComponent={footer ? PinnedFooter : undefined}
            backdropComponent={isClosedByBackdrop ? ClosingBackdrop : FixedBackdrop}
            handleComponent={Handle}
            backgroundComponent={Background}
            backgroundStyle={themedStyles.background}
            animationConfigs={ANIMATION}
            {...SILENT}
            {...others}
            ref={sheet}
            enableDynamicSizing={enableDynamicSizing}
            onChange={(index, ...change) => {
              onChange?.(index, ...change);
              if (index >= 0 && isDismissed.current) sheet.current?.close();
            }}
            handleStyle={[styles.handle, handleStyle]}
            handleIndicatorStyle={[themedStyles.indicator, handleIndicatorStyle]}
          >
            <SheetScrollContext value={BottomSheetScrollView as ComponentType<ScrollViewProps>}>
              <KeptLayerContext value={kept}>
                <KeyboardArea style={!enableDynamicSizing && styles.content}>
                  {children}
                </KeyboardArea>
              </KeptLayerContext>
            </SheetScrollContext>
          </BottomSheet>
        </FooterContext>
      </GestureHandlerRootView>
      {isPlaced ? null : <View {...focus.keep} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const FooterContext = createContext<ReactNode>(null);

/**
 * The footer's content comes from a context, because the library takes a component: a new one for
 * each change of the content would be remounted.
 */
const PinnedFooter = (props: BottomSheetFooterProps) => (
  <BottomSheetFooter {...props}>{use(FooterContext)}</BottomSheetFooter>
);

/**
 * The library's own animation on Android. Elsewhere it would use a spring that takes three times as
 * long, most of it invisibly, and until its end the backdrop catches every press.
 */
const ANIMATION = { duration: SLIDING, easing: Easing.out(Easing.exp) };

const BACKDROP = { appearsOnIndex: 0, disappearsOnIndex: -1, opacity: 0.5 };

/**
 * Removes the English labels and the "adjustable" role that the library gives its parts. Screen
 * readers use those of the dialog around them.
 */
const SILENT = { accessible: false, accessibilityRole: null, accessibilityLabel: null } as const;

const Handle = (props: BottomSheetHandleProps) => (
  <BottomSheetHandle {...props} {...SILENT} accessibilityHint={null} />
);
const Background = ({ style, pointerEvents }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={[styles.background, style]} />
);

function ClosingBackdrop(props: BottomSheetBackdropProps) {
  const { t } = useTranslation();
  return (
    <BottomSheetBackdrop
      {...props}
      {...BACKDROP}
      // As a button it would take the focus by the Tab key, but not react to Enter.
      accessibilityRole={null}
      accessibilityLabel={t('screen_reader.behind_sheet')}
      accessibilityHint=" "
      pressBehavior="close"
    />
  );
}

function FixedBackdrop(props: BottomSheetBackdropProps) {
  return <BottomSheetBackdrop {...props} {...BACKDROP} {...SILENT} pressBehavior="none" />;
}

const styles = StyleSheet.create({
  background: { borderTopStartRadius: 15, borderTopEndRadius: 15 },
  content: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  handle: { paddingTop: 6, paddingBottom: 10 },
});
