namespace KestroGames.Varnquist.Models;

/// <summary>A portrait frame as the frame picker shows it.</summary>
public readonly record struct Frame(FrameType Type, long OwnedUntil)
{
    public bool IsOwnedForever => OwnedUntil < 0;
}
