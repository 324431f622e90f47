import { createPersonalStore } from '@/core/session/createPersonalStore';

type EwaState = {
  /** A request waits for its code. */
  verifyEwaFromSubmission: boolean;
  /** Wage access itself does. */
  verifyEwaFromAbsher: boolean;
  ewaPayloadInfo: { requestId?: number | string };
  setVerifyEwaFromSubmission: (isAwaited: boolean) => void;
  setVerifyEwaFromAbsher: (isAwaited: boolean) => void;
  setEwaPayloadInfo: (ewaPayloadInfo: EwaState['ewaPayloadInfo']) => void;
};

/** What the next code is for: one thing, so an earlier verification that was left open ends. */
export const useEwaStore = createPersonalStore<EwaState>((set) => ({
  verifyEwaFromSubmission: false,
  verifyEwaFromAbsher: false,
  ewaPayloadInfo: {},
  setVerifyEwaFromSubmission: (verifyEwaFromSubmission) =>
    set({
      verifyEwaFromSubmission,
      ...(verifyEwaFromSubmission && { verifyEwaFromAbsher: false }),
    }),
  setVerifyEwaFromAbsher: (verifyEwaFromAbsher) =>
    set({ verifyEwaFromAbsher, ...(verifyEwaFromAbsher && { verifyEwaFromSubmission: false }) }),
  setEwaPayloadInfo: (ewaPayloadInfo) => set({ ewaPayloadInfo }),
}));
