namespace KestroGames.Varnquist.View.Components;

public sealed class ExpeditionsResultSprites
{
    public Sprite? Star { get; set; }
    public Sprite? StarInactive { get; set; }
}
