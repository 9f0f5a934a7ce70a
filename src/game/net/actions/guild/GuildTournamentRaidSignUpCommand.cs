/*
 * Signs the player up for a tournament raid in one area, paying in the given currency.
 */
namespace KestroGames.Varnquist.Network.Actions;

/// <param name="followAction">Whatever the server says.</param>
public sealed class GuildTournamentRaidSignUpCommand(int areaID, GuildTournamentCurrency currency, Action? followAction) : AGameAction(followAction)
{
    /// <summary>
    /// Ended also comes after a lost answer, which ResponseAction would miss.
    /// </summary>
    protected override void DoExecute() => Send(new GroupTournamentRaidParticipantRequest(currency, areaID) { Ended = _ => ExecuteFollowAction() });
}
