import type { Brand } from './brandTypes';
import { GESS_ARABIC } from './fontFaces';

export const brvm: Brand = {
  displayName: 'Brevholm Sports Club',
  shortName: 'BRVM',
  stackedName: 'Brevholm\nSports Club',
  film: 'https://www.youtube.com/results?search_query=Brevholm+Sports+Club',
  light: { seed: { primary: '#002F43', accent: '#FBB800' } },
  dark: { seed: { primary: '#073649', accent: '#FBB800' } },
  assets: {
    crest: require('@/assets/brands/brvm/logo.png'),
    wordmark: require('@/assets/brands/brvm/logo-mark.png'),
  },
};

export const sablewood: Brand = {
  displayName: 'Sablewood Sports Club',
  shortName: 'Sablewood',
  stackedName: 'Sablewood\nSports Club',
  film: 'https://www.youtube.com/results?search_query=Sablewood+Sports+Club',
  light: { seed: { primary: '#123C2E', accent: '#E0A93B' } },
  assets: {
    crest: require('@/assets/brands/sablewood/logo.png'),
    wordmark: require('@/assets/brands/sablewood/logo-mark.png'),
  },
  fonts: {
    text: {
      regular: 'PlusJakartaSans_400Regular',
      medium: 'PlusJakartaSans_500Medium',
      semibold: 'PlusJakartaSans_700Bold',
      bold: 'PlusJakartaSans_700Bold',
      extrabold: 'PlusJakartaSans_800ExtraBold',
    },
    display: {
      regular: 'SpaceGrotesk_500Medium',
      medium: 'SpaceGrotesk_500Medium',
      semibold: 'SpaceGrotesk_700Bold',
      bold: 'SpaceGrotesk_700Bold',
      extrabold: 'SpaceGrotesk_700Bold',
    },
    arabic: GESS_ARABIC,
    files: {
      PlusJakartaSans_400Regular: require('@/assets/fonts/PlusJakartaSans_400Regular.ttf'),
      PlusJakartaSans_500Medium: require('@/assets/fonts/PlusJakartaSans_500Medium.ttf'),
      PlusJakartaSans_700Bold: require('@/assets/fonts/PlusJakartaSans_700Bold.ttf'),
      PlusJakartaSans_800ExtraBold: require('@/assets/fonts/PlusJakartaSans_800ExtraBold.ttf'),
      SpaceGrotesk_500Medium: require('@/assets/fonts/SpaceGrotesk_500Medium.ttf'),
      SpaceGrotesk_700Bold: require('@/assets/fonts/SpaceGrotesk_700Bold.ttf'),
    },
  },
};

export const ostrevel: Brand = {
  displayName: 'Ostrevel Club',
  shortName: 'Ostrevel',
  stackedName: 'Ostrevel\nClub',
  film: 'https://www.youtube.com/results?search_query=Ostrevel+Club',
  light: {
    seed: { primary: '#1B1614', accent: '#CF2B1F' },
    tokens: {
      navy: '#1B1614',
      navyLight: '#2C2523',
      navyDeep: '#0D0A09',
      gold: '#CF2B1F',
      goldDeep: '#A61B12',
      tintNavy: '#F0ECEA',
      tintGold: '#FAEBE5',
    },
    neutralTokens: { surface: '#FFFFFF' },
  },
  dark: {
    seed: { primary: '#23272D', accent: '#E5392B' },
    tokens: {
      navy: '#23272D',
      navyLight: '#2C3037',
      navyDeep: '#171A1F',
      gold: '#E5392B',
      goldDeep: '#C0362A',
      tintNavy: '#1E232B',
      tintGold: '#3A1614',
    },
    neutralTokens: { surface: '#101B29' },
  },
  assets: {
    crest: require('@/assets/brands/ostrevel/logo.png'),
    wordmark: require('@/assets/brands/ostrevel/logo-mark.png'),
  },
};

export const mirrendale: Brand = {
  displayName: 'Mirrendale Club',
  shortName: 'Mirrendale',
  stackedName: 'Mirrendale\nClub',
  film: 'https://www.youtube.com/results?search_query=Mirrendale+Club',
  light: {
    seed: { primary: '#1A1611', accent: '#EFC810' },
    tokens: {
      navy: '#1A1611',
      navyLight: '#2B241C',
      navyDeep: '#0D0A07',
      gold: '#EFC810',
      goldDeep: '#A8850A',
      tintNavy: '#EFEDEA',
      tintGold: '#FCF4D4',
    },
  },
  dark: {
    seed: { primary: '#24252A', accent: '#F2CE3E' },
    tokens: {
      navy: '#24252A',
      navyLight: '#2E2F35',
      navyDeep: '#191A1E',
      gold: '#F2CE3E',
      goldDeep: '#CBA431',
      tintNavy: '#1E2029',
      tintGold: '#2F2711',
    },
  },
  assets: {
    crest: require('@/assets/brands/mirrendale/logo.png'),
    wordmark: require('@/assets/brands/mirrendale/logo-mark.png'),
  },
};
