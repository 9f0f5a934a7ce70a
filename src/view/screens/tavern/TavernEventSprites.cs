/*
 * Holds one event's decorations for the tavern; Of works out which content to load for them.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>What a special event hangs into the tavern.</summary>
public sealed class TavernEventSprites
{
    public Sprite? BackSprite { get; set; }
    public Sprite? FrontSprite { get; set; }
    public Sprite? CandeholderSprite { get; set; }

    /// <summary>
    /// Null without an event or with an empty bundle name, so callers then load nothing.
    /// </summary>
    public static ContentIdentifier? Of(SpecialEventData? data) => data is not { TavernBundle: not "" } ? null
        : new(typeof(TavernEventSprites), $"tavern/events/{data.TavernBundle}{ContentIdentifierHelper.Suffix}",
            data.TavernBundle + ContentIdentifierHelper.Suffix);
}
