const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');
const { getConfig } = require('expo/config');
const tsx = require('tsx/cjs/api');

const clientSettings = require('../../../sandbox/clientSettings.json');

// Jest takes a worker for stuck that is not gone half a second after this message. What it has told is told by then.
const END = 2;
process.on('message', ([type]) => type === END && process.kill(process.pid, 'SIGKILL'));

const load = (path) => tsx.require(path, __filename);

/** What lies outside the phone runs in plain Node, and reaches a test file as the global `outside`. */
module.exports = class extends ReactNativeEnvironment {
  timers = new Set();
  isOn = true;

  constructor(config, context) {
    super(config, context);
    // The set-up files of the presets run before `setup`, and read the manifest already.
    this.global.outside = {
      fetch: (...inputs) => this.fetchWhileOn(...inputs),
      load,
      manifest: getConfig(config.projectConfig.rootDir).exp,
    };
    for (const name of ['setTimeout', 'setInterval', 'setImmediate']) {
      this.global[name] = (...inputs) => {
        const timer = globalThis[name](...inputs);
        this.timers.add(timer);
        return timer;
      };
    }
  }

  /** Whole answers only, and none after the last test: code that ran then would find its modules gone. */
  async fetchWhileOn(...inputs) {
    const asked = fetch(...inputs).then(async (answer) => {
      await answer.clone().arrayBuffer();
      return answer;
    });
    await Promise.allSettled([asked]);
    return this.isOn ? asked : new Promise(() => {});
  }

  async setup() {
    await super.setup();
    const { outside } = this.global;
    outside.sandbox = await load('../../../sandbox/server').startSandbox();
    // The browser client finds these on the host that serves it.
    const toAddress = (value) =>
      value.startsWith('/') && !value.includes('{') ? outside.sandbox.address + value : value;
    outside.manifest.extra = {
      remoteConfigDefaults: {},
      buildSettings: Object.fromEntries(
        Object.entries(clientSettings).map(([name, value]) => [name, toAddress(value)]),
      ),
    };
  }

  /** An app never ends by itself: the check of the connection goes on for ever. */
  async teardown() {
    this.isOn = false;
    for (const timer of this.timers) timer[Symbol.dispose]();
    await this.global.outside.sandbox.close();
    await super.teardown();
    // The memory of a whole client would take as long to give back as the system has time at the end.
    globalThis.gc?.();
  }
};
