import { translator } from './translator';

/** The club's own has a sign in Arabic; others keep their code. */
export const currencySign = (code = 'EGP'): string => (code === 'EGP' ? translator.t('common.egp') : code);
