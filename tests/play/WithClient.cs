using KestroGames.Tests;
using KestroGames.Varnquist.Preview;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Base of the tests that play as a player does, by what the screen offers.</summary>
public abstract class WithClient : Fresh
{
    protected PlayedClient client = null!;

    protected static GameModel Model => PlayedClient.Model;
    protected static ScreenType Screen => ScreenManager.Instance!.CurrentScreenType;
    protected static ScreenType Dialog => ScreenManager.Instance!.CurrentDialogType;

    /// <summary>The dialog, or the screen where there is none.</summary>
    protected static AScreen OnTop => (ScreenManager.Instance!.CurrentDialog ?? ScreenManager.Instance.CurrentScreen)!;

    public override void Dispose()
    {
        client?.Dispose();
        base.Dispose();
    }

    protected static SceneObject Find(string name) => OnTop.Object.Find(name)!;

    protected void Click(string name)
    {
        client.Host.Click(Find(name));
        client.Host.Run(seconds: 1);
    }

    protected void EscapeDialogs()
    {
        while (Dialog != ScreenType.None) client.Host.Press(Key.Escape);
    }

    /// <summary>Waits for a fight, and leaves it when its result is told.</summary>
    protected void SkipFight()
    {
        client.Host.Until(() => Screen == ScreenType.Fight, what: "the fight");
        client.Host.Run(seconds: 1);
        Click("skipBattleButton");
        client.Host.Until(() => Find("okButton") is { ActiveInHierarchy: true }, what: "the result");
        Click("okButton");
    }
}
