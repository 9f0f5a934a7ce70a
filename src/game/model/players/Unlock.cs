namespace KestroGames.Varnquist.Models;

/// <summary>A feature or a dungeon that the character has unlocked.</summary>
public sealed record Unlock(UnlockType Type, int ID)
{
    public bool IsDungeonUnlock => Type is >= UnlockType.Dungeon and <= UnlockType.SandstormDungeon;
}
