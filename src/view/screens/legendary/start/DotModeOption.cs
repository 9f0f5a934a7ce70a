namespace KestroGames.Varnquist.View.Components;

/// <summary>One of the two entrances, where they stand side by side.</summary>
public sealed class DotModeOption : Component
{
    [Bound] KestroButton button = null!;
    [Bound] DotModeBanner modeBanner = null!;
    [Bound] Image background = null!;

    public KestroButton Button => button;

    public void Show(Sprite? board, bool ultimate)
    {
        background.Sprite = board;
        modeBanner.Show(ultimate);
    }
}
