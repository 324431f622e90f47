/*
 * Builds the client's root by nesting the providers from the outermost error boundary inwards,
 * with the screens at the core. A layer can read only what the layers around it provide, so the
 * order matters: `NavigationRoot` takes its background from the design tokens, and `AppContext`
 * selects the signed-in employee from the Redux store. `AppContext` also holds its children back
 * until the start has finished, so the first screen, the sheets, the toasts and the developer menu
 * mount only after that.
 */
import { PortalProvider } from '@gorhom/portal';
import { QueryClientProvider } from '@tanstack/react-query';
import { StatusBar } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ToastProvider } from '@/components/messages/ToastProvider/ToastProvider';
import { SheetHost } from '@/components/sheets/BottomSheetModal/SheetHost';
import { IS_PROD_MODE } from '@/core/config/BuildConfig';
import { queryClient } from '@/core/query/queryClient';
import { store } from '@/data/store';
import { SafeAreaStylesProvider } from '@/design-system/layout/SafeAreaStylesProvider';
import { ToastViewport } from '@/design-system/Toast/ToastViewport';
import { DesignSystemProvider } from '@/design-system/theme/DesignSystemProvider';
import { useTranslation } from '@/i18n/useTranslation';
import { RootNavigation } from '@/navigation/RootNavigation';
import { AlertHost } from '@/platform/alerts';
import { ScreenRoot } from '@/platform/screenRoot';
import { AppContext } from './AppContext';
import { DeveloperMenu } from './developerMenu/DeveloperMenu';
import { ErrorHandler } from './ErrorHandler/ErrorHandler';
import { AppSafetyProvider } from './maintenance/AppSafetyProvider';
import { NavigationRoot } from './NavigationRoot';

/**
 * The locale is read above `ErrorHandler`, so an error thrown in this body itself doesn't reach
 * that boundary.
 */
export function App() {
  const { locale } = useTranslation();
  // `AlertHost` stands beside the providers and not inside them. It is mounted while `AppContext`
  // still shows the splash, but it gets none of their contexts.
  return (
    <ErrorHandler>
      <QueryClientProvider client={queryClient}>
        <PortalProvider>
          <DesignSystemProvider initialTheme="light" company="abc" locale={locale}>
            <SafeAreaProvider>
              <SafeAreaStylesProvider>
                <ScreenRoot>
                  <StatusBar barStyle="dark-content" />
                  <AppSafetyProvider>
                    <Provider store={store}>
                      <NavigationRoot>
                        <ToastProvider>
                          <AppContext>
                            <RootNavigation />
                            {IS_PROD_MODE ? null : <DeveloperMenu />}
                            <SheetHost />
                            <ToastViewport />
                          </AppContext>
                        </ToastProvider>
                      </NavigationRoot>
                    </Provider>
                  </AppSafetyProvider>
                </ScreenRoot>
              </SafeAreaStylesProvider>
            </SafeAreaProvider>
          </DesignSystemProvider>
        </PortalProvider>
      </QueryClientProvider>
      <AlertHost />
    </ErrorHandler>
  );
}
