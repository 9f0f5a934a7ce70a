/*
 * Takes a player from the program's start to the town three times, each time over a road where
 * requests fail on their first try. Travel stands between program and practice world and brings in
 * the faults. WalkToTown lets the program run second by second, and GoOn answers the screen on
 * show. Restart keeps only the files, so hero, password, settings and the account's automatic
 * login have to come through there.
 */
using KestroGames.PracticeWorld;
using KestroGames.Tests;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>
/// Every request between the splash and the town fails once, whatever it asks for. The player does what the screens offer, and keeps what was his.
/// </summary>
public class RoadTests : Fresh
{
    const string Guest = "Otti", Lady = "Lady Lint", Password = "Abcdefg1";
    const int LateMilliseconds = 3000, LongestWay = 60;

    /// <summary>
    /// Commands and paths that have had their fault since the last Start. Add returns false for a
    /// known one, so a repeated request gets through.
    /// </summary>
    readonly HashSet<string> met = [];
    StartedProgram program = null!;
    FaultKind fault;
    bool isRough;

    static VQAccount Account => SsoManager.CurrentVQAccount;
    static GameModel Model => GameModelManager.CurrentGameModel;
    static ScreenManager? Screens => ScreenManager.Instance;

    public override void Dispose()
    {
        program.Dispose();
        base.Dispose();
    }

    [Theory]
    [InlineData(FaultKind.Lost)]
    [InlineData(FaultKind.Late)]
    [InlineData(FaultKind.Refused)]
    [InlineData(FaultKind.Broken)]
    public void The_player_arrives_and_nothing_is_lost(FaultKind kind)
    {
        fault = kind;
        Start();
        WalkToTown(Guest);
        string password = Assert.Single(PlayerPrefHandling.Local.GetCharacters()).Password;
        Model.Settings.FightSpeed = 3;
        Model.Settings.SaveAllPreferences();

        Restart();
        WalkToTown(Guest);
        MakeAccount();

        Restart();
        WalkToTown(Lady);
        var kept = Assert.Single(PlayerPrefHandling.Local.GetCharacters());
        Assert.Equal((Guest, password, 3f), (kept.Name, kept.Password, Model.Settings.FightSpeed));
        Assert.Equal((true, true), (Account.IsLoggedIn, Account.UsesAutoLogin()));
        // A world that refuses her is not to be asked again without the player.
        Assert.Equal(fault == FaultKind.Refused ? null : Lady, Account.Characters.AutoLoginCharacter?.name);
    }

    /// <summary>
    /// The world's database lies in the data folder and so outlives a restart. Names and flag are
    /// set before the program is built, because its requests go through Travel.
    /// </summary>
    void Start()
    {
        met.Clear();
        isRough = true;
        program = new StartedProgram(Travel, Path.Combine(Files.Folder, "world.db"));
    }

    void Restart()
    {
        program.Dispose();
        ForgetAllButFiles();
        Start();
    }

    WebAnswer Travel(WebRequest request, Func<WebRequest, WebAnswer> handle)
    {
        if (!isRough) return handle(request);
        // The faults are planted before the request is handled, so that a command meets its own at
        // the first sending.
        foreach (string command in ARequest.Requests.Select(sent => sent.RequestName).Where(met.Add))
            program.World.Control.Fail(command, fault, LateMilliseconds, "server full");
        var answer = handle(request);
        // Requests to req.php get their faults from the world. Others are spoiled here and told
        // apart by path alone, so another query does not make a new one.
        if (request.Address.Contains("req.php") || !met.Add(new Uri(request.Address).AbsolutePath)) return answer;
        // The request has been handled by now, so with Lost the work is done and only the answer
        // is missing. Broken halves the body: 101 bytes become 50.
        return fault switch
        {
            FaultKind.Late => new() { Status = answer.Status, Bytes = answer.Bytes, Delay = TimeSpan.FromMilliseconds(LateMilliseconds) },
            FaultKind.Refused => WebAnswer.Of("", 503),
            FaultKind.Broken => WebAnswer.Of(answer.Bytes[..(answer.Bytes.Length / 2)], answer.Status),
            _ => WebAnswer.Failed("the connection was closed"),
        };
    }

    /// <summary>A click on what is covered fails.</summary>
    void WalkToTown(string hero)
    {
        for (int seconds = 0; Screens?.CurrentScreenType != ScreenType.Town || Model.Players.Own.Name != hero; seconds++)
        {
            // Seconds 0 to 60 pass and 61 fails, so a player who is stuck ends the test instead of
            // looping for ever.
            Assert.InRange(seconds, 0, LongestWay);
            program.Host.Run(seconds: 1);
            if (Screens is { IsLoading: false, CurrentScreen: { } screen } && !LoadingScreen.Instance!.ForceShow) GoOn(screen.Type, hero);
        }
        // The last answers are awaited while faults still apply. From here to the next Start the
        // road is smooth, and MakeAccount relies on that.
        program.Host.Until(() => ARequest.RequestCount == 0, what: "the last answers");
        isRough = false;
    }

    void GoOn(ScreenType screen, string hero)
    {
        var host = program.Host;
        // Whatever lies on top is closed first, and the screen beneath has its turn in a later
        // second.
        if (Screens!.CurrentDialog != null || PracticeSheet.Top != null) host.Press(Key.Escape);
        else if (screen == ScreenType.PlayerSelect)
            host.Click(Main.Root.GetAllBelow<CharacterSelectButton>().Single(card => card.PlayerData.Name == hero).Object);
        else if (screen is ScreenType.RegisterSelectClassScreen or ScreenType.RegisterSelectLookScreen)
        {
            // Only an empty field is filled, or a later pass would type the name a second time.
            if (Main.Root.Find("nameInput")?.Get<KestroInputField>() is { Text: "" })
            {
                host.Click("nameInput");
                host.Type(hero);
            }
            host.Click("continueButton");
        }
    }

    /// <summary>With a lady who is to enter by herself from now on.</summary>
    void MakeAccount()
    {
        var lady = new Character { Name = Lady, Class = Class.Scout, Race = Race.Elf, Gender = Gender.Female };
        program.World.Control.ConfirmsLetters = true;
        // Each step runs in the callback of the one before: sign up, log in, make the lady, mark
        // the newest character for automatic login. The wait below ends once that mark is there.
        VQAccountRequest.SignUpWithMail("Barnaby", "b@example.com", "b@example.com", Password, Password, "en",
            () => new VQAccountLoginAction("Barnaby", Password, stayLoggedIn: true,
                () => new VQAccountCharacterCreateAction(Account.UserID, lady, "en",
                    () => Account.SaveCharacterAutoLogin(Account.Characters.NewestCharacter!.id), null).Execute(),
                (_, _, _) => { }).Execute(), null);
        program.Host.Until(() => Account.Characters.AutoLoginCharacter != null, what: "the account");
    }
}
