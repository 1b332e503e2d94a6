const teardown = () => (globalThis as {stopServedApp?: () => void}).stopServedApp?.();

export default teardown;
