/*
 * Shows the class selection as a new player sees it, either untouched or after moving to a class
 * with the arrow key.
 */
using KestroGames.Varnquist.Models;

namespace KestroGames.Varnquist.Preview;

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
    /// Presses Right until the player's own class is the wanted one, so the class must be reachable
    /// that way or the loop does not end.
    /// </summary>
    static void Choose(PlayedClient client, Class characterClass)
    {
        client.Host.Run(seconds: 1);
        while (PlayedClient.Model.Players.Own.Class != characterClass) client.Host.Press(Key.Right);
        client.Host.Run(seconds: 3);
    }
}
