/*
 * Holds the pictures shared by dungeon buttons and screens as one bundle of content. Screens name
 * Identifier in their PreloadList, and readers go through Loaded, which gives a set even before
 * loading; its sprites are then null, so callers must accept a null picture.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>What all maps of dungeons share.</summary>
[LiesIn("dungeonsprites")]
public sealed class DungeonSprites
{
    public Sprite? ButtonSprite { get; set; }
    public Sprite? ButtonHoverSprite { get; set; }
    public Sprite? ButtonSelectedSprite { get; set; }
    public Sprite? DoneSprite { get; set; }
    public Sprite? HellHand { get; set; }
    public Sprite? ShipLight { get; set; }
    public Sprite? ShipShadow { get; set; }
    public Sprite? VarnquistAllClosed { get; set; }
    public Sprite? VarnquistNewKey { get; set; }

    public static ContentIdentifier Identifier => ContentIdentifierHelper.GetIdentifier(typeof(DungeonSprites));

    /// <summary>An empty set until a screen has loaded it.</summary>
    public static DungeonSprites Loaded => ContentManager.GetContent<DungeonSprites>() ?? new();

    public Sprite? GetShip(bool isShadow) => isShadow ? ShipShadow : ShipLight;
}
