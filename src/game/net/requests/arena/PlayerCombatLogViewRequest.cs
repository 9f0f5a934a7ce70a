namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerCombatLogViewRequest(long combatLogID, FightType fightType) : ARequest("PlayerCombatLogView", combatLogID)
{
    /// <summary>Lets the fights of a logged fortress defence read as such.</summary>
    protected override void OnParsed(Response response)
    {
        if (fightType is not (FightType.FortDefend or FightType.FortDefendNoRevenge)) return;
        foreach (var fight in response.Messages.Values.OfType<fightersDataType>()) fight.SetFightType(FightType.FortDefend);
    }
}
