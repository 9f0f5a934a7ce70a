/*
 * Brings a client before the doors of the legendary dungeon and to its gems of fate. A state
 * starts a run, moves it to a room or sets its doors, and blesses keys, buffs, gems or life; only
 * then does OpenDoors or OpenGemChoice show the run as it stands. Choose and List carry on from
 * there, to a door being opened and to the list of gems kept.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>The doors of the legendary dungeon with the panel over them, and the gems of fate.</summary>
public static class DoorsStates
{
    const int ScrapbookFlags = 1000;

    /// <summary>Shows the run where it stands.</summary>
    public static PlayedClient OpenDoors(this PlayedClient client)
    {
        // Neither a respawn nor opened from an interaction. The run must stand before doors, as
        // that is the screen awaited.
        new EnterDungeonAction(false, false).Execute();
        return client.Await(ScreenType.DungeonDoors);
    }

    /// <summary>After a boss: pockets what he has left, and returns to his room for the gem.</summary>
    public static PlayedClient OpenGemChoice(this PlayedClient client)
    {
        // Loops over a copy, since the moves may change the list of pending rewards. Each item
        // goes to the backpack place that has the number of its reward slot.
        foreach (var (slot, item) in PlayedClient.Model.Dungeons.PendingItemRewards.ToArray())
            client.Do(new PlayerItemMoveRequest(DragDropArea.DOTMultiRewardScreen, slot, DragDropArea.Backpack, slot, item));
        new EnterDungeonAction(false, false).Execute();
        return client.Await(ScreenType.DungeonGemOfFateScreen);
    }

    /// <summary>Whoever has found a legendary item gets no hints about the older doors.</summary>
    public static PlayedClient AsVeteran(this PlayedClient client)
    {
        // Written to the client's model only, so it belongs after the start of the run and before
        // the doors are shown.
        PlayedClient.Model.Scrapbooks.FoundLegendaries = [.. Enumerable.Repeat(true, ScrapbookFlags)];
        return client;
    }

    /// <summary>
    /// Gives one blessing for each number: "rungem" with 4, 12, 23 blesses three gems, one after
    /// the other.
    /// </summary>
    static PlayedClient With(this PlayedClient client, string word, params int[] numbers)
    {
        foreach (int number in numbers) client.Bless(word, number);
        return client;
    }

    /// <summary>
    /// Stops short of opening a screen, so that Hungry can still set the doors and Three can go on
    /// to the list, where the three gems blessed here appear.
    /// </summary>
    static PlayedClient Laden(PlayedClient client) => client.Enter(level: 400).StartRun(IADungeonType.Birthday, ultimate: true).AtRoom(88)
        .With("runkeys", 128).With("runbuff", 1, 5, 8, 101, 103, 105).With("rungem", 4, 12, 23).With("runlife", 68);

    [State("DungeonDoors", "first doors")]
    static void First(PlayedClient client) => client.StartRun().OpenDoors();

    [State("DungeonDoors", "trapped")]
    static void Trapped(PlayedClient client) =>
        client.StartRun(IADungeonType.Wizard).AtRoom(12).With("runbuff", 4).AtDoors(DungeonStep.Monster, DungeonTrap.Beartrap).OpenDoors();

    [State("DungeonDoors", "laden, before a hungry door")]
    static void Hungry(PlayedClient client) => Laden(client).AtDoors(DungeonStep.HungryDoorArcane, DungeonTrap.Tripwire).OpenDoors();

    [State("DungeonDoors", "challenge")]
    static void Challenge(PlayedClient client) => client.StartRun(IADungeonType.DragonTemple).AtRoom(30).AtDoors(DungeonStep.ChallengeDoor3).OpenDoors();

    [State("DungeonDoors", "boss")]
    static void Boss(PlayedClient client) => client.StartRun(IADungeonType.Cthulhu).AtRoom(50).With("runlife", 8).AsVeteran().OpenDoors();

    [State("DungeonDoors", "locked out")]
    static void Locked(PlayedClient client)
    {
        // A single key in front of a double lock, so that the door refuses.
        client.StartRun(IADungeonType.Vevuzu).With("runkeys", 1).AtDoors(DungeonStep.DoorLockedDouble).OpenDoors();
        Choose(client, seconds: 0.55);
    }

    [State("DungeonDoors", "blessed")]
    static void Blessed(PlayedClient client)
    {
        client.StartRun(IADungeonType.Holiday).AtDoors(DungeonStep.BlessDoor).OpenDoors();
        Choose(client, seconds: 1);
    }

    [State("DungeonDoors", "pointing or swiping")]
    static void Pointing(PlayedClient client)
    {
        client.StartRun(IADungeonType.MMO).AtDoors(DungeonStep.DoorCurse).OpenDoors();
        var door = Main.Root.Find("doorLeft")!;
        // Upright, doors are swiped: the drag is held, as letting go would end the pose. Otherwise
        // pointing is enough.
        if (ScreenManager.IsPortrait) client.Host.Drag(door, new(70, 0), release: false);
        else client.Host.Hover(door);
        client.Host.Run(seconds: 0.5);
    }

    static void Choose(PlayedClient client, double seconds)
    {
        client.Host.Click("doorLeft");
        // Runs for an exact time instead of settling, because the state is a point within the
        // door's movement: 0.55 seconds for the locked one, 1 for the blessed.
        client.Host.Run(seconds);
        client.IsMoment = true;
    }

    /// <summary>
    /// Gem 7 is blessed before the boss is beaten, so one gem is already kept when the choice
    /// comes. OverChoice relies on that.
    /// </summary>
    [State("DungeonGemOfFateScreen", "choice")]
    static void Choice(PlayedClient client) => client.StartRun().With("rungem", 7).BeatBoss(50).OpenGemChoice();

    [State("DungeonGemOfFateScreen", "one kept, over the choice")]
    static void OverChoice(PlayedClient client)
    {
        Choice(client);
        client.Click(PlayedClient.OnTop.Object.Find("gemOfFateInfoButton")!);
    }

    [State("DungeonGemOfFateScreen", "three kept")]
    static void Three(PlayedClient client) => List(Laden(client));

    [State("DungeonGemOfFateScreen", "none kept")]
    static void None(PlayedClient client) => List(client.StartRun());

    static void List(PlayedClient client)
    {
        // The overview is called up from the dungeon's panel, so the doors have to be open first.
        // It has the same screen type as the choice after a boss.
        client.OpenDoors();
        DungeonUIPanel.Instance.ShowGemOfFateOverview();
        client.Await(ScreenType.DungeonGemOfFateScreen);
    }
}
