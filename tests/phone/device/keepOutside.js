/** A test that imports from `sandbox/` gets the very modules that the running sandbox is made of. */
module.exports = { process: (_, path) => ({ code: `module.exports = outside.load(${JSON.stringify(path)});` }) };
