import { type ComponentType, createContext, type ReactNode, use } from 'react';
import type { RequestsV2DetailsSectionProps } from './blocks/RequestsV2DetailsSection';
import type { RequestReason } from './builders/getRequestReasonSectionProps';
import type { PropertiesProps } from './properties/RequestsV2DetailsPropertiesRenderer';
import type { RequestViewProps } from './RequestViewFrame';

/** How the parts of a request's details are drawn: a kind only says what stands in them. */
export type DetailsLook = {
  /** All of it: the kind's facts and sections, and around them what every request has. */
  View: ComponentType<RequestViewProps>;
  Section: ComponentType<RequestsV2DetailsSectionProps & { children: ReactNode }>;
  /** The facts of a section. */
  Properties: ComponentType<PropertiesProps>;
  Reason: ComponentType<RequestReason>;
};

const Context = createContext<Partial<DetailsLook>>({});

/** For a screen with a look of its own; every other one has today's. */
export const DetailsLookProvider = Context.Provider;

export const useDetailsLook = () => use(Context);
