namespace KestroGames.Varnquist.View.Components;

/// <summary>The life of the player or of his enemy in the legendary dungeon.</summary>
public sealed class DungeonLifeBar : Component
{
    const float CountSeconds = 0.2f;

    [Bound] ProgressBar bar = null!;
    [Bound] KestroText lifeText = null!;
    [Bound] Image fillImage = null!;
    [Bound] RectTransform healthChangePosition = null!;

    Routine? counting;

    /// <summary>Where gains and losses rise from.</summary>
    public RectTransform HealthChangePosition => healthChangePosition;

    public void Tint(Color color) => fillImage.Color = color;

    public void Show(long life, long max)
    {
        counting?.Stop();
        Draw(life, max);
    }

    /// <summary>Runs from one value to the other, or jumps there while the bar is hidden.</summary>
    public void Count(long start, long end, long max)
    {
        Show(end, max);
        if (Running) counting = Run(Stepper.Over(CountSeconds, share => Draw(start + (long)((double)share * (end - start)), max)));
    }

    void Draw(long life, long max)
    {
        life = Math.Max(0, Math.Min(life, max));
        bar.Value = max > 0 ? (double)life / max : 0;
        lifeText.Text = $"{life.ToNumberString()} / {max.ToNumberString()}";
    }
}
