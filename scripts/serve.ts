/*
 * Answers each request from one folder, gzipped and with status 200. `pathOf` turns the address
 * into a path, and the handler picks the file; a direct run also reads folder and port from the
 * command line.
 */
import { existsSync, readFileSync, statSync } from 'node:fs';
import { createServer, type IncomingMessage, type Server } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { gzipSync } from 'node:zlib';

const types: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};

/** Serves an exported page: an address that names no file gets `index.html`. */
export function serve(folder: string, port: number): Promise<Server> {
  const server = createServer((request, response) => {
    const wanted = join(folder, normalize(pathOf(request)));
    // The address "/" leads to the folder itself, which exists but can't be read as a file.
    const file =
      existsSync(wanted) && statSync(wanted).isFile() ? wanted : join(folder, 'index.html');
    // Compressed before the head is written, because `Content-Length` counts the compressed bytes.
    const body = gzipSync(readFileSync(file));
    response.writeHead(200, {
      'Content-Type': types[extname(file)] ?? 'application/octet-stream',
      'Content-Encoding': 'gzip',
      'Content-Length': body.length,
      'Content-Security-Policy': "frame-ancestors 'self'",
    });
    response.end(body);
  });
  return new Promise((resolve) => server.listen(port, () => resolve(server)));
}

/** Anybody can type an address that cannot be decoded. */
function pathOf({ url = '/' }: IncomingMessage): string {
  try {
    // A lone "%" makes this throw; the caller then gets "/" and so `index.html`.
    return decodeURIComponent(new URL(url, 'http://localhost').pathname);
  } catch {
    return '/';
  }
}

if (process.argv[1] === import.meta.filename) {
  const [folder = 'dist', port = '8081'] = process.argv.slice(2);
  await serve(folder, Number(port));
  process.stdout.write(`http://localhost:${port} shows ${folder}.\n`);
}
