namespace KestroGames.Varnquist.View.Components;

/// <summary>One step of the creation of a character: what comes, where the player is, and what is done.</summary>
public sealed class RegistrationStepButton : KestroButton
{
    [Bound] LocaText caption = null!;
    [Bound] RichText number = null!;
    [Bound] Image disc = null!;
    [Bound] Image done = null!;

    /// <param name="step">This one's.</param>
    /// <param name="current">The one that is open.</param>
    public void Show(int step, int current)
    {
        bool isCurrent = step == current;
        string plank = isCurrent ? "panel/plank/chosen" : "panel/plank";
        if (Image is { } face) face.Picture = plank;
        disc.Picture = isCurrent ? "panel/plank/disc/chosen" : "panel/plank/disc";
        done.Object.Active = step < current;
        number.Markup = step.ToString(CultureInfo.InvariantCulture);
        number.Object.Active = step >= current;
        caption.Color = isCurrent ? Color.Parse("#FFF3C8") : Color.Parse("#FFE6B4");
    }
}
