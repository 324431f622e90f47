/**
 * Gives colours for loading placeholders, chart series and one further background, without sizes.
 */
export const skeletonTokens = {
  colors: { bg: { start: '#f3f3f8', end: '#dddde7', dummy: 'rgba(189, 189, 202, 0.50)' } },
};

/**
 * Each hue has the same three emphasis keys, from pale to strong, so hue and emphasis can be
 * looked up independently.
 */
export const chartTokens = {
  colors: {
    data: {
      blue: { lowEmphasis: '#d1e0ff', midEmphasis: '#84adff', highEmphasis: '#2970ff' },
      violet: { lowEmphasis: '#ece9fe', midEmphasis: '#c3b5fd', highEmphasis: '#875af7' },
      red: { lowEmphasis: '#fee4e2', midEmphasis: '#fca19b', highEmphasis: '#f04437' },
      yellow: { lowEmphasis: '#fee8bd', midEmphasis: '#fdd890', highEmphasis: '#fcb222' },
      green: { lowEmphasis: '#d1fadf', midEmphasis: '#6be9a6', highEmphasis: '#12b669' },
    },
  },
};

export const sunTokens = {
  colors: { bg: '#f3e499' },
};
