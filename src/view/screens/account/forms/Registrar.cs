namespace KestroGames.Varnquist.View.Components;

/// <summary>The tortoise behind the counter. He waits, and when something is settled he brings his stamp down.</summary>
public sealed class Registrar : Component
{
    const float StampSeconds = 0.6f, Dip = 8, DipSeconds = 0.08f;
    const string Waits = "registrar/waits", Stamps = "registrar/stamps";

    [Bound] Image registrarImage = null!;
    [Bound] RectTransform counter = null!;

    public void Stamp()
    {
        registrarImage.Picture = Stamps;
        SoundPlayer.LoadAndPlay("sounds/account/stamp", singleInstance: true, restartExisting: true);
        counter.AnchoredPosition = new(0, -Dip);
        counter.MoveAnchoredTo(Vector2.Zero, DipSeconds).SetDelay(DipSeconds);
        ScreenManager.Instance!.DoDelayed(StampSeconds, () => registrarImage.Picture = Waits);
    }
}
