/*
 * Hands the battle result over to the model's battles under the answer's instance ID, through the
 * inherited SetResult.
 */
namespace KestroGames.Varnquist.Network.Messages;

/// <summary>What a battle brought.</summary>
public sealed class battlerewardDataType : ABattleResultDataType
{
    public override int LongSize => 18;

    public override void Handle(GameModel model, Response response, string messageName) => SetResult(model.Battles, response.InstanceID);
}
