package ir.narvil.app;

import java.io.ByteArrayOutputStream;
import java.io.File;
import java.io.FileInputStream;
import java.io.IOException;
import java.io.InputStream;
import java.io.OutputStream;
import java.net.HttpURLConnection;
import java.net.URL;
import java.nio.charset.StandardCharsets;
import java.util.UUID;

/**
 * Posts a file as multipart form data. The published plugin would ask for the storage permission,
 * which a file of the app's own doesn't need. No Android class is used, so any JDK can run this.
 */
final class FileUpload {

    interface Progress {
        void onCopied(long bytes);
    }

    private static final int CONNECT_TIMEOUT_MS = 10_000;
    private static final int REPLY_TIMEOUT_MS = 60_000;
    private static final int CHUNK_BYTES = 256 * 1024;

    static HttpURLConnection send(String url, String field, File file, Progress progress) throws IOException {
        String boundary = UUID.randomUUID().toString();
        String disposition = "form-data; name=\"" + field + "\"; filename=\"" + file.getName() + "\"";
        String type = "Content-Type: application/octet-stream";
        byte[] head = utf8("--" + boundary + "\r\nContent-Disposition: " + disposition + "\r\n" + type + "\r\n\r\n");
        byte[] end = utf8("\r\n--" + boundary + "--\r\n");
        HttpURLConnection connection = (HttpURLConnection) new URL(url).openConnection();
        connection.setConnectTimeout(CONNECT_TIMEOUT_MS);
        connection.setReadTimeout(REPLY_TIMEOUT_MS);
        connection.setDoOutput(true);
        connection.setRequestProperty("Content-Type", "multipart/form-data; boundary=" + boundary);
        // Without a length, the whole request would be kept in memory.
        connection.setFixedLengthStreamingMode(head.length + file.length() + end.length);
        try (InputStream content = new FileInputStream(file); OutputStream body = connection.getOutputStream()) {
            body.write(head);
            copy(content, body, progress);
            body.write(end);
        }
        return connection;
    }

    /** Throws on an error status. */
    static String replyOf(HttpURLConnection connection) throws IOException {
        ByteArrayOutputStream reply = new ByteArrayOutputStream();
        try (InputStream body = connection.getInputStream()) {
            copy(body, reply, bytes -> {});
        }
        return reply.toString("UTF-8");
    }

    private static void copy(InputStream from, OutputStream to, Progress progress) throws IOException {
        byte[] chunk = new byte[CHUNK_BYTES];
        long copied = 0;
        for (int length = from.read(chunk); length >= 0; length = from.read(chunk)) {
            to.write(chunk, 0, length);
            copied += length;
            progress.onCopied(copied);
        }
    }

    private static byte[] utf8(String text) {
        return text.getBytes(StandardCharsets.UTF_8);
    }
}
