package ir.narvil.app;

import android.os.Bundle;
import com.getcapacitor.BridgeActivity;

public class MainActivity extends BridgeActivity {

    @Override
    public void onCreate(Bundle savedInstanceState) {
        registerPlugin(PhonePlugin.class);
        super.onCreate(savedInstanceState);
        // The bridge is null on a phone without a web view.
        if (bridge != null) bridge.setWebViewClient(new FileGuard(bridge));
    }
}
