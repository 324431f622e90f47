import { expect, it } from 'vitest';
import { getPlainDrawing } from './getPlainDrawing';

const draw = (inside: string, more = '') =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8"${more}>${inside}</svg>`;

it('returns plain shapes, stretched to the size of their container', () => {
  const drawing = draw('<g stroke="currentColor"><path d="M0 0"/></g>', ' width="24" height="24"');
  expect(getPlainDrawing(drawing)).toMatch(/^<svg [^>]*width="100%" height="100%"[^>]*><g /);
});

it.each([
  draw('<script>steal()</script>'),
  draw('<path d="M0 0"/>', ' onload="steal()"'),
  draw('<path d="M0 0" ONCLICK="steal()"/>'),
  draw('<path d="M0 0"/onload="steal()"/>'),
  draw('<path d="M0 0" fill="&#117;rl(//evil)"/>'),
  draw('<path d="M0 0" fill="url(//evil)"/>'),
  draw('<path d="M0 0" title=\'"onload="steal()\'/>'),
  draw('<image href="//evil"/>'),
  draw('<foreignObject><iframe src="//evil"/></foreignObject>'),
  draw('<style>*{display:none}</style>'),
  `${draw('')}<img src="x" onerror="steal()">`,
  'steal',
])('returns nothing for %s', (xml) => {
  expect(getPlainDrawing(xml)).toBeUndefined();
});
