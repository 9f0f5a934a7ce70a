/*
 * Carries the code's sprite and its address to QRCodeDialog, with fixed text IDs and an OK button
 * that opens the same address in the browser.
 */
namespace KestroGames.Varnquist.View.Screens;

public sealed class QRCodeDialogProperties : DialogScreenProperties
{
    public QRCodeDialogProperties(Sprite qrCode, string url)
    {
        QRCode = qrCode;
        URL = url;
        TitelTextID = "legal_support";
        ContentTextID = "helpshift_qr_code";
        OkTextID = "open_in_browser";
        OKAction = () => JavaScriptCalls.OpenURL(URL);
    }

    public Sprite QRCode { get; }
    public string URL { get; }
}
