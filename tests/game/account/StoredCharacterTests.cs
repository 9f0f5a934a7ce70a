/*
 * Checks how characters are kept between runs of the program, on the device by save slot and under
 * the account by character id. Keep writes raw preferences for a slot, while Play saves the
 * model's own character through the store's code. Restart then saves, drops the static state and
 * initializes again, so what a test reads afterwards comes from storage. The model itself outlives
 * Restart, and with it the config and its list of worlds.
 */
namespace KestroGames.Tests;

public class StoredCharacterTests : Fresh
{
    /// <summary>
    /// OldPassword contains the character that also marks encoded passwords, and letters outside
    /// ASCII, so the round trip covers both.
    /// </summary>
    const string World = "w1.varnquist.invalid", OtherWorld = "w2.varnquist.invalid", OldPassword = "Geheim ¦ Ünü";

    readonly GameModel model;

    public StoredCharacterTests()
    {
        model = GameModelManager.CurrentGameModel;
        PlayerPrefHandling.Init();
        Clock.StopAt(new DateTime(2026, 1, 1, 0, 0, 0, DateTimeKind.Utc));
        // Both worlds opened before the stopped clock's date. Any other server name counts as not
        // on offer.
        model.Config =
            Config.Parse($$"""{"servers":[{"i":1,"d":"{{World}}","c":"eu","r":"2020-01-01"},{"i":2,"d":"{{OtherWorld}}","c":"eu","r":"2020-01-01"}]}""");
        model.Server.CurrentServerDomain = World;
    }

    static LocalCharacterPlayerPrefHandling Device => PlayerPrefHandling.Local;
    static VQAccountCharacterPlayerPrefHandling Account => PlayerPrefHandling.VQAccount;
    /// <summary>
    /// Name and slot in list order, as in "a0 d3", so a test sees both the order and that slots did
    /// not change.
    /// </summary>
    static string Names => string.Join(" ", Device.GetCharacters().Select(c => $"{c.Name}{c.SaveSlot}"));

    /// <summary>A character as the device keeps it; the store reads it again.</summary>
    static void Keep(int slot, string name, string server = World, int id = 0)
    {
        // An id of 0 means none was given, and slot 3 then gets id 103, which keeps ids distinct
        // and above zero.
        Preferences.SetInt($"playerID{slot}", id == 0 ? slot + 100 : id);
        Preferences.SetText($"playerName{slot}", name);
        Preferences.SetText($"server{slot}", server);
        // Without this the store could go on with the list it has loaded and miss the new entry.
        Device.ResetPlayersLoaded();
    }

    void Play(string name, int id, string password = "", string? sso = null)
    {
        model.Players.Own.Character.Name = name;
        model.Players.Own.ID = id;
        model.Server.IsConnected = true;
        Device.SaveCurrentPlayer(password, "", sso, false, model, null, save: true);
    }

    /// <summary>As the next start of the program finds it.</summary>
    static void Restart()
    {
        // Saving must come before forgetting, or the changes held only in memory would be lost.
        Preferences.Save();
        Preferences.Forget();
        PlayerPrefHandling.Forget();
        LocalCharacterPlayerPrefHandling.Forget();
        ACharacterPlayerPrefHandling.Forget();
        PlayerPrefHandling.Init();
    }

    /// <summary>
    /// With 0, 1 and 3 used, the gap at 2 is taken. With 3 and 4 used the answer is 5, because the
    /// free slots 0 to 2 have no used one before them.
    /// </summary>
    [Theory]
    [InlineData("", 0)]
    [InlineData("0 1 3", 2)]
    [InlineData("3 4", 5)]
    [InlineData("0 1 2", 3)]
    public void A_new_character_gets_the_first_slot_behind_a_used_one(string used, int next)
    {
        foreach (string slot in used.Split(' ', StringSplitOptions.RemoveEmptyEntries)) Keep(int.Parse(slot), "Ann");
        Assert.Equal(next, Device.NextSaveSlot);
    }

    [Fact]
    public void A_character_survives_the_end_of_the_program_and_its_password_lies_among_the_secrets()
    {
        model.Players.Own.Character.Portrait.Hair = 7;
        model.Players.Own.Character.Level = 12;
        Play("Ann", 5, "Abcdefg1");
        // Neither a password nor a sign-on method is given, so nothing is stored and Assert.Single
        // below finds only Ann.
        Play("Nobody", 6);
        Restart();
        var ann = Assert.Single(Device.GetCharacters());
        Assert.Equal(("Ann", 5, World, "Abcdefg1", 7, 12), (ann.Name, ann.PlayerID, ann.Server, ann.Password, ann.Hair, ann.Level));
        Assert.DoesNotContain("Abcdefg1", Files.ReadText("preferences.json"));

        Assert.True(PlayerPrefHandling.DeleteProfile("Ann", World));
        Restart();
        // Deleting the profile must take its password along; the assertion fails if either the
        // character or the secret is left.
        Assert.False(PlayerPrefHandling.HasStoredPlayers() || Secrets.Has("password0"));
    }

    [Fact]
    public void What_older_versions_stored_is_understood()
    {
        Keep(0, "Plain");
        // Slot 0 holds a password in plain text and slot 1 an encoded one, both in the preferences
        // and not among the secrets.
        Preferences.SetText("password0", "just so");
        Preferences.SetInt("showGoldFrame0", 1);
        Keep(1, "Hidden");
        Preferences.SetText("password1", PasswordEncryption.EncodePW(OldPassword));
        Preferences.SetInt("showGoldFrame1", 2);
        Keep(2, "Lost", server: "");
        // Encoding writes a marker and two hex digits for each of these letters. Decoding takes
        // lower case too, and gives an empty text when the digits are invalid.
        Assert.Equal(("¦¦¦¦¦0A0713", "abc", ""),
            (PasswordEncryption.EncodePW("abc"), PasswordEncryption.DecodePW("¦¦¦¦¦0a0713"), PasswordEncryption.DecodePW("¦¦¦¦¦no")));

        // A showGoldFrame of 1 turns into frame 1, and 2 into order number 1 without a frame.
        // "Lost" is left out because it has no server.
        Assert.Equal([("Plain", "just so", 1, 0), ("Hidden", OldPassword, 0, 1)],
            Device.GetCharacters().Select(c => (c.Name, c.Password, c.Frame, c.PlayerOrderNumber)));
        // The password is handed over encoded but lies decoded among the secrets, and the old
        // preference keys are gone.
        Device.SetPlayerPassword("Hidden", World, PasswordEncryption.EncodePW("new one"), savePrefs: true);
        Assert.Equal(("new one", false, false), (Secrets.Get("password1"), Preferences.Has("password1"), Preferences.Has("showGoldFrame0")));
    }

    /// <summary>The note of the highest slot may be wrong, and very old versions kept a character under its id.</summary>
    [Theory]
    [InlineData(-5)]
    [InlineData(0)]
    [InlineData(int.MaxValue)]
    public void Every_stored_character_is_found(int peakSlot)
    {
        Keep(900, "Far");
        Keep(2, "Broken", server: "");
        Keep(7000, "Old");
        // Builds the old layout: slot 1 holds only the id 7000, while name and server lie under
        // 7000 itself.
        Preferences.Delete("playerID7000");
        Preferences.SetInt("playerID1", 7000);
        Preferences.SetText("playerIDx", "nonsense");
        Preferences.SetInt("peakSlot", peakSlot);
        // The second round checks that what the first start may have rewritten is still
        // understood.
        for (int start = 0; start < 2; start++)
        {
            Restart();
            Assert.Equal("Old7000 Far900", string.Join(" ", Device.GetCharacters().OrderBy(c => -c.SaveSlot).Select(c => $"{c.Name}{c.SaveSlot}")));
            // The next slot is 901, the first free one behind the used 900, though the peak is
            // 7000. The peak is thus corrected whatever peakSlot said.
            Assert.Equal((901, 7000, true), (Device.NextSaveSlot, LocalCharacterPlayerPrefHandling.PeakSlot, Device.HasStoredPlayers()));
        }
        Device.DeleteProfile("Old", World);
        Restart();
        Assert.Equal("Far900", Names);
    }

    [Fact]
    public void A_new_character_inherits_nothing()
    {
        // Leftovers in slot 0, the slot a first character gets. Ann is saved without a password,
        // so an old one would show up as hers.
        Secrets.Set("password0", "of somebody who was never saved");
        Preferences.SetInt("idleMultiplier0", 25);
        Play("Ann", 5, sso: "steam");
        Restart();
        Assert.Equal(("", 0), (Device.GetCharacters()[0].Password, Device.GetCharacters()[0].IdleMultiplier));
    }

    [Fact]
    public void A_sign_on_method_stays_until_another_is_given()
    {
        Play("Ann", 5, sso: "steam");
        // No sign-on method is passed here, and the stored "steam" must stay. The empty text below
        // is different: it clears the method.
        PlayerPrefHandling.SaveCurrentPlayer(model, null);
        Assert.Equal("steam", Device.GetCurrentPlayerSSO(model));
        Play("Ann", 5, sso: "");
        Assert.Equal(("", false), (Device.GetCurrentPlayerSSO(model), model.HasLocalCharacterSso()));
    }

    [Fact]
    public void A_changed_frame_is_kept_though_the_character_is_playing()
    {
        Play("Ann", 5, "pw");
        // Set after Play has saved the character, so the new frame reaches storage only through
        // the command.
        model.Players.Own.ActiveFrame = FrameType.Silver;
        new SaveCharacterToPlayersPrefsCommand { Character = model.Players.Own.Character, CharacterValues = model.Players.Own.Character }.Execute();
        Restart();
        Assert.Equal((int)FrameType.Silver, Device.GetCharacters()[0].Frame);
    }

    [Fact]
    public void Characters_can_be_put_in_order()
    {
        for (int i = 0; i < 4; i++) Keep(i, "abcd"[i].ToString());
        Device.GetCharacters();
        // Moves the entry at position 3 to position 1: a b c d becomes a d b c. The slots stay
        // with their characters, and only the order is stored anew.
        Device.MovePlayer(3, 1);
        Restart();
        Assert.Equal("a0 d3 b1 c2", Names);
        Device.MovePlayers([.. Device.GetCharacters().Reverse()]);
        Restart();
        Assert.Equal("c2 b1 d3 a0", Names);
    }

    [Fact]
    public void Characters_of_worlds_that_are_not_on_offer_are_hidden_and_never_lost()
    {
        Keep(0, "Ann");
        Keep(20, "Far", server: "elsewhere");
        LocalCharacterPlayerPrefHandling.PeakSlot = 20;
        // The server "elsewhere" is not in the config, so Far is hidden from now on. Deleting Ann
        // meanwhile must not touch slot 20, which is visible again once the limit is off.
        model.Config.limit_chars_to_worlds = true;
        Assert.Equal("Ann0", Names);
        Device.DeleteProfile(0, save: true);
        model.Config.limit_chars_to_worlds = false;
        Restart();
        Assert.Equal("Far20", Names);
    }

    [Fact]
    public void A_character_that_the_account_holds_moves_there_with_what_the_device_knew()
    {
        Keep(0, "Ann", id: 5);
        Preferences.SetText("cid0", "campaign");
        Preferences.SetInt("idleMultiplier0", 10);
        Secrets.Set("password0", "pw");
        var cas = new VQAccountCharacter
        {
            id = "b",
            name = "Cas",
            server_id = 2,
            order = 0,
            facedata = "305,1207,3,4,5,6,7,8,1504,11",
            race = 1,
            is_favorite = 1
        };
        // Ann matches the device's character by name and world, since server_id 1 is World in the
        // config.
        Account.Init([new() { id = "a", name = "Ann", server_id = 1, order = 1 }, cas]);

        Assert.Equal(["Cas", "Ann"], Account.GetCharacters().Select(c => c.Name));
        Assert.Empty(Device.GetCharacters());
        // The idle multiplier now lies under the account's id "a" and no longer under slot 0, and
        // the device's password is removed.
        Assert.Equal(("campaign", 10, false), (PlayerPrefHandling.GetPlayerCID("Ann", World), Preferences.GetInt("idleMultipliera"), Secrets.Has("password0")));
        var face = Account.GetCharacters()[0];
        Assert.Equal((305, 7, 15, 3, 4, 5, 6, 7), (face.Mouth, face.Hair, face.HairColor, face.Brows, face.Eyes, face.Beard, face.Nose, face.Ears));
        Assert.Equal((8, 4, 11, PlayerAccountStatus.Favorite), (face.Special, face.Special2, face.SpecialPortrait, face.GetStatus()));

        // Once the account no longer lists Ann she is gone entirely, as the device kept no copy.
        Account.Init([cas]);
        Assert.False(PlayerPrefHandling.ExistsInPrefs("Ann", World));
    }

    /// <summary>
    /// For a waiting expedition the crossroad decides: 10 means the wait at the end, 3 the one at
    /// half time. The last column is the seconds left, 1,000,095 - 1,000,000 = 95, or -1 without an
    /// action.
    /// </summary>
    public static TheoryData<ActionStatus, ExpeditionState, byte, PlayerAction, int> Actions => new()
    {
        { ActionStatus.Questing, ExpeditionState.None, 0, PlayerAction.Adventure, 95 },
        { ActionStatus.Working, ExpeditionState.None, 0, PlayerAction.Cityguard, 95 },
        { ActionStatus.Expeditions, ExpeditionState.Waiting, 10, PlayerAction.ExpeditionEndWait, 95 },
        { ActionStatus.Expeditions, ExpeditionState.Waiting, 3, PlayerAction.ExpeditionHalfTimeWait, 95 },
        { ActionStatus.Expeditions, ExpeditionState.None, 3, PlayerAction.None, -1 },
    };

    [Theory]
    [MemberData(nameof(Actions))]
    public void Leaving_the_game_notes_what_the_character_is_doing(ActionStatus status, ExpeditionState expedition,
        byte crossroad, PlayerAction action, int left)
    {
        Play("Ann", 5, "pw");
        // The server's time is far from the device's clock, so a correct 95 after the restart
        // shows that the time left was carried over, not the server's end time.
        model.Server.LastTimeStamp = 1_000_000;
        model.GameStateMachine.ActionStatus = status;
        model.GameStateMachine.ActionEndTime = 1_000_095;
        model.Expeditions.State = expedition;
        model.Expeditions.CrossroadNumber = crossroad;
        model.Expeditions.ActionEndTime = 1_000_095;

        new LogoutCommand("test").Execute();

        Assert.Equal((0L, false, null), (model.Players.Own.ID, model.Server.IsConnected, ACharacterPlayerPrefHandling.CurrentCharacterData));
        Restart();
        var ann = Device.GetCharacters()[0];
        Assert.Equal((action, left), (ann.ActionType, ann.GetNextActionTime(UnixTimestamp.UtcSeconds)));
        // After 100 seconds the 95 are over: an ended action gives 0, but the final wait of an
        // expedition gives -1, like no action at all.
        Clock.Advance(TimeSpan.FromSeconds(100));
        Assert.Equal(action is PlayerAction.None or PlayerAction.ExpeditionEndWait ? -1 : 0, ann.GetNextActionTime(UnixTimestamp.UtcSeconds));
    }

    [Fact]
    public void Made_up_names_can_be_pronounced_and_shown()
    {
        // Names are random, hence many draws. The lookahead limits the whole name to 16
        // characters, the space included.
        for (int i = 0; i < 500; i++) Assert.Matches("^(?=.{1,16}$)[A-Z][a-z]+ [A-Z][a-z]+$", RandomNameGenerator.GetRandomName());
        Assert.True(RandomNameGenerator.ContainsBadWord("asexor"));
    }
}
