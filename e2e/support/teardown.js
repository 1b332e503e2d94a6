module.exports = () => globalThis.stopServedApp?.();
