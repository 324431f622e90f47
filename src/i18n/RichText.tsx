import { Fragment, type ReactNode } from 'react';
import { fillPlaceholders, type PlaceholderValues } from './fillPlaceholders';
import { splitTaggedText } from './splitTaggedText';
import { useTranslation } from './useTranslation';

type RichTextProps = {
  /** A key or a template, with tag pairs around what `tags` draws. */
  text: string;
  values?: PlaceholderValues;
  tags: Record<string, (text: string) => ReactNode>;
};

/** Content of a text component in which some words have a look of their own. */
export function RichText({ text, values = {}, tags }: RichTextProps) {
  const { tText } = useTranslation();
  // Filled after the cut: a value with a tag in it is shown as typed.
  return splitTaggedText(tText(text), Object.keys(tags)).map((part, index) => {
    const content = fillPlaceholders(part.text, values);
    return <Fragment key={index}>{part.tag ? tags[part.tag]?.(content) : content}</Fragment>;
  });
}
