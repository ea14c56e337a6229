/** What somebody logs in with. */
export interface Login {
  /** Without one nobody can tell whether the same player taps again. */
  name?: string;
  /** A password, the code of a phone, or the token of who has logged in here before. */
  secret?: string;
}

/*
 *                    begun           sent         accepted         greeted
 *   untouched, form ──────▶ checking ────▶ asked ─────────▶ letIn ────────▶ greeted
 *                                          │  ▲               │
 *                                     slow ▼  │ begun again   │ lineLost
 *                                          slow ◀─────────────┘
 *
 * Whoever types or taps here last is let in: that leads back to the form, until somebody is let in.
 */
export type Entrance<L extends Login = Login> =
  /** Nobody uses the form while a new player registers in the dialog above it: the new account fills it in. */
  | { at: 'untouched' }
  | { at: 'form' }
  /** Whether the server takes players at all. A phone is asked for its code only then, too: that is no login yet. */
  | { at: 'checking'; login?: L }
  | { at: 'asked'; login: L }
  /** The form is free again. This player still gets in, unless somebody goes on there. */
  | { at: 'slow'; login: L }
  | { at: 'letIn'; login: L }
  | { at: 'greeted'; login: L };

export type Step<L extends Login = Login> =
  | { is: 'begun'; login?: L }
  | { is: 'sent'; login: L }
  | { is: 'newcomer' | 'typed' | 'slow' | 'refused' | 'accepted' | 'lineLost' | 'greeted' };

export const loginOf = <L extends Login>(now: Entrance<L>) => ('login' in now ? now.login : undefined);

/** While the buttons rest. */
export const isBusy = ({ at }: Entrance) => at !== 'untouched' && at !== 'form' && at !== 'slow';

/** Who is let in after this step. One that doesn't count leaves the same value. */
export function next<L extends Login>(now: Entrance<L>, step: Step<L>): Entrance<L> {
  const { at } = now;
  const login = loginOf(now);
  const isIn = at === 'letIn' || at === 'greeted';
  switch (step.is) {
    case 'newcomer':
      return isIn ? now : { at: 'untouched' };
    case 'typed':
      return isIn ? now : { at: 'form' };
    case 'begun': {
      const isSame = !!login?.name && login.name === step.login?.name;
      if (isIn || (isSame && at !== 'slow')) return now;
      // Another request would make the first one worthless.
      const isAwaited = isSame && login.secret === step.login?.secret;
      return isAwaited ? { at: 'asked', login } : { at: 'checking', login: step.login };
    }
    case 'sent':
      return isIn ? now : { at: 'asked', login: step.login };
    case 'refused':
      return at === 'untouched' || at === 'form' || at === 'greeted' ? now : { at: 'form' };
    case 'slow':
      return now.at === 'asked' ? { ...now, at: 'slow' } : now;
    case 'accepted':
      return now.at === 'asked' || now.at === 'slow' ? { ...now, at: 'letIn' } : now;
    case 'lineLost':
      return now.at === 'letIn' ? { ...now, at: 'slow' } : now;
    case 'greeted':
      return now.at === 'asked' || now.at === 'slow' || now.at === 'letIn' ? { ...now, at: 'greeted' } : now;
  }
}
