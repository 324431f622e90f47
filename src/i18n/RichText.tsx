import { Fragment, type ReactNode } from 'react';
import { fillPlaceholders, type PlaceholderValues } from './fillPlaceholders';
import { splitTaggedText } from './splitTaggedText';
import { useTranslation } from './useTranslation';

type RichTextProps = {
  /** A key or a template, with tags around the words that `tags` renders. */
  text: string;
  values?: PlaceholderValues;
  tags: Record<string, (text: string) => ReactNode>;
};

/** Content for a text component in which some words have their own style. */
export function RichText({ text, values = {}, tags }: RichTextProps) {
  const { tText } = useTranslation();
  // Values are inserted after the text was split, so that tags in them are shown as plain text.
  return splitTaggedText(tText(text), Object.keys(tags)).map((part, index) => {
    const content = fillPlaceholders(part.text, values);
    return <Fragment key={index}>{part.tag ? tags[part.tag]?.(content) : content}</Fragment>;
  });
}
