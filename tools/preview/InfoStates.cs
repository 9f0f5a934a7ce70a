/*
 * Opens help pages in an entered game at level 60, with a class that suits the page. The states
 * differ only in what they pass to Open, which closes other dialogs first and gives the page a
 * second to appear.
 */
namespace KestroGames.Varnquist.Preview;

/// <summary>The help, opened on the pages that differ most.</summary>
static class InfoStates
{
    /// <summary>
    /// A tab of 0 or more picks the command that opens this tab, and the accordion state is then
    /// ignored; the default of -1 picks the one that takes the state.
    /// </summary>
    static void Open(PlayedClient client, InfoType page, Class own = Class.Warrior, AccordionState state = AccordionState.FirstOpen, int tab = -1)
    {
        client.Enter(own, level: 60).CloseDialogs();
        var player = PlayedClient.Model.Players.Own;
        (tab < 0 ? new OpenInfoCommand(page, PopupType.UserTriggered, state, player) : new OpenInfoCommand(page, PopupType.UserTriggered, tab, player)).Execute();
        client.Host.Run(seconds: 1);
    }

    [State("Info", "arena")]
    static void Arena(PlayedClient client) => Open(client, InfoType.Arena);

    [State("Info", "character")]
    static void Character(PlayedClient client) => Open(client, InfoType.Character, Class.Druid);

    [State("Info", "expeditions, far down")]
    static void Expeditions(PlayedClient client) => Open(client, InfoType.Expeditions, tab: 10);

    [State("Info", "druid")]
    static void Druid(PlayedClient client) => Open(client, InfoType.Druid, Class.Druid, tab: 1);

    [State("Info", "bard")]
    static void Bard(PlayedClient client) => Open(client, InfoType.Bard, Class.Bard, tab: 1);

    [State("Info", "battle mage")]
    static void BattleMage(PlayedClient client) => Open(client, InfoType.Battlemage, Class.Warlock, tab: 1);
}
