import { type ComponentType, createContext, type ReactNode, use } from 'react';
import type { RequestsV2DetailsSectionProps } from './blocks/RequestsV2DetailsSection';
import type { RequestReason } from './builders/getRequestReasonSectionProps';
import type { PropertiesProps } from './properties/RequestsV2DetailsPropertiesRenderer';
import type { RequestViewProps } from './RequestViewFrame';

/**
 * The components that render the parts of a request's details. A kind only provides their content.
 */
export type DetailsLook = {
  /** The whole details: the facts and sections of the kind, and what all kinds have in common. */
  View: ComponentType<RequestViewProps>;
  Section: ComponentType<RequestsV2DetailsSectionProps & { children: ReactNode }>;
  /** The list of facts in a section. */
  Properties: ComponentType<PropertiesProps>;
  Reason: ComponentType<RequestReason>;
};

const Context = createContext<Partial<DetailsLook>>({});

/** Replaces components on screens with a different design. All others use the default ones. */
export const DetailsLookProvider = Context.Provider;

export const useDetailsLook = () => use(Context);
