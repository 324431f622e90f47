import { createPersonalStore } from '@/core/session/createPersonalStore';

type Verification = {
  /** A request waits for its code. */
  verifyEwaFromSubmission: boolean;
  /** Wage access itself does. */
  verifyEwaFromAbsher: boolean;
  ewaPayloadInfo: { requestId?: number | string };
};

const NOTHING: Verification = {
  verifyEwaFromSubmission: false,
  verifyEwaFromAbsher: false,
  ewaPayloadInfo: {},
};

/** What the next code is for. */
export const useEwaStore = createPersonalStore<Verification>(() => NOTHING);

/** An earlier verification that was left open ends: a code is good for one thing. */
export const verifyNext = (verification: Partial<Verification>) =>
  useEwaStore.setState({ ...NOTHING, ...verification });
