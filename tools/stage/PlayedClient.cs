using KestroGames.PracticeWorld;
using KestroGames.Varnquist.App;

namespace KestroGames.Varnquist.Stage;

/// <summary>
/// The whole client without a window, started like the real program and logged in to a fresh world. For previews, played scenes and figures.
/// </summary>
public sealed class PlayedClient : IDisposable
{
    public const string Name = "Sir Barnaby", Password = "correct horse", Mail = "barnaby@example.com";

    /// <summary>The time that a new screen or dialog takes to move into its place and to listen to keys.</summary>
    const double ArrivalSeconds = 0.5;

    /// <summary>As far as the first screen, with nobody logged in yet.</summary>
    /// <param name="file">Where the world keeps its state; empty for one that ends with the client.</param>
    public PlayedClient(bool portrait = false, string file = "", (int Width, int Height)? size = null, int seed = 1)
    {
        SameDay.Begin();
        World = QuietWorld(file, seed);
        Device.IsPhone = portrait;
        SetUpDevice();
        ContentSource.Current = StageContent.Create();
        Wiring.OpenWorld = () => World;
        Wiring.Fill();
        // Films take seconds to make; whoever wants them asks for them.
        RewardedVideoManager.Service = null;
        Host = StageContent.CreateHost(size ?? StageContent.UsualSize(portrait));
        Scenes.Load(Scenes.Splash);
        Host.Until(() => Model.Server.Version > 0 && ARequest.RequestCount == 0, what: "the start");
        // This player knows what accounts are for; the selection need not tell him.
        Model.Config.show_vqa_ad = false;
    }

    public OffscreenHost Host { get; }
    public World World { get; private set; }

    /// <summary>A state that shows just this moment: nothing may settle before its picture is taken.</summary>
    public bool IsMoment { get; set; }

    public static GameModel Model => GameModelManager.CurrentGameModel;
    public static ScreenType Screen => Screens.CurrentScreenType;
    public static ScreenType Dialog => Screens.CurrentDialogType;

    public static bool HasDialog => ScreenManager.Instance?.CurrentDialog != null;

    /// <summary>The dialog, or the screen where there is none.</summary>
    public static AScreen OnTop => (Screens.CurrentDialog ?? Screens.CurrentScreen)!;

    /// <summary>What a text says that can be seen anywhere: on a screen, a part of one, or the frame around them.</summary>
    public static string ShownText(string name) => Main.Root.GetAllBelow<RichText>().First(text => text.Object.Name == name).PlainText;

    static ScreenManager Screens => ScreenManager.Instance!;

    /// <summary>No request is under way, and no screen loads or fades.</summary>
    static bool IsAtRest => ARequest.RequestCount == 0 && !Screens.IsLoading && Screens.Transition.Current == ScreenTransition.None;

    /// <summary>Creates a character and logs it in, as the buttons do. It knows what its level has opened.</summary>
    public PlayedClient Enter(Class own = Class.Warrior, Race race = Race.Human, Gender gender = Gender.Male, int level = 1)
    {
        Do(new AccountCreateRequest(Name, Password, Mail, gender, race, own, new FaceData(), 0, "", "en"));
        new LoginCommand(Name, Password).Execute();
        Host.Until(() => Model.Server.IsConnected && ARequest.RequestCount == 0, what: "the login", look: false);
        if (level <= 1) return this;
        Bless("level", level);
        AcceptUnlocks();
        return this;
    }

    /// <summary>The same running program, logged out and before a world in which nobody has played yet.</summary>
    public void StartOver()
    {
        // What is held is let go, and what is late arrives or is given up.
        Pointer.Release(Pointer.Position);
        Host.Run(seconds: 40);
        new LogoutCommand("startOver").Execute();
        SsoManager.CurrentVQAccount.OnLogoutSucceeded();
        RewardedVideoManager.Service = null;
        Preferences.DeleteAll();
        SetUpDevice();
        World.Dispose();
        SameDay.BeginAgain();
        World = QuietWorld(file: "", seed: 1);
        foreach (string host in (string[])[World.HostEnding, Services.BuildSettings.AccountHost]) Web.Route(host, World.Handle);
        new OpenRegisterSelectClassAction().Execute();
        Settle(look: false);
        IsMoment = false;
    }

    /// <summary>Opens whatever waits to be celebrated, without the popups.</summary>
    public void AcceptUnlocks()
    {
        foreach (var unlock in Model.Players.Own.FeatureUnlocks) Do(new UnlockFeatureRequest(unlock));
    }

    /// <summary>Signs a new account in, which holds nobody yet and has not been asked anything.</summary>
    public PlayedClient SignIn()
    {
        const string name = "Barnaby";
        World.Control.ConfirmsLetters = true;
        VQAccountRequest.SignUpWithMail(name, Mail, Mail, Password, Password, "en",
            () => VQAccountRequest.LoginWithMail(name, Password, "en", stayLoggedIn: true, null, null), null);
        Host.Until(() => SsoManager.CurrentVQAccount.IsLoggedIn, what: "the account");
        World.Control.ConfirmsLetters = false;
        return this;
    }

    /// <summary>Signs a new account in that holds a hero, and so has a survey to answer.</summary>
    public PlayedClient SignInWithHero()
    {
        SignIn();
        Do(new VQAccountCreateCharacterRequest(SsoManager.CurrentVQAccount.UserID, "Lady Lint", Gender.Female, Race.Elf, Class.Bard, new FaceData(), "", "en"));
        VQAccountRequest.GetAccountStatus(null, null);
        Host.Until(() => SsoManager.CurrentVQAccount.Surveys.OpenSurveys.Count > 0, what: "the survey");
        return this;
    }

    /// <summary>Sends a command that must succeed.</summary>
    public Response Do(ARequest request)
    {
        Response? answer = null;
        bool ended = false;
        request.Ended += response => (answer, ended) = (response, true);
        request.Execute();
        Host.Until(() => ended, what: request.RequestName, look: false);
        return answer is { Success: true } ? answer : throw new InvalidOperationException($"{request.RequestName}: {answer?.ErrorMessage ?? "no answer"}");
    }

    /// <summary>One of the developer's words of the chat, such as "gold" or "level".</summary>
    public void Bless(string word, long number = 0)
    {
        if (!World.Control.Bless(word, number)) throw new ArgumentException($"the world knows no \"{word}\"");
        Do(new PollRequest());
    }

    /// <summary>Has seen whatever greets a player who enters the town.</summary>
    public PlayedClient CloseDialogs()
    {
        const int MostDialogs = 50;
        Settle(look: false);
        for (int closed = 0; Dialog != ScreenType.None; closed++)
        {
            if (closed == MostDialogs) throw new InvalidOperationException($"{Dialog} cannot be closed");
            Screens.CloseCurrentDialog(callRefocus: true, isOpeningNewDialog: false);
            Settle(look: false);
        }
        return this;
    }

    /// <summary>Closes what is in the way, goes to a feature as the menu does, and waits until it is there.</summary>
    public PlayedClient Visit(NavigationSection section)
    {
        CloseDialogs();
        Features.Open(section);
        return Settle();
    }

    /// <summary>Waits until a screen or dialog is shown and ready for the player; throws, naming what is shown instead, when it does not come.</summary>
    public PlayedClient Await(ScreenType type)
    {
        try
        {
            Host.Until(() => ScreenManager.Instance != null && Screens.IsOpen(type) && IsAtRest, look: false);
        }
        catch (TimeoutException)
        {
            throw new TimeoutException(
                $"waited for {type} in vain: screen {Screen}, dialog {Dialog}, {ARequest.RequestCount} requests under way{Host.GreyClick}");
        }
        Host.Run(ArrivalSeconds);
        return this;
    }

    /// <summary>Waits until every answer has come, and whatever it has opened is ready for the player.</summary>
    public PlayedClient Settle() => Settle(look: true);

    /// <summary>Opens a screen that needs no properties, and waits for it.</summary>
    public void Open(ScreenType type)
    {
        new OpenScreenAction<NullScreenProperties>(type, NullScreenProperties.Properties).Execute();
        Await(type);
    }

    /// <summary>Clicks, and lets what follows settle.</summary>
    public void Click(SceneObject target)
    {
        Host.Click(target);
        Host.Run(seconds: 1);
    }

    /// <inheritdoc cref="Click(SceneObject)"/>
    public void Click(string name)
    {
        Host.Click(name);
        Host.Run(seconds: 1);
    }

    /// <summary>Clicks the link whose ID begins so, and lets what follows settle.</summary>
    public void ClickLink(RichText text, string kind) =>
        ClickAt(text.Rect.ToScreen(text.Links.First(link => link.Id.HasPrefix(kind)).Places[0].Center));

    /// <summary>Clicks whatever lies there.</summary>
    public void ClickAt(Vector2 place)
    {
        Pointer.Move(place);
        Host.Frame();
        Pointer.Press(place);
        Pointer.Release(place);
        Settle();
    }

    /// <summary>Lets time go by, for the client and the world.</summary>
    public void Wait(long seconds)
    {
        Clock.Advance(TimeSpan.FromSeconds(seconds));
        Host.Frame();
    }

    public void Dispose()
    {
        Host.Dispose();
        World.Dispose();
    }

    static void SetUpDevice()
    {
        Preferences.SetInt("forceLandscape", Device.IsPhone ? 0 : 1);
        // Whoever comes back would be told of the menus.
        Preferences.SetInt("seenMenuChoice", 1);
    }

    static World QuietWorld(string file, int seed) => new(file, seed) { Control = { GuidesNewcomers = false, GrantsAchievements = false } };

    PlayedClient Settle(bool look)
    {
        double calm = 0;
        Host.Until(() => (calm = IsAtRest ? calm + Host.Step : 0) > ArrivalSeconds, what: "the calm after the last answer", look: look);
        return this;
    }
}
