namespace KestroGames.Core.Tools;

/// <summary>Whether the town shows its winter.</summary>
public static class SeasonHelper
{
    static bool? overwrite;

    public static bool IsWinter => overwrite ?? (KestroDateTime.Now.Month is 12 or 1 or 2);

    /// <summary>Holds for the rest of the run, whatever the date.</summary>
    public static bool WinterOverwrite
    {
        get => overwrite ?? false;
        set => overwrite = value;
    }

    public static void Forget() => overwrite = null;
}
