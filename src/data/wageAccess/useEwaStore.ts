import { createPersonalStore } from '@/core/session/createPersonalStore';

/** Name of the draft of the form for earned salary. */
export const WAGE_DRAFT = 'earned wage';

type EwaState = {
  /** A wage request waits for its one-time password. */
  verifyEwaFromSubmission: boolean;
  /** The activation of wage access waits for its one-time password. */
  verifyEwaFromAbsher: boolean;
  ewaPayloadInfo: { requestId?: number | string };
  setVerifyEwaFromSubmission: (isAwaited: boolean) => void;
  setVerifyEwaFromAbsher: (isAwaited: boolean) => void;
  setEwaPayloadInfo: (ewaPayloadInfo: EwaState['ewaPayloadInfo']) => void;
};

/**
 * What the next one-time password confirms. It can be only one thing, so starting a verification
 * ends one that was left open.
 */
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
