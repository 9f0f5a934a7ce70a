/*
 * Maps a comic to its picture bundle and to the sequence in which its panels enter. GetSequence
 * picks a choreography by type and exact panel count, so the fixed indices in the three methods
 * can't run out of range; a comic with another number of pictures needs a new count there as well
 * as new steps. The panels must be laid out before, since building a choreography reads their
 * positions.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The pictures of each comic, and how they enter.</summary>
public static class ComicViewHelper
{
    /// <summary>
    /// Directions as seen from the panel's place: above * 200 lets it start 200 higher and come
    /// down.
    /// </summary>
    static readonly Vector2 above = Vector2.UnitY, below = -above, right = Vector2.UnitX, left = -right;

    /// <summary>
    /// Preloading and fetching both use this identifier, so they ask for the same content.
    /// </summary>
    public static ContentIdentifier GetImagesContentIdentifier(ComicConfig config) =>
        new(typeof(SpriteArray), config.AssetBundlePath + ContentIdentifierHelper.Suffix, config.AssetName + ContentIdentifierHelper.Suffix);

    /// <summary>Empty for a comic whose pictures are not all there.</summary>
    public static Sequence GetSequence(ComicType type, IReadOnlyList<Image> panels) => ((type, panels.Count) switch
    {
        (ComicType.HeroBoard, 7) => HeroBoard(panels),
        (ComicType.Tavern, 8) => Tavern(panels),
        (ComicType.Training, 6) => Training(panels),
        _ => new Choreography(),
    }).Sequence;

    /// <summary>
    /// Each Wait counts from the end of the movement before it. The first panel moves from 0 to
    /// 0.15, the second starts at 1.15 and ends at 1.65, the third starts at 2.45; the last lands
    /// at 8.7 seconds.
    /// </summary>
    static Choreography HeroBoard(IReadOnlyList<Image> panels) => new Choreography()
        .MoveIn(panels[0], above * 200)
        .Wait(1).Wiggle(panels[1], Vector3.UnitY, wiggles: 1, degrees: 20, seconds: 0.5)
        .Wait(0.8).WalkIn(panels[2], right * 200, steps: 1, sway: 2, seconds: 0.5)
        .Wait(1).Punch(panels[3], below * 100).Shake(panels[3], strength: 17, seconds: 0.3)
        .Wait(0.8).MoveIn(panels[4], left * 200)
        .Wait(0.8).MoveIn(panels[5], above * 600)
        .Wait(1.2).MoveIn(panels[6], below * 200, seconds: 1.2, Ease.OutCirc);

    /// <summary>
    /// The punch of panel 6 lasts only 0.05 seconds, from 6.7 to 6.75, while its fade goes on until
    /// 6.9, within the wait before the last panel.
    /// </summary>
    static Choreography Tavern(IReadOnlyList<Image> panels) => new Choreography()
        .MoveIn(panels[0], left * 400, seconds: 0.5, Ease.InOutSine)
        .Wait(0.7).MoveIn(panels[1], right * 200)
        .Wait(0.7).MoveIn(panels[2], left * 200)
        .Wait(0.8).MoveIn(panels[3], below * 50, seconds: 0.5)
        .Wait(1).Punch(panels[4], below * 100).Shake(panels[4], strength: 17, seconds: 0.2)
        .Wait(0.8).MoveIn(panels[5], left * 200)
        .Wait(0.9).ScalePunch(panels[6], strength: 1.2f, seconds: 0.05)
        .Wait(0.8).Wiggle(panels[7], Vector3.UnitZ, wiggles: 2, degrees: 7, seconds: 0.2);

    /// <summary>
    /// Hammer ends at 0.8 seconds, Saw runs from 1.2 to 1.9 and Tape from 2.3 to 3.2. A change to
    /// the lengths of those three moves all that follows.
    /// </summary>
    static Choreography Training(IReadOnlyList<Image> panels) => new Choreography()
        .Hammer(panels[0], strokes: 3)
        .Wait(0.4).Saw(panels[1])
        .Wait(0.4).Tape(panels[2])
        .Wait(0.8).MoveIn(panels[3], left * 200)
        .Wait(0.8).MoveIn(panels[4], left * 200)
        .Wait(0.8).MoveIn(panels[5], right * 200, seconds: 1.2, Ease.OutCirc);
}
