import { haptics } from '@corvane/platform';
import { useEffect, useState } from 'react';

const IS_REQUIRED_MESSAGE_VISIBILITY_TIME = 4000;
/** Android's default pulse, after no pause. iOS has only one length. */
const ONE_PULSE = [0, 400];

/** The message of an ingredient that cannot be taken off. Every further attempt keeps it up. */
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
