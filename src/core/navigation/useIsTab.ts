import { useNavigationState } from '@react-navigation/native';

/** Whether the screen is shown as a bottom tab, which has no back button. */
export const useIsTab = () => useNavigationState(({ type }) => type === 'tab');
