import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { jLogger } from '@/core/logging/jLogger';
import { appState } from '@/platform/appState';
import { openAssistantSocket } from './assistantChatUtils';

/**
 * How often the socket is reopened while the chat is on screen, successful reconnections included.
 */
const REOPENINGS = 10;
/** After so many failures in a row, the person is told that the connection has a problem. */
const NOTICEABLE = 4;

/** Exponential backoff in milliseconds, about ten seconds over all attempts. */
const getDelay = (attempt: number) => 10 * 2 ** attempt;

type Handlers = { onMessage: (text: unknown) => void; onLost: () => void };

/** Keeps a connection open while the chat is on screen, and reconnects when it is lost. */
export function useAssistantSocket({ onMessage, onLost }: Handlers) {
  const socket = useRef<WebSocket>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const reopenings = useRef(0);
  /** Lost connections since the last successful one. */
  const failures = useRef(0);
  const [isOpen, setIsOpen] = useState(false);
  const [hasTrouble, setHasTrouble] = useState(false);
  const hear = useEffectEvent(onMessage);
  const lose = useEffectEvent(onLost);

  function close() {
    clearTimeout(timer.current);
    const former = socket.current;
    // From here on, events of the former socket are ignored.
    socket.current = undefined;
    former?.close();
    setIsOpen(false);
  }

  function open() {
    close();
    try {
      const next = openAssistantSocket();
      socket.current = next;
      const isCurrent = () => socket.current === next;
      next.onopen = () => {
        if (!isCurrent()) return;
        failures.current = 0;
        setIsOpen(true);
        setHasTrouble(false);
      };
      next.onmessage = ({ data }) => {
        if (isCurrent()) hear(data);
      };
      next.onclose = () => {
        if (!isCurrent()) return;
        socket.current = undefined;
        setIsOpen(false);
        lose();
        failures.current += 1;
        const isGivenUp = reopenings.current >= REOPENINGS;
        setHasTrouble(isGivenUp || failures.current >= NOTICEABLE);
        if (isGivenUp) return;
        reopenings.current += 1;
        timer.current = setTimeout(open, getDelay(failures.current - 1));
      };
    } catch (failure) {
      jLogger.error(failure, 'WebSocket setup error');
      setHasTrouble(true);
    }
  }

  const begin = useEffectEvent(open);
  const end = useEffectEvent(() => {
    close();
    lose();
  });

  useEffect(() => {
    begin();
    const stop = appState.subscribe((status) => (status === 'active' ? begin() : end()));
    return () => {
      stop();
      end();
    };
  }, []);

  return {
    isOpen,
    hasTrouble,
    reload: open,
    /** Throws while there is no connection. Messages are not queued for the next one. */
    send: (frame: object) => {
      if (!socket.current) throw new Error('The assistant is not connected');
      socket.current.send(JSON.stringify(frame));
    },
  };
}
