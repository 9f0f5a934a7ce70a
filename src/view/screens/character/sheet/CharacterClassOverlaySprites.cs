namespace KestroGames.Varnquist.View.Components;

/// <summary>What some classes hold before their portrait while a special lasts.</summary>
public sealed class CharacterClassOverlaySprites
{
    public Sprite? BardInstrument { get; set; }
    public Sprite? DruidBearPaw { get; set; }
    public Sprite? DruidEaglePaw { get; set; }
}
