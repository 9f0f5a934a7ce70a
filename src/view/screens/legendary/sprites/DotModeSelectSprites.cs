namespace KestroGames.Varnquist.View.Components;

public class DotModeSelectSprites
{
    public Sprite StandardModeBG { get; set; } = null!;
    public Sprite UltimateModeBG { get; set; } = null!;
}
