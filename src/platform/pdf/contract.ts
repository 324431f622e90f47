export type Pdf = {
  /** Draws HTML into a PDF of the cache and answers its path. Sizes are in points. */
  fromHtml: (
    html: string,
    options: { fileName: string; width: number; height: number },
  ) => Promise<string>;
};
