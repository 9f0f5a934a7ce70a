/*
 * Leads a player without a character through the choice of class, look, name and world. The path
 * starts at the class screen, and OpenLook goes on to the look, where Pick chooses a race and
 * EnterName types a name. Held upright, the look takes an extra click on the continue button
 * before name and world can be reached. States that alter the list of worlds or the server's
 * answers do so before the step that uses them.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.Stage;

/// <summary>A new player, on the way to the first character.</summary>
static class CreationStates
{
    [State("RegisterSelectClassScreen", "first start")]
    static void FirstStart(PlayedClient client) => client.Host.Run(seconds: 3);

    [State("RegisterSelectClassScreen", "mage")]
    static void Mage(PlayedClient client) => Choose(client, Class.Mage);

    [State("RegisterSelectClassScreen", "paladin")]
    static void Paladin(PlayedClient client) => Choose(client, Class.Paladin);

    /// <summary>
    /// Presses the right key until the model holds the wanted class, so no press is needed if it is
    /// already chosen. A class that the key can't reach would keep the loop going for ever.
    /// </summary>
    static void Choose(PlayedClient client, Class characterClass)
    {
        client.Host.Run(seconds: 1);
        while (PlayedClient.Model.Players.Own.Class != characterClass) client.Host.Press(Key.Right);
        client.Host.Run(seconds: 3);
    }

    [State("RegisterSelectLookScreen", "dwarf")]
    static void Dwarf(PlayedClient client)
    {
        OpenLook(client);
        Pick(client, Race.Dwarf);
    }

    /// <summary>Upright there is room for one feature at a time; its name leads to the next.</summary>
    [State("RegisterSelectLookScreen", "eyebrows")]
    static void Eyebrows(PlayedClient client)
    {
        OpenLook(client);
        Pick(client, Race.Elf);
        // The click goes to the parent of the name, not to the name itself, and only upright,
        // where features show one at a time.
        if (Templates.Portrait) client.Host.Click(Main.Root.Find("singleFeatureName")!.Rect.Parent!.Object);
        client.Host.Run(seconds: 1);
    }

    [State("RegisterSelectLookScreen", "goblin, name taken")]
    static void Taken(PlayedClient client)
    {
        // Creates an account of that name by request first, so the name is already taken when it
        // is typed below.
        client.Do(new AccountCreateRequest("Olaf Rumblebeard", "secret", "olaf@example.com", Gender.Male, Race.Dwarf, Class.Warrior, new(), 0, "", "en"));
        OpenLook(client);
        Pick(client, Race.Goblin);
        EnterName(client, "Olaf Rumblebeard");
    }

    [State("RegisterSelectLookScreen", "name free")]
    static void Free(PlayedClient client)
    {
        OpenLook(client);
        EnterName(client, "Wilhelmina Wump");
    }

    public static void OpenLook(PlayedClient client)
    {
        client.Host.Run(seconds: 1);
        client.Click("continueButton");
    }

    static void Pick(PlayedClient client, Race race)
    {
        // Race values count from 1 and the buttons from 0, so race 1 is the first button. Single
        // expects exactly one race selection on the screen.
        client.Click(Main.Root.GetAllBelow<RaceSelectionComponent>().Single().Rect.Object.GetAllBelow<KestroButton>().ElementAt((int)race - 1).Object);
    }

    static void EnterName(PlayedClient client, string name)
    {
        // Upright, the name has its own step behind the continue button.
        if (Templates.Portrait) client.Host.Click("continueButton");
        client.Host.Run(seconds: 1);
        client.Host.Click("nameInput");
        client.Host.Type(name);
        client.Host.Run(seconds: 3);
    }

    [State("WorldSelectDialog", "worlds")]
    static void Worlds(PlayedClient client)
    {
        OpenLook(client);
        if (Templates.Portrait) client.Host.Click("continueButton");
        client.Host.Run(seconds: 1);
        client.Host.Click("gameWorldButton");
        client.Host.Run(seconds: 2);
    }

    /// <summary>One that lives, and one that is still to come.</summary>
    [State("WorldSelectDialog", "merged worlds")]
    static void MergedWorlds(PlayedClient client)
    {
        // The worlds are changed before the dialog opens, which happens in Worlds below.
        var worlds = PlayedClient.Model.Config;
        worlds.GameWorldsMerged.Add(new()
        {
            i = 78,
            d = "f2.varnquist.invalid",
            c = Config.WORLDS_MERGED,
            p = Clock.Utc.AddDays(2),
            SecondsToStartStatic = UnixTimestamp.UtcSeconds + 93_784
        });
        // Points the European worlds at the address of the merged one added above. The fused
        // dictionary is built after both changes, so that it includes them.
        foreach (var world in worlds.GameWorldsEU) world.md = "f2.varnquist.invalid";
        worlds.BuildFusedWorldsDictionary();
        Worlds(client);
        client.Click(Row("continentalScroller", 2));
        client.Host.Hover(Row("serverScroller", 1));
        client.Host.Run(seconds: 1);
    }

    /// <summary>Registrations are open, the gate is not.</summary>
    [State("WorldSelectDialog", "not started")]
    static void NotStarted(PlayedClient client)
    {
        // Goes in at the front, so that row 0 below is this world. Its start lies 93,784 seconds
        // ahead, which is 1 day, 2 hours, 3 minutes and 4 seconds.
        PlayedClient.Model.Config.GameWorldsEU.Insert(0,
            new() { i = 77, d = "w77.varnquist.invalid", c = Config.WORLDS_EU, SecondsToStartStatic = UnixTimestamp.UtcSeconds + 93_784 });
        Worlds(client);
        client.Click(Row("serverScroller", 0));
    }

    /// <summary>
    /// Finds a row by its own index and not by its position among the components, and throws unless
    /// exactly one matches.
    /// </summary>
    static SceneObject Row(string list, int index) => Main.Root.Find(list)!.GetAllBelow<KestroListItem>().Single(row => row.Index == index).Object;

    [State("RegisterSelectLookScreen", "world gone, long name")]
    static void Gone(PlayedClient client)
    {
        OpenLook(client);
        // Must be set before the name is typed, so that the checks it causes are already refused.
        client.World.Control.Fail("AccountCheck", FaultKind.Refused, text: "server not available", times: 9);
        EnterName(client, "Wwwwwwwww Wwwwwwwwww");
    }

    [State("RegisterSelectLookScreen", "name missing")]
    static void Missing(PlayedClient client)
    {
        OpenLook(client);
        // Calling OpenLook again clicks continue once more, to get upright to the step with the
        // name. The last click then goes on with the name left empty.
        if (Templates.Portrait) OpenLook(client);
        client.Host.Click("continueButton");
    }
}
