import { SharedObject } from './expoClasses.ts';

const files = new Map<string, string | Uint8Array>();

class FileSystemFile extends SharedObject {
  readonly uri: string;

  constructor(uri: string) {
    super();
    this.uri = uri;
  }
  validatePath() {}
  get exists() {
    return files.has(this.uri);
  }
  get size() {
    return files.get(this.uri)?.length ?? null;
  }
  create() {
    files.set(this.uri, '');
  }
  write(content: string | Uint8Array) {
    files.set(this.uri, content);
  }
  delete() {
    files.delete(this.uri);
  }
}

class FileSystemDirectory extends SharedObject {
  readonly uri: string;
  readonly exists = true;

  constructor(uri: string) {
    super();
    this.uri = uri;
  }
  validatePath() {}
  create() {}
  delete() {}
  listAsRecords() {
    return [];
  }
}

export const expoFiles = {
  FileSystemFile,
  FileSystemDirectory,
  documentDirectory: 'file:///data/user/0/app/files/',
  cacheDirectory: 'file:///data/user/0/app/cache/',
  bundleDirectory: 'asset:///',
  info: (uri: string) => ({ exists: files.has(uri), isDirectory: uri.endsWith('/') || null }),
};
