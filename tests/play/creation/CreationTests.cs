using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>The first thing that a new player does.</summary>
public class CreationTests : WithClient
{
    const string Name = "Ottilie Plum";

    static Character Hero => Model.Players.Own.Character;
    static bool IsPlaying => Model.IsLoggedIntoCharacter();

    void Start(bool portrait = false) => client = new PlayedClient(portrait).Await(ScreenType.RegisterSelectClassScreen);

    /// <summary>The same with an account, to which the hero will belong.</summary>
    void StartSignedIn()
    {
        Start();
        client.SignIn();
        new OpenRegisterSelectClassAction().Execute();
        Await(ScreenType.RegisterSelectClassScreen);
    }

    void Continue() => Click("continueButton");

    void EnterName(string name)
    {
        client.Host.Click("nameInput");
        client.Host.Type(name);
    }

    /// <summary>Only the last button is left to be pressed.</summary>
    void MakeHero()
    {
        Continue();
        EnterName(Name);
        client.Host.Run(seconds: 2);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_new_player_makes_a_character_and_stands_in_the_town(bool portrait)
    {
        Start(portrait);
        client.Host.Run(seconds: 2); // the curtains part
        while (Hero.Class != Class.Druid) client.Host.Press(Key.Right);
        client.Host.Drag(Find("scroller"), new(-150, 0));
        client.Host.Press(Key.Right);
        client.Host.Run(seconds: 1);
        Assert.Equal("Bard", ShownText("infoClassTitleText"));

        Continue();
        client.Host.Click(Main.Root.GetAllBelow<RaceSelectionComponent>().Single().Object.GetAllBelow<KestroButton>().ElementAt((int)Race.Gnome - 1).Object);
        client.Host.Click("femaleButton");
        if (portrait) Continue();
        Continue();
        Assert.False(IsPlaying); // a name is missing
        EnterName(Name);
        client.Host.Run(seconds: 2);
        Assert.Equal("icon/check", Main.Root.Find("nameState")!.Get<Image>()!.Picture);
        string face = Hero.Portrait.ToString();

        client.Host.Click("continueButton");
        Await(ScreenType.Town);
        Assert.Equal((Name, Class.Bard, Race.Gnome, Gender.Female, face), (Hero.Name, Hero.Class, Hero.Race, Hero.Gender, Hero.Portrait.ToString()));
        Assert.False(PanelManager.Instance!.RegistrationMode);
        var kept = Assert.Single(PlayerPrefHandling.Local.GetCharacters());
        Assert.True(kept.Unsaved);
        Assert.EndsWith("@guests.varnquist.invalid", kept.TempMail);
    }

    [Fact]
    public void Upright_every_feature_of_the_face_gets_its_turn()
    {
        Start(portrait: true);
        Continue();
        var name = Main.Root.Find("singleFeatureName")!;
        var seen = new HashSet<string>();
        while (seen.Add(ShownText("singleFeatureName")))
            client.Host.Click(name.Rect.Parent!.Object);
        Assert.InRange(seen.Count, 8, 9);
    }

    [Theory]
    [InlineData("AccountCheck", FaultKind.Unsent)]
    [InlineData("AccountCheck", FaultKind.Refused)]
    [InlineData("AccountCreate", FaultKind.Unsent)]
    [InlineData("AccountCreate", FaultKind.Refused)]
    [InlineData("AccountCreate", FaultKind.Lost)] // the world has the character, and only the device knows its password
    [InlineData("AccountLogin", FaultKind.Unsent)]
    [InlineData("AccountLogin", FaultKind.Lost)]
    public void Whatever_fails_the_button_can_be_pressed_again(string command, FaultKind fault)
    {
        Start();
        MakeHero();
        Suffer(command, fault, Continue);
        Assert.False(IsPlaying);
        EscapeDialogs();

        client.Host.Click("continueButton");
        client.Host.Until(() => IsPlaying, what: "the second try");
        Assert.Equal(Name, Hero.Name);
    }

    /// <summary>The cover over a slow answer can be closed.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_does_not_wait_for_an_answer_asks_again_or_leaves(bool asksAgain)
    {
        Start();
        MakeHero();
        client.World.Control.Fail("AccountCheck", FaultKind.Late, number: 4000, times: 2);
        Continue();
        client.Host.Click(LoadingScreen.Instance!.Object.GetBelow<KestroButton>()!.Object);
        client.Host.Click(asksAgain ? "continueButton" : "classButton");
        client.Host.Run(seconds: 8);
        Assert.Equal(asksAgain, IsPlaying);
        Assert.Equal("", GuestAccount.UnfinishedName);
    }

    /// <summary>The way back to the other characters is shut only as long as the player waits for the answer.</summary>
    [Fact]
    public void Who_turns_to_another_world_meanwhile_can_still_sign_in()
    {
        Start();
        MakeHero();
        client.World.Control.Fail("AccountCheck", FaultKind.Late, number: 6000, times: 2);
        Continue();
        Assert.False(RegistrationPanel.Instance!.AccountStatus.Button.Interactable);
        client.Host.Click(LoadingScreen.Instance!.Object.GetBelow<KestroButton>()!.Object);
        Assert.True(RegistrationPanel.Instance.AccountStatus.Button.Interactable);
        client.Click("gameWorldButton");
        client.Click(Main.Root.Find("continentalScroller")!.GetAllBelow<KestroListItem>().Single(row => row.Index == 1).Object);
        client.Click("okButton");
        client.Host.Run(seconds: 10);
        Assert.False(IsPlaying);
    }

    /// <summary>Nobody would ever know it, and the name would be taken for good.</summary>
    [Fact]
    public void No_hero_is_created_whose_password_cannot_be_kept()
    {
        Start();
        MakeHero();
        string obstacle = Directory.CreateDirectory(Path.Combine(Files.Folder, "secrets.bin.new")).FullName;
        client.Host.Click("continueButton");
        Await(ScreenType.Dialog);
        EscapeDialogs();
        client.Do(new AccountCheckRequest(Name)); // refused if there were such a hero

        Directory.Delete(obstacle);
        client.Host.Click("continueButton");
        client.Host.Until(() => IsPlaying, what: "the second try");
    }

    /// <summary>The world has the hero; the program ended before he ever logged in.</summary>
    [Fact]
    public void The_next_start_goes_on_with_a_hero_who_never_came_in()
    {
        string world = Path.Combine(Files.Folder, "world.db");
        client = new PlayedClient(file: world).Await(ScreenType.RegisterSelectClassScreen);
        MakeHero();
        client.World.Control.Fail("AccountLogin", FaultKind.Lost);
        client.Host.Click("continueButton");
        client.Host.Until(() => ARequest.IsRequestInProgress("AccountLogin"), what: "the login");
        client.Dispose();
        ForgetAllButFiles();

        client = new PlayedClient(file: world).Await(ScreenType.RegisterSelectClassScreen);
        Continue();
        client.Host.Click("continueButton");
        client.Host.Until(() => IsPlaying, what: "the hero");
        Assert.Equal(Name, Assert.Single(PlayerPrefHandling.Local.GetCharacters()).Name);
    }

    /// <summary>He waits for whoever begins the next one, though another hero was made in the meantime.</summary>
    [Fact]
    public void Nobody_takes_the_place_of_a_hero_who_never_came_in()
    {
        Start();
        MakeHero();
        client.World.Control.Fail("AccountLogin", FaultKind.Lost);
        Continue();
        client.Settle();
        EscapeDialogs();
        client.Fill("nameInput", "Olaf").Press("continueButton").Await(ScreenType.Town).CloseDialogs();

        new RegisterNewPlayerCommand("test").Execute();
        Await(ScreenType.RegisterSelectClassScreen);
        Continue();
        client.Host.Click("continueButton");
        Await(ScreenType.Town);
        Assert.Equal(["Olaf", Name], PlayerPrefHandling.Local.GetCharacters().Select(hero => hero.Name).Order());
    }

    /// <summary>Between the question and the creation. The password that was made up for the hero opens no other.</summary>
    [Fact]
    public void A_name_that_a_stranger_snatched_away_is_given_up()
    {
        Start();
        MakeHero();
        client.World.Control.Fail("AccountCreate", FaultKind.Refused, text: "character exists");
        Continue();
        client.Do(new AccountCreateRequest(Name, "secret", "olaf@example.com", Gender.Male, Race.Dwarf, Class.Warrior, new(), 0, "", "en"));
        EscapeDialogs();

        Continue();
        Assert.Null(ScreenManager.Instance!.CurrentDialog);
        Assert.Equal("icon/notavailable", Main.Root.Find("nameState")!.Get<Image>()!.Picture);
        EnterName("Olaf");
        client.Host.Click("continueButton");
        client.Host.Until(() => IsPlaying, what: "another name");
    }

    /// <summary>The same for somebody who has signed in: the hero then belongs to the account.</summary>
    [Theory]
    [InlineData("VQAccountCharCreate", FaultKind.Unsent)]
    [InlineData("VQAccountCharCreate", FaultKind.Refused)]
    [InlineData("VQAccountCharCreate", FaultKind.Lost)] // the account has the character, and does not know it yet
    [InlineData("VQAccountCharLogin", FaultKind.Unsent)]
    [InlineData("VQAccountCharLogin", FaultKind.Refused)]
    public void A_hero_of_an_account_gets_in_at_the_second_try(string command, FaultKind fault)
    {
        StartSignedIn();
        MakeHero();
        Suffer(command, fault, Continue);
        EscapeDialogs();

        if (!IsPlaying) client.Host.Click("continueButton");
        client.Host.Until(() => IsPlaying, what: "the second try");
        Assert.Equal(Name, Hero.Name);
        Assert.Single(PlayerPrefHandling.VQAccount.GetCharacters());
    }

    /// <summary>The notice has to be within reach, and the hero that was made still there behind it.</summary>
    [Fact]
    public void A_sign_in_that_has_run_out_does_not_end_the_creation()
    {
        StartSignedIn();
        MakeHero();
        SsoManager.CurrentVQAccount.OnAuthSucceeded("stale", "stale as well", SsoAuthenticationMethods.Mail);
        client.Host.Click("continueButton");
        client.Host.Until(() => ScreenManager.Instance!.CurrentDialog != null, what: "the notice");
        client.Host.Run(seconds: 1);
        client.Click("okButton");
        client.Host.Click("continueButton");
        client.Host.Until(() => IsPlaying, what: "the second try, as a guest");
        Assert.Equal(Name, Hero.Name);
    }

    [Fact]
    public void A_name_is_judged_by_the_answer_to_that_name()
    {
        Start();
        client.Do(new AccountCreateRequest("Olaf", "secret", "olaf@example.com", Gender.Male, Race.Dwarf, Class.Warrior, new(), 0, "", "en"));
        Continue();
        EnterName("Olaf");
        client.Host.Until(() => ARequest.IsRequestInProgress("AccountCheck"), what: "the question");
        client.Host.Type(" Otter");
        client.Host.Until(() => ARequest.RequestCount == 0, what: "the answer");
        Assert.False(Main.Root.Find("nameState")!.Active);
        client.Host.Run(seconds: 2);
        Assert.Equal("icon/check", Main.Root.Find("nameState")!.Get<Image>()!.Picture);
    }

    [Theory]
    [InlineData(1, "World 13", "w13.varnquist.invalid")]
    [InlineData(2, "Merged World 1", "f1.varnquist.invalid")]
    public void Another_world_can_be_chosen_and_played_on(int region, string name, string domain)
    {
        Start();
        Continue();
        client.Click("gameWorldButton");
        client.Click(Main.Root.Find("continentalScroller")!.GetAllBelow<KestroListItem>().Single(row => row.Index == region).Object);
        client.Click("okButton");
        Assert.Equal((name, domain), (ShownText("worldText"), Model.Server.CurrentServerDomain));

        EnterName(Name);
        client.Host.Run(seconds: 2);
        client.Host.Click("continueButton");
        Await(ScreenType.Town);
        Assert.Equal((Name, domain), (Hero.Name, Model.Server.CurrentServerDomain));
    }

    /// <summary>A world before its start is announced, and waited for; then it leads on by itself.</summary>
    [Theory]
    [InlineData(false, ScreenType.ServerStartOverlay, ScreenType.RegisterSelectClassScreen)]
    [InlineData(true, ScreenType.ServerStartIngame, ScreenType.Town)]
    public void A_countdown_leads_on(bool isPlaying, ScreenType waiting, ScreenType next)
    {
        Start();
        if (isPlaying) client.Enter();
        var server = Model.Server;
        server.PreRegistrationTime = (long)server.EstimatedServerTime - 5;
        server.ServerStartTime = (long)server.EstimatedServerTime + 5;
        if (isPlaying) new OpenTownCommand().Execute();
        else new OpenServerStartOverlayScreen().Execute();
        client.Host.Run(seconds: 2);
        Assert.Equal(waiting, Screen);
        client.Host.Run(seconds: 5);
        Assert.Equal(next, Screen);
    }

    [Fact]
    public void Merged_worlds_stand_in_two_columns()
    {
        client = new PlayedClient();
        var worlds = Enumerable.Range(1, 5).Select(i => new GameWorld { i = i, d = $"s{i}.varnquist.de", c = "de" }).ToList();
        Assert.Equal("""
            <align=left>World 1 (DE)<line-height=0>
            <space=190px>World 4 (DE)<line-height=1em>
            <align=left>World 2 (DE)<line-height=0>
            <space=190px>World 5 (DE)<line-height=1em>
            <align=left>World 3 (DE)<line-height=0>
            <space=190px><line-height=1em>
            """, WorldSelectScreen.DisplayTwoColumns(worlds));
    }
}
