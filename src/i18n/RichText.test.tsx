import { renderToStaticMarkup } from 'react-dom/server';
import { expect, test } from 'vitest';
import { RichText } from './RichText';

test('draws the tagged words apart and shows markup in values and unknown tags as typed', () => {
  const drawn = renderToStaticMarkup(
    <RichText
      text="<i>Returned</i> by <name>{{name}}</name>, {{role}}"
      values={{ name: 'Sara <name>A</name>', role: 'HR' }}
      tags={{ name: (text) => <b>{text}</b> }}
    />,
  );
  expect(drawn).toBe('&lt;i&gt;Returned&lt;/i&gt; by <b>Sara &lt;name&gt;A&lt;/name&gt;</b>, HR');
});
