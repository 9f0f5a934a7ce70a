/*
 * Opens the options, the help, the holiday offer and the developers' panel, each in the condition
 * its state is named for. The public helpers carry the common ways: OpenOptions shows a tab, Reach
 * scrolls to a control and clicks it, EnterWorld picks a world before logging in, and OfferHoliday
 * joins several of these. Later states build on earlier ones by calling them, as Code does with
 * Conversation and Conversation with Help, so a change to one moves those after it.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>The options, the help, holidays, and the developers' panel.</summary>
public static class OptionsStates
{
    /// <summary>
    /// Closes dialogs before it runs the command, and returns only when the options are the awaited
    /// screen, so that callers can look for controls at once.
    /// </summary>
    public static PlayedClient OpenOptions(this PlayedClient client, SettingsTab tab)
    {
        client.CloseDialogs();
        new OpenOptionsCommand(OptionScreenTab.Settings, tab).Execute();
        return client.Await(ScreenType.Options);
    }

    /// <summary>Scrolls to a control first, as a player must.</summary>
    public static void Reach(this PlayedClient client, string name)
    {
        var control = PlayedClient.OnTop.Object.Find(name)!;
        var list = control.GetAbove<ScrollRect>();
        const int MostTurns = 100;
        // A control outside a scroll list makes the comparison null == false, which is false, so
        // the loop is skipped and the click follows directly. Otherwise it turns until the
        // control's point lies in the viewport, or gives up after 100 turns and clicks all the
        // same.
        for (int turns = 0; turns < MostTurns && list?.Viewport.ContainsScreenPoint(control.Rect.ToScreen(Vector2.Zero)) == false; turns++)
        {
            // Runs from the top, 1, to the bottom, 0: turn 0 gives 1, turn 99 gives 1 - 99/99 = 0.
            // Without the cast, whole-number division would keep it at 1 until the last turn.
            list.VerticalNormalizedPosition = 1 - (float)turns / (MostTurns - 1);
            // Lets a frame pass, so that the list has moved before the loop looks at the viewport
            // again.
            client.Host.Frame();
        }
        client.Click(control);
    }

    public static PlayedClient EnterWorld(this PlayedClient client, string world)
    {
        // Set before Enter, because the hero logs in to the world whose domain is current then.
        PlayedClient.Model.Server.SetCurrentServerDomain(world + PracticeWorld.World.HostEnding);
        return client.Enter(level: 30).CloseDialogs();
    }

    /// <summary>
    /// Blesses the store first and opens the options afterwards, so the offer is made with that
    /// amount. The states use 170 for an offer and 69 for a hero who is too poor.
    /// </summary>
    public static void OfferHoliday(this PlayedClient client, int stored)
    {
        client.Enter(level: 30).Bless("timemachine", stored);
        client.OpenOptions(SettingsTab.Character).Reach("vacationButton");
        client.Await(ScreenType.VacationMode);
    }

    [State("Options", "gameplay")]
    static void Gameplay(PlayedClient client) => client.Enter(level: 30).OpenOptions(SettingsTab.Gameplay);

    [State("Options", "choosing")]
    static void Choosing(PlayedClient client)
    {
        Gameplay(client);
        client.Reach("chatAlertDropDown");
    }

    [State("Options", "permission")]
    static void Permission(PlayedClient client)
    {
        Gameplay(client);
        client.Reach("nativeSettingsButton");
    }

    [State("Options", "beginner")]
    static void Beginner(PlayedClient client) => client.Enter().OpenOptions(SettingsTab.Character);

    [State("Options", "flags")]
    static void Flags(PlayedClient client) => client.Enter(level: 30).OpenOptions(SettingsTab.Character).Reach("flagButton");

    [State("Options", "display")]
    static void Display(PlayedClient client) => client.Enter(level: 30).OpenOptions(SettingsTab.Display);

    [State("Options", "full volume")]
    static void Loud(PlayedClient client)
    {
        client.Enter();
        // Written to the settings before the audio tab opens, so that the tab starts with this
        // value.
        PlayedClient.Model.Settings.MasterVolume = 100;
        client.OpenOptions(SettingsTab.Audio);
    }

    /// <summary>
    /// Neither enters nor signs in, which is what sets it apart from the account state below.
    /// </summary>
    [State("Options", "signed out")]
    static void SignedOut(PlayedClient client) => client.OpenOptions(SettingsTab.Account);

    [State("Options", "account")]
    static void Account(PlayedClient client) => client.SignIn().OpenOptions(SettingsTab.Account);

    [State("Options", "language")]
    static void Language(PlayedClient client) => client.Enter().OpenOptions(SettingsTab.Language);

    [State("Options", "beta world")]
    static void Beta(PlayedClient client) => client.EnterWorld("betapublic").OpenOptions(SettingsTab.Character);

    [State("Options", "help")]
    static void Help(PlayedClient client) => client.Enter().Visit(NavigationSection.Support);

    [State("Options", "manual")]
    static void Manual(PlayedClient client)
    {
        // The help must be open first, as the manual is reached by a button there; the second
        // click turns to its next page.
        Help(client);
        client.Click("manualButton");
        client.Click("manual_next");
    }

    [State("Feedback", "conversation")]
    static void Conversation(PlayedClient client)
    {
        Help(client);
        client.Click("supportButton");
        // Typing carries no target of its own, so the field is clicked first to receive the words.
        client.Click("questionField");
        client.Host.Type("I forgot my password");
        client.Click("sendButton");
    }

    [State("QRCodeDialog", "mail address")]
    static void Code(PlayedClient client)
    {
        Conversation(client);
        client.Click("elsewhereButton");
    }

    [State("VacationMode", "offer")]
    static void Offer(PlayedClient client) => client.OfferHoliday(170);

    [State("VacationMode", "too poor")]
    static void TooPoor(PlayedClient client) => client.OfferHoliday(69);

    [State("VacationModeReward", "two days")]
    static void Reward(PlayedClient client)
    {
        client.Enter(level: 30).CloseDialogs();
        // Puts gold and hourglasses straight into the model, without a holiday having been taken;
        // the dialog opened next finds them there.
        PlayedClient.Model.VacationMode.UpdateReward(RewardType.Gold, 123_400);
        PlayedClient.Model.VacationMode.UpdateReward(RewardType.Hourglass, 2);
        new OpenDialogAction<NullScreenProperties>(ScreenType.VacationModeReward, NullScreenProperties.Properties).Execute();
        // Two seconds pass after the dialog has come up, so the state shows it further on than its
        // first frame.
        client.Await(ScreenType.VacationModeReward).Host.Run(seconds: 2);
    }

    [State("Town", "developers' panel")]
    static void Debug(PlayedClient client)
    {
        client.EnterWorld("test1");
        // Toggle switches to the opposite, so this opens the panel only because it starts out
        // closed.
        DebugPanel.Instance!.Toggle();
        client.Host.Run(seconds: 4);
    }
}
