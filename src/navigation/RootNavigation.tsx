import { useDeviceBindingStore } from '@/core/device/useDeviceBindingStore';
import { useAppSelector } from '@/core/store/useAppSelector';
import { useNextPunchDay } from '@/data/punch/punchDay';
import { usePunchRestrictionQuery } from '@/data/punch/punchRestrictionApi';
import { BlockedAppEmptyScreen } from './BlockedAppEmptyScreen';
import { ConnectivityCover } from './connectivity/ConnectivityCover';
import { useNetworkStatus } from './connectivity/useNetworkStatus';
import { DeferredDeviceBindingSheet } from './DeferredDeviceBindingSheet';
import { AppStack } from './firstScreens';
import { useDeepLinkHandler } from './links/useDeepLinkHandler';
import { AuthStack } from './stacks/AuthStack';
import { OnboardingStack } from './stacks/OnboardingStack';

/**
 * Chooses between the sign-in, the onboarding, the app and the empty screen of a blocked device.
 */
export function RootNavigation() {
  const { isLoggedIn, company, employee } = useAppSelector(({ authUser }) => authUser);
  const isBlocked = useDeviceBindingStore(({ requestBlocked }) => requestBlocked);
  const network = useNetworkStatus();
  const { isLoading } = useDeepLinkHandler(isLoggedIn);
  const { data } = usePunchRestrictionQuery(undefined, {
    enabled: isLoggedIn && Boolean(company.slug) && employee?.id !== undefined,
  });
  useNextPunchDay(isLoggedIn && !employee?.is_onboarding_employee);

  const isFollowingLink = isLoading && !data?.shift_records.length;
  return (
    <>
      {isBlocked ? (
        <BlockedAppEmptyScreen />
      ) : (
        <>
          {!isLoggedIn && <AuthStack />}
          {isLoggedIn && (employee?.is_onboarding_employee ? <OnboardingStack /> : <AppStack />)}
        </>
      )}
      {/* Rendered at the same place for both, because the sheet stays open when the block ends. */}
      {(isBlocked || isLoggedIn) && <DeferredDeviceBindingSheet />}
      {!isBlocked && (network.isOffline || isFollowingLink) && (
        <ConnectivityCover network={network} />
      )}
    </>
  );
}
