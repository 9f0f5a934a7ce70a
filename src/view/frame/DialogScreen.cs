namespace KestroGames.Varnquist.View.Screens;

/// <summary>The plain dialog for confirmations and notices.</summary>
public sealed class DialogScreen : ADialogScreen<DialogScreenProperties>
{
    [Bound] Image speakerImage = null!;

    public override void OnOpenScreen()
    {
        speakerImage.Sprite = Properties?.Speaker;
        speakerImage.Object.Active = speakerImage.Sprite != null;
        base.OnOpenScreen();
    }
}
