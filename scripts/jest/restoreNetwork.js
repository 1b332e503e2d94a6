// Runs after the React Native preset: screens under test talk to the demo school over real HTTP.
for (const [name, value] of Object.entries(globalThis.__nodeNetwork)) {
  Object.defineProperty(globalThis, name, {value, configurable: true, writable: true});
}
delete globalThis.__nodeNetwork;
// axios prefers XMLHttpRequest where one exists; without it, it takes fetch.
delete globalThis.XMLHttpRequest;
