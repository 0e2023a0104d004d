import { useEffect, useState } from 'react';

import { useAuthStore } from '@/core/session/authStore';
import { forgetTrustedDevice, loadTrustedDeviceToken } from '@/shell/sign-in/session/device';

/** Whether this device signs in without a code. */
export function useTrustedDevice() {
  const { token } = useAuthStore();
  const [trusted, setTrusted] = useState(false);
  // Read again with each new session: that of a new password may end the trust.
  useEffect(() => {
    let wanted = true;
    void loadTrustedDeviceToken().then((stored) => wanted && setTrusted(Boolean(stored)));
    return () => {
      wanted = false;
    };
  }, [token]);
  const forget = async () => {
    await forgetTrustedDevice();
    setTrusted(false);
  };
  return { trusted, forget };
}
