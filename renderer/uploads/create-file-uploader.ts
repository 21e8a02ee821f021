import type { FileUploader } from './file-uploader.ts'
import { S3FileUploader } from './multipart/s3-file-uploader.ts'

export function createFileUploader(
  ...args: ConstructorParameters<typeof S3FileUploader>
): FileUploader {
  return new S3FileUploader(...args)
}
