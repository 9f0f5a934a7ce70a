namespace KestroGames.Varnquist.View.Panels;

/// <summary>Over the town: the sale or the small event of these days.</summary>
public class EventInfo : APanel
{
    public virtual void Setup(bool show) { }
    public void Hide() => Setup(false);
}
