/*
 * Posts the code, the player's identity and the language to the coupon address from the
 * configuration, and passes the answer or the error to one of the two callbacks. It does not run
 * while the address or the code is empty.
 */
namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Redeems a voucher at the shop's own server.</summary>
/// <param name="onSuccess">Gets the server's answer.</param>
/// <param name="onFailure">Gets what went wrong.</param>
public sealed class UseVoucherCommand(string code, Action<string>? onSuccess, Action<string>? onFailure) : AGameAction(onSuccess, onFailure)
{
    const string ThisGame = "1";

    string Address => GameModel.Config.payment.extras.coupons.api;

    public override bool CanExecute => base.CanExecute && Address != "" && code != "";

    protected override void DoExecute()
    {
        var server = GameModel.Server;
        // For player 42, payment ID 3 and server ID 7 the paymentstring is 42_3_7_1.
        new CustomRequest("Redeem Coupon", Address, followActionWithString, (error, _) =>
            failedFollowActionWithString?.Invoke(error), postData: new Dictionary<string, string>
            {
                ["coupon"] = code,
                ["paymentstring"] =
                FormattableString.Invariant($"{GameModel.Players.Own.ID}_{server.PaymentID}_{Config.GetServerID(server.CurrentServerDomain)}_{ThisGame}"),
                ["lang"] = LocaProvider.CurrentLanguage ?? "",
            }).Send();
    }
}
