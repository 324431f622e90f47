type Size = { width: number; height: number };

/** What a photograph is multiplied with to fit; 1 when it fits already, or nothing limits it. */
export const fitScale = ({ width, height }: Size, limits?: Size): number =>
  limits ? Math.min(1, limits.width / width, limits.height / height) : 1;
