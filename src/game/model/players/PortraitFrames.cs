/*
 * Keeps one end date for each frame type. FrameType.None is present from the start and after every
 * reset, so going without a frame is possible for everyone.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The portrait frames that the own player has, and until when.</summary>
public sealed class PortraitFrames(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>
    /// A marker, not a time: test for it before comparing an end date with a clock.
    /// </summary>
    const long ForEver = -1;

    readonly Dictionary<FrameType, long> frameExpirationDates = new() { [FrameType.None] = ForEver };

    /// <summary>
    /// The first date wins: adding a known frame returns false and changes nothing.
    /// </summary>
    public bool TryAddFrame(FrameType frame, long ownedUntil) => frameExpirationDates.TryAdd(frame, ownedUntil);
    /// <summary>
    /// Looks only for the entry; whether its date has passed is for the caller to judge.
    /// </summary>
    public bool PlayerHasFrame(FrameType frame) => frameExpirationDates.ContainsKey(frame);
    public bool PlayerHasFrame(FrameType frame, out long ownedUntil) => frameExpirationDates.TryGetValue(frame, out ownedUntil);

    public override void ResetModel()
    {
        frameExpirationDates.Clear();
        frameExpirationDates.Add(FrameType.None, ForEver);
    }
}
