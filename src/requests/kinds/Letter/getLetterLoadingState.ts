type Work = {
  /** The letter is being made into a document. */
  downloadingLetter: boolean;
  /** Its request is being loaded. */
  fetching: boolean;
};

/** Two things may be under way, and one sign of it is enough: that of the request goes first. */
export const getLetterLoadingState = ({ downloadingLetter, fetching }: Work) => ({
  showInlineOverlay: downloadingLetter && !fetching,
  showLoadingModal: fetching,
});
