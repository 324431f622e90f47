/*
 * Gives the client its native modules through two globals that share one table of factories. A
 * module is created when it is first asked for and then kept, so both globals return the same
 * object. Entries wrapped in `standIn` answer unlisted functions with a function that does
 * nothing, whereas plain objects offer just what they list. Callbacks are mostly called through
 * `later` rather than inside the native call. The globals must be in place before the client looks
 * up its first module.
 */
import { later, performanceNow, run } from '../becomePhone.ts';
import { blame } from '../faults.ts';
import { INSETS, plan, SCREEN } from '../plan.ts';
import { dom } from '../view/dom.ts';
import { installReanimated } from '../worklets/installReanimated.ts';
import { installWorklets } from '../worklets/installWorklets.ts';
import { emit } from './callClient.ts';
import { nitroProxy } from './keyValueStore.ts';
import { answer, constants, type Members, standIn } from './standIn.ts';
import { dialogManager } from './systemAlerts.ts';
import { webSocketModule } from './webSockets.ts';

type Callback = (...values: unknown[]) => void;

const DENSITY = 3;
/**
 * Sizes in physical pixels, unlike `SCREEN`: 375 × 812 becomes 1125 × 2436, at 480 dpi.
 */
const window = {
  width: SCREEN.width * DENSITY,
  height: SCREEN.height * DENSITY,
  scale: DENSITY,
  fontScale: 1,
  densityDpi: 160 * DENSITY,
};

const connection = {
  type: 'wifi',
  isConnected: true,
  isInternetReachable: true,
  details: { isConnectionExpensive: false },
};

type ReportedException = { message: string; componentStack?: string | null };

/**
 * Native modules of React Native and of libraries other than Expo's. The client doesn't find a
 * module that isn't listed, and crashes if it can't do without.
 */
const modules: Record<string, () => Members | undefined> = {
  AccessibilityInfo: () =>
    standIn({
      isReduceMotionEnabled: (tell: Callback) => later(() => tell(false)),
      isTouchExplorationEnabled: (tell: Callback) => later(() => tell(false)),
    }),
  Appearance: () => standIn({ getColorScheme: () => 'light' }),
  AppState: () =>
    standIn({
      ...constants({ initialAppState: 'active' }),
      getCurrentAppState: (tell: Callback) => later(() => tell({ app_state: 'active' })),
    }),
  BlobModule: () => standIn(constants({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blobs' })),
  DeviceEventManager: () => standIn(),
  DeviceInfo: () =>
    standIn(
      constants({
        Dimensions: { windowPhysicalPixels: window, screenPhysicalPixels: window },
        isEdgeToEdge: true,
      }),
    ),
  DialogManagerAndroid: dialogManager,
  ExceptionsManager: () =>
    standIn({
      // An exception that the client reports is recorded as a fault, which also makes `appears`
      // stop waiting.
      reportException: ({ message, componentStack }: ReportedException) =>
        blame(`${message}${componentStack ?? ''}`),
    }),
  ExpoModulesCore: () => standIn(),
  I18nManager: () =>
    standIn(constants({ isRTL: plan.isRightToLeft, doLeftAndRightSwapInRTL: true })),
  ImageLoader: () => standIn({ getSize: answer({ width: 100, height: 100 }) }),
  IntentAndroid: () =>
    standIn({ getInitialURL: answer(null), canOpenURL: answer(true), openURL: answer(true) }),
  KeyboardController: () => standIn(constants({})),
  KeyboardObserver: () => standIn(),
  // No frames are played: an animation reports its end after a delay of 50, with `toValue` as its
  // final value. The batching function is listed as undefined on purpose. Because the key exists,
  // `standIn` returns undefined for it, whereas a missing key would yield a function that silently
  // swallows the operations.
  NativeAnimatedModule: () =>
    standIn({
      startAnimatingNode: (_: number, __: number, { toValue }: Members, tell?: Callback) =>
        later(() => tell?.({ finished: true, value: toValue }), 50),
      queueAndExecuteBatchedOperations: undefined,
    }),
  NativeDOMCxx: () => dom,
  NativeIdleCallbacksCxx: () => ({
    requestIdleCallback: (job: Callback) =>
      later(() => job({ didTimeout: false, timeRemaining: () => 40 })),
    // Expects the timer that `requestIdleCallback` returned from `later`; closing it cancels the
    // job.
    cancelIdleCallback: (timer: NodeJS.Timeout) => timer.close(),
  }),
  NativeMicrotasksCxx: () => ({
    // The job runs in a promise reaction, after the current code has finished. `void` keeps the
    // promise from the client.
    queueMicrotask: (job: Callback) => void Promise.resolve().then(() => run(job)),
  }),
  NativePerformanceCxx: () =>
    standIn({
      now: performanceNow,
      timeOrigin: () => 0,
      getEventCounts: () => [],
      getSupportedPerformanceEntryTypes: () => [],
    }),
  // Has no `standIn`, which would make every flag look like a function that returns undefined.
  // Here the flags are simply absent.
  NativeReactNativeFeatureFlagsCxx: () => ({}),
  NitroModules: () => ({
    // The proxy becomes global only when the client calls `install`.
    install: () => void Object.assign(globalThis, { NitroModulesProxy: nitroProxy }),
  }),
  PermissionsAndroid: () =>
    standIn({ checkPermission: answer(true), requestPermission: answer('granted') }),
  PlatformConstants: () =>
    standIn(
      constants({
        reactNativeVersion: { major: 0, minor: 88, patch: 2 },
        Version: 35,
        Release: '15',
        Model: 'Phone',
        uiMode: 'normal',
      }),
    ),
  ReanimatedModule: () => ({ installTurboModule: installReanimated }),
  ReactNativeBlobUtil: () => standIn(constants({})),
  RNCAsyncStorage: () => ({
    // The storage is always empty: the keys `a` and `b` give `[['a', null], ['b', null]]`. The
    // first argument of the callback is the error, so null means success.
    multiGet: (keys: string[], tell: Callback) =>
      later(() =>
        tell(
          null,
          keys.map((key) => [key, null]),
        ),
      ),
    multiRemove: (_: string[], tell: Callback) => later(() => tell(null)),
    getAllKeys: (tell: Callback) => later(() => tell(null, [])),
  }),
  RNCNetInfo: () =>
    standIn({
      getCurrentState: answer(connection),
      // Subscribing triggers one report of the current connection, so a listener gets a state
      // although the connection never changes.
      addListener: () => later(() => emit('netInfo.networkStatusDidChange', connection)),
    }),
  RNCSafeAreaContext: () =>
    standIn(
      constants({ initialWindowMetrics: { insets: INSETS, frame: { x: 0, y: 0, ...SCREEN } } }),
    ),
  RNCWebViewModule: () => standIn(),
  RNGestureHandlerModule: () => standIn({ installUIRuntimeBindings: () => true }),
  RNSModule: () => standIn(),
  RNSVGRenderableModule: () => standIn(),
  RNSVGSvgViewModule: () => standIn(),
  ShareModule: () => standIn({ share: answer({ action: 'sharedAction' }) }),
  SoundManager: () => standIn(),
  SourceCode: () => standIn(constants({ scriptURL: 'assets://index.android.bundle' })),
  StatusBarManager: () => standIn(constants({ HEIGHT: INSETS.top })),
  Vibration: () => standIn(),
  WebSocketModule: webSocketModule,
  WorkletsModule: () => ({ installTurboModule: installWorklets, start: () => undefined }),
};

/** Installs the globals through which React Native loads its native modules. */
export function installTurboModules() {
  const loaded = new Map<string, Members | null>();
  const getModule = (name: string) => {
    // `has` tells a module that is known to be missing, stored as null, from one that wasn't asked
    // for yet. Factories thus run at most once per name.
    if (!loaded.has(name)) loaded.set(name, modules[name]?.() ?? null);
    return loaded.get(name);
  };
  // A missing module is null when asked for by function but undefined as a property. `String` is
  // needed because a proxy can also be asked for symbols.
  const byName = new Proxy({}, { get: (_, name) => getModule(String(name)) ?? undefined });
  Object.assign(globalThis, { __turboModuleProxy: getModule, nativeModuleProxy: byName });
}
