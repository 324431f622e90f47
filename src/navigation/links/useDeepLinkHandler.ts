import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LooseMove } from '@/core/navigation/createMoves';
import { navigationRef } from '@/core/navigation/navigationRef';
import { getStorage } from '@/core/storage/getStorage';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { validateCompany } from '@/data/session/companyActions';
import { takeSignOnReturn } from '@/data/session/signIn/openSingleSignOn';
import { ssoSignIn } from '@/data/session/signInActions';
import { t } from '@/i18n/i18n';
import { alerts } from '@/platform/alerts';
import { links } from '@/platform/links';
import { useIsEntranceOpen } from './entrance';
import { type LinkTarget, resolveLink, type ScreenTarget } from './resolveLink';

/**
 * In milliseconds. Usually the launch link is read sooner, and a loading cover would only flicker.
 */
const PATIENCE = 300;

const navigate = navigationRef.navigate as LooseMove;

/**
 * Follows the link that launched the client and all later ones. A link waits until screens can be
 * opened, and until a running sign-in has ended, which it would interrupt. It is dropped if the
 * person signs in or out meanwhile, because its target was chosen for the earlier state.
 */
export function useDeepLinkHandler(isLoggedIn: boolean): { isLoading: boolean } {
  const dispatch = useAppDispatch();
  const isEntranceOpen = useIsEntranceOpen();
  const isSigningIn = useAppSelector(({ authUser }) => authUser.fetching && !authUser.isLoggedIn);
  const [isLoading, setIsLoading] = useState(false);
  const [waiting, setWaiting] = useState<{ target?: LinkTarget; isLoggedIn: boolean }>();
  const followed = useRef<LinkTarget>(undefined);

  const handleLink = useEffectEvent((link: string | null) => {
    if (link) setWaiting({ target: resolveLink(link, isLoggedIn), isLoggedIn });
  });

  async function cover<Answer>(work: Promise<Answer>): Promise<Answer> {
    const timer = setTimeout(() => setIsLoading(true), PATIENCE);
    try {
      return await work;
    } finally {
      clearTimeout(timer);
      setIsLoading(false);
    }
  }

  const takeLaunchLink = useEffectEvent(async () =>
    handleLink(await cover(links.getInitialLink())),
  );
  useEffect(() => {
    const stop = links.subscribe((link) => handleLink(link));
    void takeLaunchLink();
    return stop;
  }, []);

  const arrive = useEffectEvent((target: ScreenTarget, company: string) => {
    if (isLoggedIn || followed.current !== target) return;
    // "Back" from the other screens leads to the sign-in of this company, because requests go to its
    // region from here on.
    navigate('SignInScreen', { company_name: company });
    if (target.route !== 'SignInScreen') {
      navigate(target.route, { ...target.params, slug: company });
    }
  });

  /** Signing in needs the company, which also decides on the region of the service. */
  const followSignedOut = useEffectEvent(async (target: ScreenTarget) => {
    const company_name = target.company ?? getStorage().slug;
    if (!company_name) {
      navigate('LoginContainer');
      return;
    }
    const outcome = await cover(dispatch(validateCompany({ company_name })));
    // If this fails, `sessionAlerts` shows the error.
    if (validateCompany.fulfilled.match(outcome)) arrive(target, outcome.payload.data.slug);
  });

  const follow = useEffectEvent((target: LinkTarget) => {
    followed.current = target;
    const { slug = '' } = getStorage();
    if (target.kind === 'signOn') {
      const { token = '' } = target;
      const signOn = () => void dispatch(ssoSignIn({ access_token: token, slug }));
      if (!token || takeSignOnReturn()) signOn();
      else {
        alerts.alert('', t('label.sign_in_with_link'), [
          { text: t('cancel'), style: 'cancel' },
          { text: t('sign_in'), onPress: signOn },
        ]);
      }
    } else if (target.route === 'WebViewScreen') navigate(target.route, target.params);
    else if (!isLoggedIn) void followSignedOut(target);
    // Earlier releases stored the company's name as it was typed, so the case may differ.
    else if (target.company && target.company.toLowerCase() !== slug.toLowerCase()) {
      alerts.alert('', t('label.survey_of_another_company'));
    } else navigate(target.route, target.params);
  });

  useEffect(() => {
    if (!waiting || !isEntranceOpen || isSigningIn) return;
    setWaiting(undefined);
    if (waiting.target && waiting.isLoggedIn === isLoggedIn) follow(waiting.target);
  }, [waiting, isEntranceOpen, isSigningIn, isLoggedIn]);

  return { isLoading };
}
