type Work = {
  /** The letter is being converted to a PDF. */
  downloadingLetter: boolean;
  /** Its request is being loaded. */
  fetching: boolean;
};

/**
 * Shows only one loading indicator at a time: while the request loads, that of the letter is
 * hidden.
 */
export const getLetterLoadingState = ({ downloadingLetter, fetching }: Work) => ({
  showInlineOverlay: downloadingLetter && !fetching,
  showLoadingModal: fetching,
});
