import { haptics } from '@corvane/platform';
import { useEffect, useState } from 'react';

const IS_REQUIRED_MESSAGE_VISIBILITY_TIME = 4000;

/** For a few seconds, the message says that a required ingredient can't be removed. */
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
      haptics.vibrate();
    },
  };
}
