import { setWasmUrl } from '@lottiefiles/dotlottie-react';
import playerUrl from '@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm';

// Left alone, the player would fetch its code from a public server.
setWasmUrl(playerUrl);
