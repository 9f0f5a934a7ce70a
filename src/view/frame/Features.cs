namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens any feature by its section, without knowing it: the methods marked with <see cref="OpensAttribute"/> do.</summary>
public static class Features
{
    static readonly Lazy<Dictionary<(NavigationSection, bool ByKey), Func<ACommand>>> openers = new(() =>
        MarkedMethods.Find<OpensAttribute, Func<ACommand>>().ToDictionary(o => (o.Mark.Section, o.Mark.ByKey), o => o.Method));

    public static void Open(NavigationSection section, bool byKey = false)
    {
        // Also by going where he stands already the player gives up what he has asked for.
        OpeningRequests.ForgetWishes();
        var open = openers.Value.GetValueOrDefault((section, byKey)) ?? openers.Value[(section, false)];
        open().Execute();
    }
}
