namespace KestroGames.Varnquist.Stage;

/// <summary>
/// Brings a run through the legendary dungeon somewhere, for example states and tests. Only world and model change: no screen is opened.
/// </summary>
public static class RunPlay
{
    /// <summary>High enough for the witch, who takes rewards too.</summary>
    public const int Level = 66;

    /// <summary>How things turn out after <see cref="WithLuck"/>. A middling hand is a draw.</summary>
    public const int BadLuck = 1, MiddlingLuck = 50, GoodLuck = 100;

    static Dungeons Run => PlayedClient.Model.Dungeons;

    /// <summary>The dungeon is open, and no run has begun. Logs a hero in if there is none.</summary>
    public static PlayedClient MeetRun(this PlayedClient client, IADungeonType theme = IADungeonType.Treat)
    {
        if (!PlayedClient.Model.Server.IsConnected) client.Enter(level: Level);
        client.Bless("runtheme", (int)theme);
        return client.CloseDialogs();
    }

    /// <summary>Before the first two doors.</summary>
    public static PlayedClient StartRun(this PlayedClient client, IADungeonType theme = IADungeonType.Treat, bool ultimate = false)
    {
        client.MeetRun(theme);
        if (ultimate) client.Bless("mushrooms", DotRules.UltimateEnterPrice);
        client.Do(new DungeonStartRequest(theme, ultimate));
        return client;
    }

    public static PlayedClient WithLuck(this PlayedClient client, int luck) => client.Say("runluck", luck);

    /// <summary>Before the doors that lead into a room: 25 is the first boss's, 100 the last one's.</summary>
    public static PlayedClient AtRoom(this PlayedClient client, int room) => client.Say("runroom", room - 1);

    /// <summary>Before two doors, of which this is the left one.</summary>
    public static PlayedClient AtDoors(this PlayedClient client, DungeonStep kind, DungeonTrap trap = DungeonTrap.None) =>
        client.Say("rundoor", (int)kind).Say("runtrap", (int)trap);

    /// <summary>At the first step of a room.</summary>
    /// <param name="variant">Of fountain, coffin (2 is locked), well (1 gives a potion), spider and wheel; 0 for any.</param>
    public static PlayedClient InRoom(this PlayedClient client, DungeonStep step, int variant = 0) =>
        client.Say("runstep", (int)step).Say("runvariant", variant).Interact(DungeonInteractionType.GoLeft);

    /// <summary>Before a closed container.</summary>
    public static PlayedClient InRoom(this PlayedClient client, ContainerType container) =>
        client.Say("runbox", (int)container).Interact(DungeonInteractionType.GoLeft);

    public static PlayedClient Interact(this PlayedClient client, params DungeonInteractionType[] choices)
    {
        foreach (var choice in choices) client.Do(new DungeonInteractRequest(choice));
        return client;
    }

    /// <summary>With a boss's items pending: then a gem is to be chosen, or after room 100 the run is completed.</summary>
    public static PlayedClient BeatBoss(this PlayedClient client, int room = 25)
    {
        client.AtRoom(room).Say("runlife", 100);
        client.Interact(DungeonInteractionType.GoLeft, DungeonInteractionType.MonsterFight, DungeonInteractionType.ItemCollect);
        if (Run.IsLastRoom) client.Interact(DungeonInteractionType.Proceed);
        return client;
    }

    /// <summary>Dead, in the next room.</summary>
    /// <param name="regained">The per cent of life that have come back since.</param>
    public static PlayedClient Fall(this PlayedClient client, int regained = 0) =>
        client.InRoom(DungeonStep.Special_Lava).Say("runlife", 1).Interact(DungeonInteractionType.SpecialUse).Say("runlife", regained);

    static PlayedClient Say(this PlayedClient client, string word, long number)
    {
        client.Bless(word, number);
        return client;
    }
}
