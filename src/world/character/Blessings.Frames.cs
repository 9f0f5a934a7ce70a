namespace KestroGames.PracticeWorld;

partial class Blessings
{
    /// <summary>A frame for the portrait, by its number: one of the world boss (50 to 52) for a day, the others for ever.</summary>
    [Word]
    void Frame(Hero me, long number)
    {
        var frame = (FrameType)number;
        if (frame != FrameType.None && Enum.IsDefined(frame)) me.Settings.Frames[frame] = frame >= FrameType.WorldBossGold ? realm.Now + Balance.Day : -1;
    }
}
