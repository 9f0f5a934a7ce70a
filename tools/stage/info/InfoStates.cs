/*
 * Opens the help on chosen pages. Enter brings in a hero of level 60 without dialogs, an
 * OpenInfoCommand names the page and what is unfolded on it, and Open executes the command and
 * lets the client settle. Where a page needs more than the hero, the values are written straight
 * into the client's model between those two steps. The pointed states go on to look for an element
 * below Page and hover over it.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>The help, opened on the pages that differ most.</summary>
static class InfoStates
{
    static Player Own => PlayedClient.Model.Players.Own;

    /// <summary>
    /// Looked up anew at each use, so it is whatever dialog is current then. It needs an open one,
    /// so Open has to come first.
    /// </summary>
    static SceneObject Page => ScreenManager.Instance!.CurrentDialog!.Object;

    /// <summary>
    /// Dialogs left from entering are closed, so that the help is the one Page finds.
    /// </summary>
    static PlayedClient Enter(PlayedClient client, Class own = Class.Warrior) => client.Enter(own, level: 60).CloseDialogs();

    static void Open(PlayedClient client, OpenInfoCommand page)
    {
        page.Execute();
        client.Settle();
    }

    static void PointAt(PlayedClient client, ToolTip toolTip)
    {
        client.Host.Hover(toolTip.Object);
        // Time has to pass after the hover for the tip to be up.
        client.Host.Run(seconds: 1);
    }

    [State("Info", "arena")]
    static void Arena(PlayedClient client) => Open(Enter(client), new(InfoType.Arena, PopupType.UserTriggered, AccordionState.FirstOpen));

    /// <summary>
    /// Arguments are evaluated from left to right, so Enter has finished before Own is read for the
    /// command.
    /// </summary>
    [State("Info", "own character")]
    static void Character(PlayedClient client) =>
        Open(Enter(client, Class.Druid), new(InfoType.Character, PopupType.UserTriggered, AccordionState.FirstOpen, Own));

    [State("Info", "Bert, all open")]
    static void Bert(PlayedClient client)
    {
        Enter(client);
        // Replaces the whole list with a single companion, before the page opens. The command
        // still gets the player himself and picks Bert by CompanionType.
        PlayedClient.Model.Towers.Own.Companions = [new(PlayedClient.Model) { Class = Class.Bert, Level = 60 }];
        Open(client, new(InfoType.Character, PopupType.UserTriggered, AccordionState.AllOpen, Own) { CompanionType = CompanionType.Bert });
        client.Host.Turn(Page.GetBelow<KestroScrollRect>()!.Object, -7);
    }

    [State("Info", "expeditions, far down")]
    static void Expeditions(PlayedClient client) => Open(Enter(client), new(InfoType.Expeditions, PopupType.UserTriggered, expandedTab: 10));

    /// <summary>A picture, and links into the manual.</summary>
    [State("Info", "legendary dungeon")]
    static void Legendary(PlayedClient client) => Open(Enter(client), new(InfoType.Dot, PopupType.UserTriggered, AccordionState.FirstOpen));

    [State("Info", "events")]
    static void Events(PlayedClient client)
    {
        Enter(client);
        var tavern = PlayedClient.Model.Tavern;
        tavern.Special = (int)SpecialEvent.Blackfriday;
        // The sub events are flags joined by a bitwise or, so the page has three of them to
        // describe at once.
        tavern.SpecialSub = SpecialSubEvent.XP | SpecialSubEvent.EpicShop | SpecialSubEvent.SeasonalSale;
        Open(client, new(InfoType.Events, PopupType.UserTriggered, AccordionState.AllOpen));
    }

    /// <summary>Somebody with a name that looks like markup and leaves no room.</summary>
    [State("Info", "another druid, pointed at")]
    static void Druid(PlayedClient client)
    {
        Enter(client, Class.Druid);
        // Exists in the client's model only and is handed to the command. Level 212 against the
        // player's own 60 shows whose values the page uses.
        var other = new Player(PlayedClient.Model);
        other.Character.Name = "<b>Wilhelmina of the Wet Meadows";
        other.Character.Class = Class.Druid;
        other.Character.Level = 212;
        Open(client, new(InfoType.Druid, PopupType.UserTriggered, expandedTab: 1, other));
        PointAt(client, Page.GetAllBelow<InfoScreenToolTipText>().First().ToolTip);
    }

    [State("Info", "bard, pointed at")]
    static void Bard(PlayedClient client)
    {
        Open(Enter(client, Class.Bard), new(InfoType.Bard, PopupType.UserTriggered, expandedTab: 1, Own));
        // Looks for the table first, so that only its own tips are counted; index 1 is the second
        // of them.
        PointAt(client, Page.GetBelow<BardInstrumentTable>()!.Object.GetAllBelow<ToolTip>().ElementAt(1));
    }

    [State("Info", "battle mage, pointed at")]
    static void BattleMage(PlayedClient client)
    {
        Open(Enter(client, Class.Warlock), new(InfoType.Battlemage, PopupType.UserTriggered, expandedTab: 1, Own));
        PointAt(client, Page.GetBelow<BattlemageFireballTable>()!.Object.GetBelow<ToolTip>()!);
    }
}
