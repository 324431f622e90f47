import { later } from '../becomePhone.ts';
import { shown } from './handles.ts';
import type { Fiber, Properties, ViewNode } from './ViewNode.ts';

type Dispatch = (fiber: Fiber, type: string, event: Properties) => void;
type AnimationHandler = { name: string; tag: number; run: (event: Properties) => void };

/** React's priorities for events. */
export const PRIORITIES = { press: 2, ordinary: 32 };

let dispatch: Dispatch | undefined;
export const setDispatch = (handler: Dispatch) => {
  dispatch = handler;
};

let priority = PRIORITIES.ordinary;
export const getPriority = () => priority;

/** Handlers of the animation library. They run in the animation context, without React. */
export const animationHandlers = new Map<number, AnimationHandler>();

/** Sends an event to a view, but only after the client has handled the previous one. */
export const tellView = (
  { tag }: ViewNode,
  type: string,
  event: Properties = {},
  urgency = PRIORITIES.ordinary,
) =>
  later(() => {
    const view = shown.get(tag);
    if (!view) return;
    const eventName = type.replace(/^top/, 'on');
    for (const handler of animationHandlers.values())
      if ([tag, -1].includes(handler.tag) && handler.name.endsWith(eventName))
        handler.run({ ...event, eventName: handler.name });
    priority = urgency;
    try {
      dispatch?.(view.fiber, type, { ...event });
    } finally {
      priority = PRIORITIES.ordinary;
    }
  });
