/** The person has refused the camera for good: only the system settings can change it. */
export class CameraBlocked extends Error {
  constructor() {
    super('The camera is not permitted');
  }
}
