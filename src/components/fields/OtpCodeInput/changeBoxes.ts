import { toWesternDigits } from '@/utils/digits';

type Change = { boxes: string[]; focused: number };

/**
 * The digits of all boxes, and the box to focus, after the text of box `index` has become `typed`.
 */
export function changeBoxes(boxes: readonly string[], index: number, typed: string): Change {
  const last = boxes.length - 1;
  // Copied codes contain spaces and direction marks, and some of them the words around the code.
  const characters = [...toWesternDigits(typed).replace(/\D/g, '')].slice(0, boxes.length);
  const former = boxes[index] ?? '';

  if (former && characters.length === 2 && characters.includes(former)) {
    // Only the first box accepts a second typed digit; any other full box keeps its own.
    if (index > 0) return { boxes: [...boxes], focused: index };
    // All boxes are full: the user is replacing a refused code from its first digit.
    if (boxes.every(Boolean)) {
      characters.splice(characters.indexOf(former), 1);
      return changeBoxes(boxes, index, characters.join(''));
    }
  }

  if (characters.length <= 1) {
    const [character = ''] = characters;
    const focused = character ? Math.min(index + 1, last) : index;
    return { boxes: boxes.map((box, at) => (at === index ? character : box)), focused };
  }
  return {
    boxes: boxes.map((_, box) => characters[box - index] ?? ''),
    focused: Math.min(index + characters.length, last),
  };
}
