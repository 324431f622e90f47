/*
 * Renders RichText to static HTML and checks that only tags listed in the tags prop become
 * elements; others are escaped, even those arriving inside a value.
 */
import { renderToStaticMarkup } from 'react-dom/server';
import { expect, test } from 'vitest';
import { RichText } from './RichText';

test('renders known tags, and shows unknown tags and markup in values as plain text', () => {
  const drawn = renderToStaticMarkup(
    <RichText
      text="<i>Returned</i> by <name>{{name}}</name>, {{role}}"
      values={{ name: 'Sara <name>A</name>', role: 'HR' }}
      tags={{ name: (text) => <b>{text}</b> }}
    />,
  );
  expect(drawn).toBe('&lt;i&gt;Returned&lt;/i&gt; by <b>Sara &lt;name&gt;A&lt;/name&gt;</b>, HR');
});
