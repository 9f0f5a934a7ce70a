namespace KestroGames.Varnquist.Network.Responses;

/// <summary>Reads the parts of a battle. Fights count from 0 here, from 1 on the wire.</summary>
public static class FightResponseHandler
{
    public const int FirstVersionWithStates = 2;

    const int RoundLength = 8;
    const int EffectLength = 3;
    const int EquipmentLength = 5;

    /// <summary>The rounds of a fight and its winner.</summary>
    public static void Fight(GameModel model, Response response, string messageName, int fightIndex)
    {
        if (!response.TryGetMessage(messageName, out var message) || message is not StringDataType { Value: { } rounds }) return;
        var fight = model.Battles.GetOrCreateBattle(response.InstanceID).GetOrCreateFight(fightIndex);
        if (long.TryParse(response.Text("winnerid" + (fightIndex + 1)), CultureInfo.InvariantCulture, out long winner)) fight.WinnerID = winner;
        if (response.HasMessage("fightversion")) fight.FightVersion = response.Int("fightversion");
        if (fight.FightVersion < FirstVersionWithStates) ParseLegacyRounds(fight, rounds);
        else ParseFightRounds(fight, rounds);
    }

    /// <summary>The rounds, each with both fighters' states. A text that breaks off in the middle of one leaves the fight as it was.</summary>
    public static void ParseFightRounds(Fight fight, string fightString)
    {
        long[] v = fightString.Split('/', StringSplitOptions.RemoveEmptyEntries).Select(ParseRoundValue).ToArray();
        var rounds = new List<FightRound>();
        long next = 0;
        while (next < v.Length)
        {
            int at = (int)next;
            if (v.Length < at + RoundLength)
            {
                Log.Error("Not enough values send to parse another fight round");
                return;
            }
            var round = new FightRound
            {
                AttackerID = v[at],
                ActionType = (AttackerActionType)v[at + 2],
                ReactionType = (DefenderActionType)v[at + 3],
                AttackerState = new CombatantState { Mode = (FightMode)v[at + 1], Life = v[at + 5] },
                DefenderState = new CombatantState { Mode = (FightMode)v[at + 4], Life = v[at + 6] },
            };
            if (!ReadEffects(at + 7, round.AttackerState) || next >= v.Length || !ReadEffects((int)next, round.DefenderState))
            {
                Log.Error("Not enough values to parse effect amount of second char");
                return;
            }
            rounds.Add(round);
        }
        fight.SetRounds([.. rounds]);

        // A count that is negative would lead back to where the reading came from.
        bool ReadEffects(int start, CombatantState state)
        {
            int amount = (int)v[start];
            if (amount < 0) return false;
            state.StatusEffects.AddRange(ParseFightEffects(v, start + 1, amount));
            next = start + 1 + (long)EffectLength * amount;
            return true;
        }
    }

    static long ParseRoundValue(string piece)
    {
        if (!long.TryParse(piece, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long value))
            Log.Warning($"Could not parse value '{piece}' in fight round.");
        return value;
    }

    /// <summary>What acts on a fighter; nothing when the values end before the last effect.</summary>
    public static List<FightStatusEffect> ParseFightEffects(long[] values, int startIndex, int effectAmount)
    {
        if (values.Length < startIndex + (long)EffectLength * effectAmount)
        {
            Log.Error("Not enough values for all fight effects");
            return [];
        }
        return [.. new Numbers(values).From(startIndex, EffectLength * effectAmount).Groups(EffectLength)
            .Select(v => new FightStatusEffect { Type = (StatusEffectType)v[0], Tier = v.Int(1), Duration = v.Int(2) })];
    }

    /// <summary>The older form of the rounds; a last one that is not whole is left out.</summary>
    public static void ParseLegacyRounds(Fight fight, string fightString) => fight.SetRounds([.. fightString.Split(',').Chunk(3)
        .Where(pieces => pieces.Length == 3).Select(pieces => GetParsedLegacyFightRound(pieces[0], pieces[1], pieces[2]))]);

    /// <summary>Attacker, attack and the defender's life. An attack from 200 to 299 is a buff.</summary>
    public static FightRound GetParsedLegacyFightRound(string id, string rawAttackType, string rawDefenderLife)
    {
        long attack = LongDataType.Read(rawAttackType);
        bool isBuff = attack is >= 200 and < 300;
        return new FightRound
        {
            AttackerID = LongDataType.Read(id),
            LegacyRawAttackType = isBuff ? AttackType.Buff : attack.ToAttackType(),
            LegacyRawBuffType = isBuff ? (int)attack % 10 : 0,
            LegacyRawBuffDuration = isBuff ? (int)(attack - 200) / 10 : 0,
            LegacyRawDefenderLife = LongDataType.Read(rawDefenderLife),
        };
    }

    /// <summary>What both fighters hold in their hands.</summary>
    public static void FightEquipment(GameModel model, Response response, string messageName, int fightIndex)
    {
        if (!response.HasMessage(messageName) || model.Battles.CurrentBattle is not { } battle) return;
        var values = response.Numbers(messageName);
        int index = 0;
        foreach (var combatant in battle.GetOrCreateFight(fightIndex).Combatants)
        {
            if (values.Count < index + 2 * EquipmentLength) return;
            var weapon = ParseFightEquipment(values, ref index);
            var shield = ParseFightEquipment(values, ref index);
            if (combatant is not null)
            {
                combatant.Weapon = weapon;
                combatant.Shield = shield;
            }
        }
    }

    /// <summary>The look of an item and one of its attributes.</summary>
    public static Item ParseFightEquipment(Numbers values, ref int currentIndex)
    {
        var v = values.From(currentIndex, EquipmentLength);
        currentIndex += EquipmentLength;
        return new Item(v[0].ToItemType(), v[1], v[2], [v.Int(3)], [v.Int(4)]);
    }

    /// <summary>The ids of the two guilds, then their names.</summary>
    public static void FightGroups(GameModel model, string text)
    {
        if (model.Battles.CurrentBattle is not { } battle) return;
        var groups = new Fields(text.Split(','));
        for (int side = 0; side < 2; side++)
        {
            if (groups.IsNumber(side)) battle.GuildIDs[side] = groups.Number(side);
            battle.GuildNames[side] = groups.Text(2 + side);
        }
    }

    /// <summary>The fighters whose turn never came. They belong to the winning side.</summary>
    public static void FightAdditionalPlayers(GameModel model, string text)
    {
        if (model.Battles.CurrentBattle is not { } battle) return;
        var type = battle.FightType;
        long left = battle.GuildIDs[0];
        // In a fight among strangers the left side counts as the own one.
        bool isOwnLeft = (battle.IsFromElsewhere || left == 0 || IsOwn(left) || !IsOwn(battle.GuildIDs[1]))
            && type is not (FightType.FortDefend or FightType.FortDefendNoRevenge);
        int side = isOwnLeft != battle.Won ? 1 : 0;
        var fighters = new List<Fighter>();
        foreach (string piece in text.Split(','))
            if (TryParseAdditionalFighter(piece, out var fighter, type)) fighters.Add(fighter);
        foreach (var fighter in fighters.Skip(FilterOutFirstAdditionalFighter(battle, fighters, side))) battle.AddFighters(side, fighter);

        bool IsOwn(long id) => id == model.Players.Own.ID || id == model.Guilds.Own?.ID;
    }

    /// <summary>A player by id or name; in fights for a fortress one of several like units.</summary>
    public static bool TryParseAdditionalFighter(string rawPlayer, [NotNullWhen(true)] out Fighter? fighter, FightType fightType)
    {
        fighter = null;
        if (rawPlayer.Length == 0) return false;
        bool isUnit = fightType.IsFortAttack();
        var parts = new Fields(isUnit ? rawPlayer.Split('_') : [rawPlayer]);
        fighter = new Fighter
        {
            ID = (int)Math.Abs((long)parts.Int(0)),
            Number = parts.Int(1),
            Total = parts.Int(2),
            Name = isUnit ? "" : parts.Text(0),
            IsFirstRound = true,
            IsAdditional = true,
        };
        return true;
    }

    /// <summary>How many of the fighters to leave out: 1 when the first of them has fought already.</summary>
    public static int FilterOutFirstAdditionalFighter(Battle battle, List<Fighter> addFighters, int sideIndex) =>
        battle.FightType is FightType.Battle or FightType.PetsAttack or FightType.PetsDefend or FightType.Underworld
        && addFighters.FirstOrDefault() is { } first && battle.Fighters[sideIndex].LastOrDefault() is { } last
        && (last.ID == first.ID || last.Name == first.Name) ? 1 : 0;

    public static void BattleRewardItem(GameModel model, Response response, string messageName)
    {
        if (response.HasMessage(messageName)) SetFightRewardItems(model, response, response.Items(messageName).FirstOrDefault());
    }

    /// <summary>The item that the battle brought, and the first new unlock as an item, unless both look alike.</summary>
    public static void SetFightRewardItems(GameModel model, Response response, Item? item)
    {
        var unlock = PlayerResponseHandler.GetNewUnlocks(model, response, 1, UnlockHelper.IsFightOrExpeditionRewardUnlock)
            .Select(ItemHelper.ToItem).FirstOrDefault();
        if (item is not null && unlock is not null && (item.Type == unlock.Type || item.Index == unlock.Index)) unlock = null;
        model.Battles.GetOrCreateBattle(response.InstanceID).RewardItems = [.. new[] { item, unlock }.OfType<Item>()];
    }
}
