namespace KestroGames.Varnquist.View.Screens;

/// <summary>What a celebration is about.</summary>
public class SpecialScreenProperties : IScreenProperties
{
    /// <summary>For celebrations that say it all themselves.</summary>
    public static SpecialScreenProperties Properties { get; } = new();

    public UnlockType UnlockedFeature { get; init; }
    /// <summary>Which one of its kind; -1 for features of which there is only one.</summary>
    public int UnlockIndex { get; init; }
    public int AchievementIndex { get; init; }
    /// <summary>What was open when the celebration was asked for.</summary>
    public ScreenType SourceScreenType { get; init; }

    public Unlock Unlock
    {
        get => new(UnlockedFeature, UnlockIndex);
        init => (UnlockedFeature, UnlockIndex) = (value.Type, value.ID);
    }
}
