/** What stands in for the library's own modules uses these of it, for which it has no types. */
declare module 'react-native-web/dist/exports/UIManager' {
  type Report = (...place: number[]) => void;
  const UIManager: {
    measure: (view: Element, report: Report) => void;
    measureInWindow: (view: Element, report: Report) => void;
    measureLayout: (view: Element, around: Element, onFailure: () => void, report: Report) => void;
  };
  export default UIManager;
}
declare module 'react-native-web/dist/modules/useResponderEvents/ResponderSystem' {
  export function attachListeners(): void;
  export function addNode(id: number, view: Element, handlers: object): void;
  export function removeNode(id: number): void;
}
declare module 'react-native-web/dist/modules/AccessibilityUtil' {
  const AccessibilityUtil: { propsToAccessibilityComponent: (props: object) => string | undefined };
  export default AccessibilityUtil;
}
declare module 'react-native-web/dist/modules/createDOMProps' {
  import type { HTMLAttributes } from 'react';

  export default function createDOMProps(
    tag: unknown,
    props: object,
    options?: object,
  ): HTMLAttributes<HTMLElement>;
}
declare module 'react-native-web/dist/modules/useLocale' {
  import type { ComponentType } from 'react';

  export const LocaleProvider: ComponentType<{ direction: string; locale?: string; children: unknown }>;
}
declare module 'react-native-web/dist/exports/View' {
  import type { ComponentType, Ref } from 'react';
  import type { ViewProps } from 'react-native';

  const View: ComponentType<ViewProps & { ref?: Ref<HTMLElement> }>;
  export default View;
}
declare module 'react-dom/client' {
  import type { ReactNode } from 'react';

  export function createRoot(container: Element): { render: (screen: ReactNode) => void };
}
