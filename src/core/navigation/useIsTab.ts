import { useNavigationState } from '@react-navigation/native';

/** Whether the bottom tabs show this screen, which then has nothing to go back to. */
export const useIsTab = () => useNavigationState(({ type }) => type === 'tab');
