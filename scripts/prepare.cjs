// Runs before every command, and so in any Node: the other scripts need one that reads TypeScript.
const [major, minor] = process.versions.node.split('.').map(Number);

if (major < 22 || (major === 22 && minor < 18)) {
  process.stderr.write(
    `Poliksa needs Node 22.18 or newer, and this is ${process.versions.node}: install a newer Node from nodejs.org, or run "npm ci" again without leaving out optional packages, which brings its own.\n`,
  );
  process.exit(1);
}

import('./assets.ts');
