import { haptics } from '@corvane/platform';
import { useEffect, useState } from 'react';

const IS_REQUIRED_MESSAGE_VISIBILITY_TIME = 4000;
/** The vibration's pattern: no pause, and then a pulse as long as Android's default. On iOS, the length is fixed. */
const ONE_PULSE = [0, 400];

/** The message that an ingredient can't be removed. Each further attempt restarts the timer that hides the message. */
export function useRequiredIngredientMessage() {
  const [attempts, setAttempts] = useState(0);

  useEffect(() => {
    if (attempts === 0) return;
    const timer = setTimeout(() => setAttempts(0), IS_REQUIRED_MESSAGE_VISIBILITY_TIME);
    return () => clearTimeout(timer);
  }, [attempts]);

  return {
    showRequiredMessage: attempts > 0,
    handleShowRequiredMessage() {
      setAttempts(attempts + 1);
      haptics.vibrate(ONE_PULSE);
    },
  };
}
