/** Runs the task once the phone has nothing more urgent to do. Safari has no idle callback. */
export const whenIdle = globalThis.requestIdleCallback ?? ((task: () => void) => setTimeout(task, 300));
