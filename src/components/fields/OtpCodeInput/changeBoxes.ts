import { toWesternDigits } from '@/utils/digits';

type Change = { boxes: string[]; focused: number };

/** What the boxes hold, and which one comes next, once box `index` reports `typed`. */
export function changeBoxes(boxes: readonly string[], index: number, typed: string): Change {
  const last = boxes.length - 1;
  // Copied codes come with blanks and marks of direction, and some with the words around them.
  const characters = [...toWesternDigits(typed).replace(/\D/g, '')].slice(0, boxes.length);
  const former = boxes[index] ?? '';

  if (former && characters.length === 2 && characters.includes(former)) {
    // Only the first box takes several characters from the keyboard; another one that is full stays.
    if (index > 0) return { boxes: [...boxes], focused: index };
    // A refused code is typed anew from its beginning.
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
