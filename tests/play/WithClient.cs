using KestroGames.PracticeWorld;
using KestroGames.Tests;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Base of the tests that play as a player does, by what the screen offers.</summary>
public abstract class WithClient : Fresh
{
    protected PlayedClient client = null!;

    protected static GameModel Model => PlayedClient.Model;
    protected static ScreenType Screen => PlayedClient.Screen;
    protected static ScreenType Dialog => PlayedClient.Dialog;

    /// <inheritdoc cref="PlayedClient.OnTop"/>
    protected static AScreen OnTop => PlayedClient.OnTop;

    public override void Dispose()
    {
        client?.Dispose();
        base.Dispose();
    }

    /// <summary>An element of what is on top.</summary>
    protected static SceneObject Find(string name) => OnTop.Object.Find(name) ?? throw new InvalidOperationException($"{OnTop.Type} has no {name}");

    protected static bool IsShown(string name) => OnTop.Object.Find(name) is { ActiveInHierarchy: true };
    protected static bool CanClick(string name) => Find(name).Get<KestroButton>()!.Interactable;
    protected static string TextOf(string name) => Find(name).Get<RichText>()!.PlainText;

    /// <inheritdoc cref="PlayedClient.ShownText"/>
    protected static string ShownText(string name) => PlayedClient.ShownText(name);

    /// <summary>Clicks an element of what is on top, and lets a second go by.</summary>
    protected void Click(string name) => client.Click(Find(name));

    /// <inheritdoc cref="PlayedClient.Visit"/>
    protected void Visit(NavigationSection section) => client.Visit(section);

    /// <inheritdoc cref="PlayedClient.Await"/>
    protected void Await(ScreenType type) => client.Await(type);

    /// <summary>
    /// Lets a command go wrong while the player acts, and reads the refusal. Fails unless the command was sent and the game is usable afterwards:
    /// nothing covers it, no button stays locked, and no message is held back except for a fight that is being shown.
    /// </summary>
    protected void Suffer(string command, FaultKind fault, Action act)
    {
        const int LateMilliseconds = 3000;
        // After a refused fight, what is to be celebrated waits for the next one.
        string[] mayWait = [.. Model.PostponedResponses.PostponedMessageTypes, "achievement", "unlockfeature"];
        client.World.Control.Fail(command, fault, LateMilliseconds, text: "server full");
        act();
        client.Host.Until(() => !client.World.Control.WillFail(command), what: $"the sending of {command}", look: false);
        // The client takes a moment to ask what has become of a command without an answer.
        client.Host.Run(seconds: 3);
        client.Settle();
        if (Dialog == ScreenType.Dialog) Click("okButton");

        Assert.False(LoadingScreen.Instance!.ForceShow, "the screen stays covered");
        Assert.Empty(Main.Root.GetAllBelow<Selectable>().Where(button => button.Locked).Select(button => button.Object.Path));
        if (Screen != ScreenType.Fight) Assert.Empty(Model.PostponedResponses.PostponedMessageTypes.Except(mayWait));
    }

    protected void EscapeDialogs()
    {
        const int MostPresses = 50;
        for (int presses = 0; Dialog != ScreenType.None; presses++)
        {
            Assert.True(presses < MostPresses, $"{Dialog} cannot be left");
            client.Host.Press(Key.Escape);
        }
    }

    /// <summary>Waits for a fight, and leaves it when its result is told.</summary>
    protected void SkipFight()
    {
        Await(ScreenType.Fight);
        Click("skipBattleButton");
        client.Host.Until(() => IsShown("okButton"), what: "the result");
        Click("okButton");
    }
}
