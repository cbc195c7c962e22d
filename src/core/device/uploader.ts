import * as v from 'valibot';
import { BlocSubject } from '../state/subject';
import { device } from './device';
import { Fault, faultText } from './fault';

export interface UploadState {
  status: 'inprogress' | 'done' | 'failed';
  sentBytes: number;
  totalBytes: number;
  /** The error message for the user. */
  message?: string;
}

/** The uploaded file's URL, or an error message. */
const Reply = v.object({ link: v.optional(v.string()), msg: v.optional(v.string()) });

/** Sends one file to the panel's upload service (`generalUrl(module, 'uploads/single')`). */
export class SingleFileUploaderController {
  readonly subject: BlocSubject<UploadState>;

  constructor(
    private readonly url: string,
    private readonly file: File,
  ) {
    this.subject = new BlocSubject<UploadState>(this.#sent(0));
  }

  /** Returns the uploaded file's URL, or undefined if the upload failed. */
  async startUpload(): Promise<string | undefined> {
    this.subject.add(this.#sent(0));
    try {
      const link = await this.#upload();
      this.subject.add({ ...this.subject.value, status: 'done' });
      return link;
    } catch (error) {
      console.error('The upload failed:', error);
      const message = faultText('خطا! لطفا دوباره تلاش کنید.', error);
      this.subject.add({ ...this.#sent(0), status: 'failed', message });
      return undefined;
    }
  }

  async #upload(): Promise<string> {
    const request = { url: this.url, field: 'upload', file: this.file };
    const onProgress = (sent: number, total?: number) => this.subject.add(this.#sent(sent, total));
    const reply = await (await device()).upload(request, onProgress);
    const { link, msg } = v.parse(Reply, JSON.parse(reply));
    // An upload without a link can't be attached to anything, so it counts as failed.
    if (msg || !link) throw new Fault('server', msg || 'The reply has no link.');
    return link;
  }

  #sent(sentBytes: number, totalBytes = this.file.size): UploadState {
    return { status: 'inprogress', sentBytes, totalBytes };
  }
}
