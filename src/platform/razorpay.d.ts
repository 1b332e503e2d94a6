/**
 * Types `open` alone; its result is unknown, so callers must narrow it.
 */
declare module 'react-native-razorpay' {
  const RazorpayCheckout: {open: (options: object) => Promise<unknown>};
  export default RazorpayCheckout;
}
