namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerCombatLogViewRequest(long combatLogID, FightType fightType) : ARequest("PlayerCombatLogView", combatLogID)
{
    /// <summary>Lets the fights of a logged fortress defence read as such.</summary>
    protected override void OnResponse(string text)
    {
        var response = Response.Parse(text, Group);
        if (fightType is FightType.FortDefend or FightType.FortDefendNoRevenge)
            foreach (var fight in response.Messages.Values.OfType<fightersDataType>()) fight.fighttype = (long)FightType.FortDefend;
        HandleResponse(response);
    }
}
