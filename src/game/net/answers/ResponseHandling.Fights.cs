namespace KestroGames.Varnquist.Network.Responses;

public static partial class ResponseHandling
{
    /// <summary>Puts a battle together from all the messages that describe it, and makes it the current one.</summary>
    /// <param name="onlyOneFight">Whether the messages of the battle's fights carry no numbers.</param>
    public static void HandleBattleMessages(GameModel model, Response response, bool onlyOneFight)
    {
        model.Expeditions.RewardItems = [];
        model.Battles.SetCurrentBattleID(response.InstanceID);
        var battle = model.Battles.GetOrCreateBattle(response.InstanceID);
        HandleComplexDataType(model, response, "fightresult", false);

        if (onlyOneFight) HandleFight(model, response, 1, "");
        else
            for (int number = 1; response.HasMessage("fight" + number); number++)
                HandleFight(model, response, number, number.ToString(CultureInfo.InvariantCulture));
        // The fight of an expedition is won, unless its result says otherwise.
        if (battle.LastFight?.FightType == FightType.Expeditions && !response.HasMessage("fightresult")) battle.Won = true;

        FightResponseHandler.BattleRewardItem(model, response, "battlerewarditem");
        if (response.HasMessage("fightgroups")) FightResponseHandler.FightGroups(model, response.Raw("fightgroups"));
        if (response.HasMessage("fightadditionalplayers")) FightResponseHandler.FightAdditionalPlayers(model, response.Raw("fightadditionalplayers"));

        if (battle.GetFight(0) is { FightVersion: < FightResponseHandler.FirstVersionWithStates }) new LegacyFightEnricher(model, battle).EnrichBattle();
        else new FightEnricher(model, battle).EnrichBattle();
    }

    /// <param name="fightIndex">The fight's number, from 1.</param>
    /// <param name="messagePostfix">What the names of its messages end with.</param>
    public static void HandleFight(GameModel model, Response response, int fightIndex, string messagePostfix)
    {
        FightResponseHandler.Fight(model, response, "fight" + messagePostfix, fightIndex - 1);
        HandleComplexDataType(model, response, "fightheader" + messagePostfix, false);
        FightResponseHandler.FightEquipment(model, response, "fightequipment" + messagePostfix, fightIndex - 1);
    }
}
