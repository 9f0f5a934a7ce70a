/*
 * Asks the server to destroy the own guild, which it names by ID.
 */
namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Dissolves the own guild.</summary>
public sealed class RemoveGuildCommand : AGameAction
{
    /// <summary>
    /// DoExecute reads the guild's ID without a null check and relies on this condition.
    /// </summary>
    public override bool CanExecute => base.CanExecute && GameModel.Guilds.Own != null;

    protected override void DoExecute() => Send(new GroupDestroyRequest(GameModel.Guilds.Own!.ID));
}
