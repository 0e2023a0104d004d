import { Redirect } from 'expo-router';

/** An old link or a mistyped address leads home, and from there whoever isn't signed in to the sign-in. */
export default function UnknownAddress() {
  return <Redirect href="/" />;
}
