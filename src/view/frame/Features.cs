namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens any feature by its section, without knowing it: the methods marked with <see cref="OpensAttribute"/> do.</summary>
public static class Features
{
    static readonly Lazy<Dictionary<(NavigationSection, bool ByKey), Func<ACommand>>> openers = new(() =>
        MarkedMethods.Find<OpensAttribute, Func<ACommand>>().ToDictionary(o => (o.Mark.Section, o.Mark.ByKey), o => o.Method));

    public static bool Has(NavigationSection section) => openers.Value.ContainsKey((section, false));

    public static void Open(NavigationSection section, bool byKey = false)
    {
        if ((byKey ? openers.Value.GetValueOrDefault((section, true)) : null) is { } shortcut) shortcut().Execute();
        else if (openers.Value.TryGetValue((section, false), out var open)) open().Execute();
        else ShowClosed();
    }

    /// <summary>Where there is nothing to see yet.</summary>
    public static void ShowClosed() => ADialogScreen<DialogScreenProperties>.Open("ui_feature_closed_title", "ui_feature_closed_text", PopupType.Automatic);
}
