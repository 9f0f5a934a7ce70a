namespace KestroGames.Varnquist.View.Components;

/// <summary>The window's title: the game's name, and before it the time that a running action still takes.</summary>
public static class AppTitle
{
    const string ProductName = "Varnquist";
    const double UpdateRate = 0.1;

    static double lastUpdate = double.MinValue;

    public static string GameTitle => $"{ProductName} ({AppInfo.BaseVersion})";

    public static void SetTitle(string title) => Device.Title = title;

    /// <summary>To be called every frame.</summary>
    public static void UpdateTitle()
    {
        if (Time.Real - lastUpdate < UpdateRate || !LocaProvider.IsLocaAvailable) return;
        lastUpdate = Time.Real;
        string title = SecondsLeft(GameModelManager.CurrentGameModel) switch
        {
            null => GameTitle,
            0 => $"{LocaProvider.Localize("ready")} - {GameTitle}",
            { } seconds => $"{TimeLocaHelper.LocalizeDuration(seconds)} - {GameTitle}",
        };
        SetTitle(title);
    }

    /// <summary>Of the own action or that of another character, whichever ends first.</summary>
    static long? SecondsLeft(GameModel model)
    {
        double? action = model.GameStateMachine.ActionStatus switch
        {
            ActionStatus.Working or ActionStatus.Questing => model.GameStateMachine.ActionSecondsLeft,
            ActionStatus.Expeditions when model.Expeditions.ShowWaitTime => model.Expeditions.ActionSecondsLeft,
            _ => null,
        };
        long? own = action is { } left ? (long)Math.Max(0, left) : null;
        float other = PanelManager.Instance?.NavigationPanel?.OtherAccountActionTimer ?? -1;
        return other >= 0 && (own == null || other < own) ? (long)other : own;
    }

    static void Forget() => lastUpdate = double.MinValue;
}
