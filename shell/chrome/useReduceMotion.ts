import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether the system asks for less movement, also when that changes while the app runs. */
export function useReduceMotion(): boolean {
  const [reduce, setReduce] = useState(true);
  useEffect(() => {
    let gone = false;
    void AccessibilityInfo.isReduceMotionEnabled().then((now) => gone || setReduce(now));
    const changes = AccessibilityInfo.addEventListener('reduceMotionChanged', setReduce);
    return () => {
      gone = true;
      changes.remove();
    };
  }, []);
  return reduce;
}
