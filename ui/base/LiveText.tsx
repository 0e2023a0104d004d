import { useEffect, useRef } from 'react';
import { Platform } from 'react-native';

import { announce } from '@/platform/announce';

import { Text } from './Text';
import type { TextProps } from './Text';

interface Props extends TextProps {
  children: string;
}

/** A text whose changes are heard. Browsers and Android follow it by themselves, iPhones have to be told. */
export function LiveText({ children, ...text }: Props) {
  const heard = useRef(children);
  useEffect(() => {
    if (Platform.OS === 'ios' && heard.current !== children) announce(children);
    heard.current = children;
  }, [children]);
  return (
    <Text accessibilityLiveRegion="polite" {...text}>
      {children}
    </Text>
  );
}
