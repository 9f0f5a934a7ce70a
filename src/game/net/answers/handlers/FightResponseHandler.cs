namespace KestroGames.Varnquist.Network.Responses;

/// <summary>Puts a battle together from the messages that describe it. Fights count from 0 here, from 1 on the wire.</summary>
public static class FightResponseHandler
{
    const int FirstVersionWithStates = 2;
    const int EquipmentLength = 5;

    /// <param name="onlyOneFight">Whether the messages of the battle's fights carry no numbers.</param>
    public static void Battle(GameModel model, Response response, bool onlyOneFight)
    {
        model.Expeditions.RewardItems = [];
        model.Battles.SetCurrentBattleID(response.InstanceID);
        var battle = model.Battles.GetOrCreateBattle(response.InstanceID);
        ResponseHandling.HandleComplexDataType(model, response, "fightresult", false);

        if (onlyOneFight) ReadFight(model, response, battle, 0, "");
        else
            for (var number = 1; response.HasMessage("fight" + number); number++)
                ReadFight(model, response, battle, number - 1, number.ToString());
        if (battle.LastFight?.FightType == FightType.Expeditions) battle.Won = true;

        if (response.HasMessage("battlerewarditem")) SetFightRewardItems(model, response, battle, response.Items("battlerewarditem").FirstOrDefault());
        if (response.HasMessage("fightgroups")) FightGroups(battle, new Fields(response.Text("fightgroups").Split(',')));
        if (response.HasMessage("fightadditionalplayers")) FightAdditionalPlayers(model, battle, response.Text("fightadditionalplayers"));

        if (battle.GetFight(0) is { FightVersion: < FirstVersionWithStates }) new LegacyFightEnricher(model, battle).EnrichBattle();
        else new FightEnricher(model, battle).EnrichBattle();
    }

    static void ReadFight(GameModel model, Response response, Battle battle, int index, string number)
    {
        if (response.HasMessage("fight" + number))
        {
            var fight = battle.GetOrCreateFight(index);
            if (long.TryParse(response.Text("winnerid" + (index + 1)), out var winner)) fight.WinnerID = winner;
            fight.FightVersion = response.Int("fightversion");
            var rounds = response.Text("fight" + number);
            if (fight.FightVersion < FirstVersionWithStates) fight.SetRounds(ParseLegacyRounds(rounds));
            else if (ParseFightRounds(rounds) is { } parsed) fight.SetRounds(parsed);
        }
        ResponseHandling.HandleComplexDataType(model, response, "fightheader" + number, false);
        FightEquipment(battle.GetOrCreateFight(index), response.Numbers("fightequipment" + number));
    }

    /// <summary>The rounds, each with both fighters' states; none when the text breaks off in the middle of one.</summary>
    static FightRound[]? ParseFightRounds(string text)
    {
        var v = new Numbers(new LongArrayDataType(text.Trim('/')).Value);
        var rounds = new List<FightRound>();
        for (var at = 0; at < v.Count;)
        {
            var round = new FightRound
            {
                AttackerID = v[at],
                ActionType = (AttackerActionType)v[at + 2],
                ReactionType = (DefenderActionType)v[at + 3],
                AttackerState = new CombatantState { Mode = (FightMode)v[at + 1], Life = v[at + 5] },
                DefenderState = new CombatantState { Mode = (FightMode)v[at + 4], Life = v[at + 6] },
            };
            at += 7;
            if (!ReadEffects(round.AttackerState) || !ReadEffects(round.DefenderState))
            {
                Log.Error("Not enough values to parse another fight round");
                return null;
            }
            rounds.Add(round);

            bool ReadEffects(CombatantState state)
            {
                if (at >= v.Count || v[at] < 0 || v[at] > (v.Count - at - 1) / 3) return false;
                var effects = v.From(at + 1, 3 * v.Int(at));
                foreach (var e in effects.Groups(3))
                    state.StatusEffects.Add(new FightStatusEffect { Type = (StatusEffectType)e[0], Tier = e.Int(1), Duration = e.Int(2) });
                at += 1 + effects.Count;
                return true;
            }
        }
        return [.. rounds];
    }

    /// <summary>The older form: attacker, attack and the defender's life. An attack from 200 to 299 is a buff.</summary>
    static FightRound[] ParseLegacyRounds(string text)
    {
        var pieces = new Fields(text.Split(','));
        var rounds = new FightRound[pieces.Count / 3];
        for (var i = 0; i < rounds.Length; i++)
        {
            var attack = pieces.Number(3 * i + 1);
            var isBuff = attack is >= 200 and < 300;
            rounds[i] = new FightRound
            {
                AttackerID = pieces.Number(3 * i),
                LegacyRawAttackType = isBuff ? AttackType.Buff : attack.ToAttackType(),
                LegacyRawBuffType = isBuff ? (int)attack % 10 : 0,
                LegacyRawBuffDuration = isBuff ? (int)(attack - 200) / 10 : 0,
                LegacyRawDefenderLife = pieces.Number(3 * i + 2),
            };
        }
        return rounds;
    }

    static void FightEquipment(Fight fight, Numbers values)
    {
        var items = values.Groups(EquipmentLength)
            .Select(v => new Item(v[0].ToItemType(), v[1], v[2], [v.Int(3)], [v.Int(4)])).ToArray();
        for (var i = 0; i < fight.Combatants.Length && 2 * i + 1 < items.Length; i++)
            if (fight.Combatants[i] is { } combatant) (combatant.Weapon, combatant.Shield) = (items[2 * i], items[2 * i + 1]);
    }

    static void FightGroups(Battle battle, Fields groups)
    {
        for (var side = 0; side < 2; side++)
        {
            if (groups.IsNumber(side)) battle.GuildIDs[side] = groups.Number(side);
            battle.GuildNames[side] = groups.Text(2 + side);
        }
    }

    /// <summary>The fighters whose turn never came. They belong to the losing side.</summary>
    static void FightAdditionalPlayers(GameModel model, Battle battle, string text)
    {
        var type = battle.FightType;
        var left = battle.GuildIDs[0];
        var isOwnLeft = (left == 0 || left == model.Players.Own.ID || left == model.Guilds.Own?.ID)
            && type is not (FightType.FortDefend or FightType.FortDefendNoRevenge);
        var side = isOwnLeft != battle.Won ? 1 : 0;
        var fighters = text.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(piece => AdditionalFighter(piece, type.IsFortAttack())).ToArray();
        var isFirstKnown = type is FightType.Battle or FightType.PetsAttack or FightType.PetsDefend or FightType.Underworld
            && fighters.Length > 0 && battle.Fighters[side].LastOrDefault() is { } last && (last.ID == fighters[0].ID || last.Name == fighters[0].Name);
        foreach (var fighter in fighters.Skip(isFirstKnown ? 1 : 0)) battle.AddFighters(side, fighter);
    }

    static Fighter AdditionalFighter(string piece, bool isUnit)
    {
        var parts = new Fields(isUnit ? piece.Split('_') : [piece]);
        return new Fighter
        {
            ID = (int)Math.Abs(parts.Number(0)),
            Number = parts.Int(1),
            Total = parts.Int(2),
            Name = isUnit ? "" : parts.Text(0),
            IsFirstRound = true,
            IsAdditional = true,
        };
    }

    /// <summary>The item that the battle brought, and the first new unlock as an item, unless both look alike.</summary>
    static void SetFightRewardItems(GameModel model, Response response, Battle battle, Item? item)
    {
        var unlock = PlayerResponseHandler.GetNewUnlocks(model, response, 1, UnlockHelper.IsFightOrExpeditionRewardUnlock)
            .Select(ItemHelper.ToItem).FirstOrDefault();
        if (item is not null && unlock is not null && (item.Type == unlock.Type || item.Index == unlock.Index)) unlock = null;
        battle.RewardItems = [.. new[] { item, unlock }.OfType<Item>()];
    }
}
