/*
 * Takes one of two routes to the offer wall. In a browser build it calls a configured JavaScript
 * function with one parameter, filled in with the player's numbers. Elsewhere it asks
 * OfferWallManager, and a false result opens a dialog.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the offer wall, or says what its service last complained of. In a browser the page around the game has its own.</summary>
public sealed class ShowOfferWallCommand : AUIAction
{
    protected override void DoExecute()
    {
        if (DeviceInfo.IsWebGL) ShowOfferWallWeb();
        else if (!OfferWallManager.ShowOfferwall())
            new OpenDialogAction(new()
            {
                TitelTextID = "offerwall_error_title",
                ContentTextID = "offerwall_error_text",
                ContentTextValues = [OfferWallManager.ErrorMessage],
            }, PopupType.Automatic, hideChat: false).Execute();
    }

    void ShowOfferWallWeb()
    {
        var wall = GameModel.Config.payment.extras.offerwall;
        var server = GameModel.Server;
        // Only the first configured parameter is used, and an empty list gives "". For player 42 a
        // template "p=<playerid>&g=<gameid>" becomes "p=42&g=1".
        JavaScriptCalls.ExecuteFunctionWithParam(wall.function, wall.parameters.FirstOrDefault("")
            .Replace("<playerid>", Digits(GameModel.Players.Own.ID))
            .Replace("<paymentid>", Digits(server.PaymentID))
            .Replace("<serverid>", Digits(Config.GetServerID(server.CurrentServerDomain)))
            .Replace("<gameid>", "1"));

        // The invariant culture keeps the player's language settings out of the text.
        static string Digits(long number) => number.ToString(CultureInfo.InvariantCulture);
    }
}
