import UIManager from 'react-native-web/dist/exports/UIManager';

type Report = (...place: number[]) => void;

// Once for all views, where the library gives each its own three functions.
Object.assign(HTMLElement.prototype, {
  measure(this: Element, report: Report) {
    UIManager.measure(this, report);
  },
  measureInWindow(this: Element, report: Report) {
    UIManager.measureInWindow(this, report);
  },
  measureLayout(this: Element, around: Element, report: Report, onFailure: () => void) {
    UIManager.measureLayout(this, around, onFailure, report);
  },
});

export default function usePlatformMethods(): void {}
