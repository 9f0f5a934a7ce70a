/*
 * Brings the client to example states of the hero selection and of the rename and removal dialogs
 * that belong to it. A state first puts heroes on the device or into a pretended account, then
 * opens the selection, and clicks on from there. Richer states call simpler ones and inherit their
 * heroes, so a change to a simple state also shows in those built on it. Names, levels and looks
 * are computed from a hero's index, which makes the order of the name list part of the data.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.Stage;

/// <summary>The choice among the heroes of a device or an account, their new names and their removal.</summary>
static class SelectionStates
{
    [State("ChangeName", "hero")]
    static void NewName(PlayedClient client) => AskForName(client, isGuild: false);

    [State("ChangeName", "guild")]
    static void NewGuildName(PlayedClient client) => AskForName(client, isGuild: true);

    /// <summary>
    /// The refusal is planted only after the dialog has been reached, because the way there needs a
    /// working login. The clicks then send a rename that is answered with "character exists".
    /// </summary>
    [State("ChangeName", "taken")]
    static void TakenName(PlayedClient client)
    {
        AskForName(client, isGuild: false);
        client.World.Control.Fail("AccountUpdateUsername", FaultKind.Refused, text: "character exists");
        client.Host.Click("renameButton");
        client.Host.Click("renameButton");
    }

    /// <summary>
    /// Enters once, goes back to the selection, has a namesake blessed into the world and logs in
    /// again with the same name, so that the second login meets the name conflict. For the guild
    /// the hero's flag is then cleared and the guild's set, and the check is run once more, which
    /// leaves only the guild's name to ask for.
    /// </summary>
    static void AskForName(PlayedClient client, bool isGuild)
    {
        client.Enter();
        client.Bless("guild", 1);
        new OpenPlayerSelectAction(userTriggered: true).Execute();
        client.Await(ScreenType.PlayerSelect);
        client.World.Control.Bless("namesake");
        new LoginCommand(PlayedClient.Name, PlayedClient.Password).Execute();
        client.Settle();
        if (!isGuild) return;
        PlayedClient.Model.Players.Own.CharacterRenamedAfterMerge = false;
        PlayedClient.Model.Players.Own.GuildRenamedAfterMerge = true;
        new CheckRenameStatusCommand(null, null).Execute();
        client.Settle();
    }

    [State("PlayerSelect", "nobody")]
    static void Nobody(PlayedClient client) => Select(client);

    [State("PlayerSelect", "signed out")]
    static void SignedOut(PlayedClient client)
    {
        Select(client);
        client.Click("accountButton");
    }

    [State("PlayerSelect", "empty account")]
    static void EmptyAccount(PlayedClient client)
    {
        PretendAccount();
        Select(client);
    }

    /// <summary>
    /// Nothing is kept on the device here, and the pretended account is what gives the selection
    /// its second list to switch away from.
    /// </summary>
    [State("PlayerSelect", "empty device beside an account")]
    static void EmptyDevice(PlayedClient client)
    {
        EmptyAccount(client);
        client.Click("localButton");
    }

    [State("PlayerSelect", "device")]
    static void OnDevice(PlayedClient client)
    {
        for (int i = 0; i < 5; i++) Keep(i);
        // Name and server must both match what Keep stored for hero 0, or the last session points
        // to nobody on the device.
        ACharacterPlayerPrefHandling.LastSessionPlayer = names[0];
        ACharacterPlayerPrefHandling.LastSessionServer = World;
        Select(client);
    }

    [State("PlayerSelect", "one")]
    static void One(PlayedClient client)
    {
        // Index 4 is the one hero that Keep marks as unsaved, at level 57 - 44 = 13.
        Keep(4);
        Select(client);
    }

    [State("PlayerSelect", "many")]
    static void Many(PlayedClient client)
    {
        // As many as there are names; a higher bound would run past the end of the array.
        for (int i = 0; i < 14; i++) Keep(i);
        Select(client);
    }

    [State("PlayerSelect", "new worlds")]
    static void NewWorlds(PlayedClient client)
    {
        var worlds = PlayedClient.Model.Config;
        // SecondsToStartStatic takes a point in time here, not a duration: 93,784 seconds from now
        // is 1 day, 2 hours, 3 minutes and 4 seconds ahead.
        worlds.GameWorldsPreRegister.Add(new()
        {
            i = 77,
            d = "w77.varnquist.invalid",
            c = "eu",
            p = Clock.Utc.AddDays(-1),
            r = Clock.Utc.AddDays(2),
            SecondsToStartStatic = UnixTimestamp.UtcSeconds + 93_784
        });
        worlds.GameWorldsRecentlyStarted.Add(new() { i = 76, d = "w76.varnquist.invalid", c = "eu", r = Clock.Utc.AddDays(-1), a = Clock.Utc.AddDays(9) });
        OnDevice(client);
    }

    /// <summary>All that may stand beside the heroes at once: new worlds, a running stream and an open survey.</summary>
    [State("PlayerSelect", "everything")]
    static void Everything(PlayedClient client)
    {
        // The clock has to move first, to 19:00 UTC of the next day, because NewWorlds counts its
        // dates from Clock.Utc. From 10:00 that is a leap of 33 hours.
        ShowStream();
        client.SignInWithHero();
        NewWorlds(client);
        // The signed-in hero brings the survey's offer along with the selection. It is declined
        // before the list is switched to the device.
        client.Host.Click("cancelButton");
        client.Click("localButton");
    }

    [State("PlayerSelect", "menu")]
    static void Menu(PlayedClient client)
    {
        ShowStream();
        SurveyAlone(client);
        PanelManager.Instance!.NavigationPanel!.MenuOpen = true;
        client.Host.Run(seconds: 1);
    }

    [State("PlayerSelect", "survey alone")]
    static void SurveyAlone(PlayedClient client)
    {
        client.SignInWithHero();
        Select(client);
        client.Click("cancelButton");
    }

    /// <summary>The evening is when somebody plays.</summary>
    static void ShowStream() => Clock.Advance(Clock.Utc.Date.AddDays(1).AddHours(19) - Clock.Utc);

    [State("PlayerSelect", "arranging")]
    static void Arranging(PlayedClient client)
    {
        OnDevice(client);
        client.Click("manageButton");
    }

    [State("PlayerSelect", "account")]
    static void InAccount(PlayedClient client)
    {
        PretendAccount();
        int now = UnixTimestamp.UtcSeconds;
        // With i = 0 this gives level 57 and class 1, with i = 3 level 18 and class 12 % 11 + 1 =
        // 2. The third hero is the favorite, and the fourth is to be deleted in 533,520 seconds,
        // which is 6 days, 4 hours and 12 minutes.
        SsoManager.CurrentVQAccount.Characters = new()
        {
            characters =
            [
                .. Enumerable.Range(0, 4).Select(i => new VQAccountCharacter
                {
                    id = $"a{i}", name = names[i], server_id = 1, order = i, level = 57 - 13 * i, char_class = i * 4 % 11 + 1, race = i * 2 + 1,
                    gender = i % 2 + 1,
                    facedata = $"{i + 1},{102 + i},{101 + i},{i + 2},{101 + i},{i + 3},{i + 1},{i},{i}", delete_at = i == 3 ? now + 533520 : 0,
                    is_favorite = i == 2 ? 1 : 0,
                }),
            ],
        };
        Select(client);
    }

    [State("PlayerSelect", "arranging the account")]
    static void ArrangingAccount(PlayedClient client)
    {
        InAccount(client);
        client.Click("manageButton");
    }

    [State("PlayerSelect", "connecting")]
    static void Connecting(PlayedClient client)
    {
        // Five heroes on the device meet four in the account, and the first four names are the
        // same on both sides.
        for (int i = 0; i < 5; i++) Keep(i);
        InAccount(client);
        client.Click("connectCharactersButton");
    }

    [State("PlayerSelect", "on holiday")]
    static void OnHoliday(PlayedClient client)
    {
        InAccount(client);
        // The holiday of 25 hours is set when the selection is already open, so the list is
        // switched to the device and back to show it. First throws if no card is on holiday by
        // then.
        PlayerPrefHandling.VQAccount.GetCharacters()[0].VacationUntil = (int)UnixTimestamp.UtcSeconds + 90_000;
        client.Host.Click("localButton");
        client.Click("accountButton");
        client.Click(Main.Root.GetAllBelow<CharacterSelectButton>().First(card => card.PlayerData.IsVacationModeActive).Object);
    }

    [State("PlayerSelect", "account below")]
    static void InAccountBelow(PlayedClient client)
    {
        InAccount(client);
        client.Host.Turn(Main.Root.Find("characterView")!, -20);
        client.Host.Run(seconds: 1);
    }

    [State("RemoveLocalCharacterDialog", "from the device")]
    static void Remove(PlayedClient client) => Remove(client, 1);

    [State("RemoveLocalCharacterDialog", "guest")]
    static void RemoveGuest(PlayedClient client) => Remove(client, 4);

    [State("RemoveLocalCharacterDialog", "from the world")]
    static void RemoveFromWorld(PlayedClient client)
    {
        Remove(client, 1);
        client.Click("removeFromServerCheckbox");
    }

    [State("RemoveLocalCharacterDialog", "removed")]
    static void Removed(PlayedClient client)
    {
        Remove(client, 1);
        client.Click("okButton");
    }

    /// <summary>
    /// The card is an index from 0 to 4 into the heroes that Arranging puts on the device. The
    /// guest state passes 4 to get the unsaved hero, which holds only while the list keeps the
    /// order of import.
    /// </summary>
    static void Remove(PlayedClient client, int card)
    {
        Arranging(client);
        AskToRemove(client, ScreenType.RemoveLocalCharacterDialog, PlayerPrefHandling.Local.GetCharacters()[card]);
    }

    [State("RemoveAccountCharacterDialog", "asked")]
    static void RemoveFromAccount(PlayedClient client)
    {
        InAccount(client);
        AskToRemove(client, ScreenType.RemoveAccountCharacterDialog, PlayerPrefHandling.VQAccount.GetCharacters()[1]);
    }

    /// <summary>
    /// Opens the dialog directly with the chosen hero instead of clicking through the cards. Device
    /// and account dialogs take the same properties, so only the screen type differs.
    /// </summary>
    static void AskToRemove(PlayedClient client, ScreenType dialog, PlayerData character)
    {
        new OpenDialogAction<RemoveCharacterScreenProperties>(dialog, new() { SelectedCharacter = character }).Execute();
        client.Settle();
    }

    /// <summary>
    /// Keep and InAccount both pick by position, so inserting a name shifts the levels and faces of
    /// all names after it. Append new ones, and adjust the count in Many if they are to appear
    /// there.
    /// </summary>
    static readonly string[] names =
    [
        "Sir Barnaby", "Lady Lint", "Old Turnip", "Grumbold", "Mimi the Unreasonable", "Wwwwwwwwwwwwwwwwwwww", "Al", "Bertram of Lower Mudford", "Ida",
        "Crumb", "Xenia the Ninth", "Moss", "Pim", "Quirin Quill",
    ];

    /// <summary>Signed in, though the account service knows nothing of it.</summary>
    static void PretendAccount()
    {
        var account = SsoManager.CurrentVQAccount;
        account.OnStatusSucceeded("u", "Barnaby & friends", "b@example.com", "", false);
        account.IsLoggedIn = true;
    }

    static string World => PlayedClient.Model.Server.CurrentServerDomain;

    /// <summary>Puts one of the example heroes on the device.</summary>
    public static void Keep(int i)
    {
        // Every value follows from the index. Hero 0 has level 57 and class 1; hero 7 has level
        // |57 - 77| = 20 and class 21 % 11 + 1 = 11. Math.Abs keeps levels positive from index 6
        // on, and the remainders keep class within 1 to 11 and race within 1 to 8.
        var player = new PlayerData
        {
            Name = names[i], Server = World, PlayerID = i + 1, Password = "x", Level = Math.Abs(57 - 11 * i), Class = i * 3 % 11 + 1, Race = i % 8 + 1,
            Gender = i % 2 + 1, Unsaved = i == 4,
            Mouth = i + 1, Hair = i
                + 2, HairColor = i % 5 + 1, Brows = i + 1, Eyes = i + 2, Beard = i + 1, Nose = i + 3, Ears = i + 1, Special = i, Special2 = i,
        };
        PlayerPrefHandling.Local.ImportFromKestroStorage(player, save: false);
        if (i == 0)
        {
            // Still under way, with 444 seconds (7 minutes and 24 seconds) to go.
            player.ActionType = PlayerAction.Adventure;
            player.ActionTimestamp = UnixTimestamp.UtcSeconds + 444;
        }
        if (i == 2)
        {
            // Already over, since the end lies 10 seconds in the past.
            player.ActionType = PlayerAction.Cityguard;
            player.ActionTimestamp = UnixTimestamp.UtcSeconds - 10;
        }
    }

    /// <summary>
    /// Waits until the selection is there, so callers can click its buttons right away.
    /// </summary>
    static void Select(PlayedClient client)
    {
        new OpenPlayerSelectAction(userTriggered: true).Execute();
        client.Await(ScreenType.PlayerSelect);
    }
}
