package ir.narvil.app;

import android.Manifest;
import android.app.DownloadManager;
import android.app.WallpaperManager;
import android.content.ContentResolver;
import android.content.ContentValues;
import android.content.Context;
import android.content.Intent;
import android.database.Cursor;
import android.net.Uri;
import android.os.Build;
import android.os.Environment;
import android.provider.MediaStore;
import com.getcapacitor.JSObject;
import com.getcapacitor.PermissionState;
import com.getcapacitor.Plugin;
import com.getcapacitor.PluginCall;
import com.getcapacitor.PluginMethod;
import com.getcapacitor.annotation.CapacitorPlugin;
import com.getcapacitor.annotation.Permission;
import com.getcapacitor.annotation.PermissionCallback;
import java.io.IOException;
import java.io.InputStream;
import java.io.OutputStream;
import java.net.URL;
import java.net.URLConnection;
import java.util.concurrent.Callable;

/** What the app needs of the phone and no ready-made plugin does: see src/core/device/phone.ts. */
@CapacitorPlugin(
    name = "Phone",
    permissions = { @Permission(alias = "storage", strings = { Manifest.permission.WRITE_EXTERNAL_STORAGE }) }
)
public class PhonePlugin extends Plugin {

    private static final int PATIENCE = 10_000;

    /** Newer systems let every app save into the public folders without asking. */
    @PluginMethod
    public void allowSaving(PluginCall call) {
        if (maySave()) call.resolve();
        else requestPermissionForAlias("storage", call, "onAnswer");
    }

    @PermissionCallback
    private void onAnswer(PluginCall call) {
        if (maySave()) call.resolve();
        else call.reject("The user does not allow it.");
    }

    private boolean maySave() {
        return Build.VERSION.SDK_INT >= Build.VERSION_CODES.Q || getPermissionState("storage") == PermissionState.GRANTED;
    }

    /**
     * The system fetches the file, also while the app sleeps, and shows that it does. A name that is
     * taken gets a number.
     */
    @PluginMethod
    public void startDownload(PluginCall call) {
        answer(call, () -> {
            String path = call.getString("folder") + "/" + call.getString("name");
            DownloadManager.Request request = new DownloadManager.Request(Uri.parse(call.getString("url")));
            request.setTitle(call.getString("title"));
            request.setNotificationVisibility(DownloadManager.Request.VISIBILITY_VISIBLE_NOTIFY_COMPLETED);
            request.setDestinationInExternalPublicDir(Environment.DIRECTORY_DOWNLOADS, path);
            // As text: of the page's numbers only small ones come back as they went.
            return new JSObject().put("id", Long.toString(downloadManager().enqueue(request)));
        });
    }

    @PluginMethod
    public void downloadState(PluginCall call) {
        answer(call, () -> {
            long id = Long.parseLong(call.getString("id"));
            try (Cursor row = downloadManager().query(new DownloadManager.Query().setFilterById(id))) {
                if (row == null || !row.moveToFirst()) throw new IOException("The download was removed.");
                return stateOf(row, downloadManager().getUriForDownloadedFile(id));
            }
        });
    }

    private static JSObject stateOf(Cursor row, Uri file) {
        JSObject state = new JSObject();
        state.put("status", number(row, DownloadManager.COLUMN_STATUS));
        state.put("reason", number(row, DownloadManager.COLUMN_REASON));
        state.put("received", number(row, DownloadManager.COLUMN_BYTES_DOWNLOADED_SO_FAR));
        state.put("total", number(row, DownloadManager.COLUMN_TOTAL_SIZE_BYTES));
        state.put("type", row.getString(row.getColumnIndexOrThrow(DownloadManager.COLUMN_MEDIA_TYPE)));
        state.put("path", file == null ? "" : file.toString());
        return state;
    }

    private static long number(Cursor row, String column) {
        return row.getLong(row.getColumnIndexOrThrow(column));
    }

    /** Stops it, if it runs, and deletes what there is of the file. */
    @PluginMethod
    public void removeDownload(PluginCall call) {
        answer(call, () -> new JSObject().put("removed", downloadManager().remove(Long.parseLong(call.getString("id")))));
    }

    private DownloadManager downloadManager() {
        return (DownloadManager) getContext().getSystemService(Context.DOWNLOAD_SERVICE);
    }

    /** Fails if the file is gone, or if no app can show it. */
    @PluginMethod
    public void openFile(PluginCall call) {
        answer(call, () -> {
            Uri file = Uri.parse(call.getString("path"));
            Intent view = new Intent(Intent.ACTION_VIEW);
            view.setDataAndType(file, getContext().getContentResolver().getType(file));
            view.addFlags(Intent.FLAG_GRANT_READ_URI_PERMISSION);
            getActivity().startActivity(view);
            return new JSObject();
        });
    }

    @PluginMethod
    public void hasFile(PluginCall call) {
        boolean found;
        try (InputStream file = getContext().getContentResolver().openInputStream(Uri.parse(call.getString("path")))) {
            found = file != null;
        } catch (IOException | RuntimeException error) {
            found = false;
        }
        call.resolve(new JSObject().put("found", found));
    }

    @PluginMethod
    public void savePicture(PluginCall call) {
        inBackground(call, (picture, type) -> {
            ContentResolver resolver = getContext().getContentResolver();
            ContentValues values = new ContentValues();
            values.put(MediaStore.MediaColumns.DISPLAY_NAME, call.getString("name"));
            values.put(MediaStore.MediaColumns.MIME_TYPE, type);
            if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.Q) {
                String album = Environment.DIRECTORY_PICTURES + "/" + call.getString("folder");
                values.put(MediaStore.MediaColumns.RELATIVE_PATH, album);
            }
            Uri entry = resolver.insert(MediaStore.Images.Media.EXTERNAL_CONTENT_URI, values);
            try (OutputStream file = resolver.openOutputStream(entry)) {
                copy(picture, file);
            } catch (IOException error) {
                resolver.delete(entry, null, null);
                throw error;
            }
        });
    }

    @PluginMethod
    public void setWallpaper(PluginCall call) {
        inBackground(call, (picture, type) -> {
            WallpaperManager wallpaper = WallpaperManager.getInstance(getContext());
            if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.N) {
                int bothScreens = WallpaperManager.FLAG_SYSTEM | WallpaperManager.FLAG_LOCK;
                wallpaper.setStream(picture, null, true, bothScreens);
            } else {
                wallpaper.setStream(picture);
            }
        });
    }

    private interface PictureTask {
        void run(InputStream picture, String type) throws IOException;
    }

    /** Fetches the picture at "url" and does something with it, while the app goes on. */
    private void inBackground(PluginCall call, PictureTask task) {
        Callable<JSObject> work = () -> {
            URLConnection connection = open(call.getString("url"));
            try (InputStream picture = connection.getInputStream()) {
                task.run(picture, connection.getContentType());
            }
            return new JSObject();
        };
        new Thread(() -> answer(call, work)).start();
    }

    /** An exception that leaves a plugin's method ends the app: here it fails the call. */
    private static void answer(PluginCall call, Callable<JSObject> work) {
        try {
            call.resolve(work.call());
        } catch (Exception error) {
            call.reject(error.toString(), error);
        }
    }

    /** An answer with an error status makes reading it fail. */
    private static URLConnection open(String url) throws IOException {
        URLConnection connection = new URL(url).openConnection();
        connection.setConnectTimeout(PATIENCE);
        connection.setReadTimeout(PATIENCE);
        String type = connection.getContentType();
        if (type == null || !type.startsWith("image/")) throw new IOException("No picture came, but " + type);
        return connection;
    }

    private static void copy(InputStream from, OutputStream to) throws IOException {
        byte[] piece = new byte[65536];
        for (int length = from.read(piece); length >= 0; length = from.read(piece)) to.write(piece, 0, length);
    }
}
