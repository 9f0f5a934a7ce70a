namespace KestroGames.Varnquist.View.Screens;

public sealed class QRCodeDialogProperties : DialogScreenProperties
{
    public QRCodeDialogProperties(Sprite qrCode, string url)
    {
        (QRCode, URL) = (qrCode, url);
        (TitelTextID, ContentTextID, OkTextID) = ("legal_support", "helpshift_qr_code", "open_in_browser");
        OKAction = () => JavaScriptCalls.OpenURL(URL);
    }

    public Sprite QRCode { get; }
    public string URL { get; }
}
