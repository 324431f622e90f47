import { useEffect, useEffectEvent, useState } from 'react';
import type { LooseMove } from '@/core/navigation/createMoves';
import { navigationRef } from '@/core/navigation/navigationRef';
import { getStorage } from '@/core/storage/getStorage';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { ssoSignIn } from '@/data/session/signInActions';
import { t } from '@/i18n/i18n';
import { alerts } from '@/platform/alerts';
import { links } from '@/platform/links';
import { useIsEntranceOpen } from './entrance';
import { type LinkTarget, resolveLink } from './resolveLink';

/** Most starts learn at once that no link launched them: a cover would only flash over the first screen. */
const PATIENCE = 300;

const navigate = navigationRef.navigate as LooseMove;

/**
 * Follows the link that launched the client and every later one. A link waits until the screens can
 * be opened; one that waits when the person signs in or out is dropped, for it was meant for the other.
 */
export function useDeepLinkHandler(isLoggedIn: boolean): { isLoading: boolean } {
  const dispatch = useAppDispatch();
  const company_name = useAppSelector(({ authUser }) => authUser.company.slug);
  const isEntranceOpen = useIsEntranceOpen();
  const [isLoading, setIsLoading] = useState(false);
  const [waiting, setWaiting] = useState<{ target?: LinkTarget; isLoggedIn: boolean }>();

  const handleLink = useEffectEvent((link: string | null) => {
    if (link) setWaiting({ target: resolveLink(link, isLoggedIn), isLoggedIn });
  });

  useEffect(() => {
    const stop = links.subscribe((link) => handleLink(link));
    const open = async () => {
      const timer = setTimeout(() => setIsLoading(true), PATIENCE);
      try {
        handleLink(await links.getInitialLink());
      } finally {
        clearTimeout(timer);
        setIsLoading(false);
      }
    };
    void open();
    return stop;
  }, []);

  const follow = useEffectEvent((target: LinkTarget) => {
    const { slug = '' } = getStorage();
    if (target.kind === 'signOn') {
      void dispatch(ssoSignIn({ access_token: target.token ?? '', slug }));
    } else if (target.company && target.company !== slug) {
      alerts.alert('', t('label.survey_of_another_company'));
    } else if (target.route === 'SignInScreen') {
      // Nobody can sign in without a company.
      if (company_name) navigate('SignInScreen', { company_name });
      else navigate('LoginContainer');
    } else navigate(target.route, target.params);
  });

  useEffect(() => {
    if (!waiting || !isEntranceOpen) return;
    setWaiting(undefined);
    if (waiting.target && waiting.isLoggedIn === isLoggedIn) follow(waiting.target);
  }, [waiting, isEntranceOpen, isLoggedIn]);

  return { isLoading };
}
