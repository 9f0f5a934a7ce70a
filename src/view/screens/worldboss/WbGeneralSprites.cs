namespace KestroGames.Varnquist.View.Components;

[LiesIn("worldboss/wbgeneral", "WbGeneralSprites")]
public sealed class WbGeneralSprites
{
    /// <summary>Points from the fight to the shop, and back.</summary>
    public Sprite? ScreenChangeSign { get; set; }

    public static ContentIdentifier Identifier => ContentIdentifierHelper.GetIdentifier(typeof(WbGeneralSprites));
}
