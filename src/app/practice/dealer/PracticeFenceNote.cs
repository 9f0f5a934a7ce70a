using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.App;

/// <summary>A note on the <see cref="PracticeFence"/>: a small job, its pay, and a tick once it is done.</summary>
public sealed class PracticeFenceNote : Component
{
    [Bound] LocaText jobText = null!;
    [Bound] KestroText payText = null!;
    [Bound] SceneObject doneButton = null!;
    [Bound] SceneObject tick = null!;

    Action? onDone;

    public void Show(WallOffer offer, Action onDone)
    {
        this.onDone = onDone;
        jobText.TextID = $"practice_wall_offer_{offer.Number}";
        payText.Text = offer.Mushrooms.ToNumberString();
        doneButton.Active = !offer.IsDone;
        tick.Active = offer.IsDone;
        Object.Active = true;
    }

    public void OnDoneClicked() => onDone?.Invoke();
}
