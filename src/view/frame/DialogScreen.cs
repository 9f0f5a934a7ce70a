namespace KestroGames.Varnquist.View.Screens;

/// <summary>The plain dialog for confirmations and notices. The town crier brings it, unless somebody speaks for himself.</summary>
public sealed class DialogScreen : ADialogScreen<DialogScreenProperties>
{
    [Bound] Image speakerImage = null!;
    [Bound] Image tellingCrier = null!;
    [Bound] Image askingCrier = null!;

    public override void OnOpenScreen()
    {
        speakerImage.Sprite = Properties?.Speaker;
        speakerImage.Object.Active = speakerImage.Sprite != null;
        base.OnOpenScreen();
        bool asks = cancelButton?.Object.Active == true;
        tellingCrier.Object.Active = !speakerImage.Object.Active && !asks;
        askingCrier.Object.Active = !speakerImage.Object.Active && asks;
    }
}
