namespace KestroGames.Varnquist.View.Screens;

/// <summary>Shows an address as a code that a phone can read.</summary>
public sealed class QRCodeDialog : ADialogScreen<QRCodeDialogProperties>
{
    [Bound] Image qrCodeImage = null!;

    public override ScreenType Type => ScreenType.QRCodeDialog;

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        qrCodeImage.Sprite = Properties.QRCode;
    }

    public override void OnCloseScreen()
    {
        base.OnCloseScreen();
        qrCodeImage.Sprite = SpriteProvider.DefaultSprite;
    }
}
