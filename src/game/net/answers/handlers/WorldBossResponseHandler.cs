/*
 * Turns the server's world boss answers into state on the world boss model and its rankings.
 * Values are picked by fixed position from flat lists; character, tower, upgrade and store answers
 * that are too short are dropped whole, so the former state stays. Brackets and the world ranking
 * go through parsers shared with other events. Order matters twice: the fight ranking needs its
 * maximum rank before its entries, and bracket loot needs the brackets before it. Changed models
 * are announced with AddDirtyModel.
 */
namespace KestroGames.Varnquist.Network.Responses;

public static class WorldBossResponseHandler
{
    /// <summary>
    /// The highest index read is 12, so 13 numbers are the least that can be taken.
    /// </summary>
    const int CharacterLength = 13;
    /// <summary>
    /// Five figures, ten fighters of two entries and three attackers of three: 5 + 20 + 9 = 34.
    /// </summary>
    const int TowerLevelLength = 34;
    /// <summary>
    /// Two catapult figures and five upgrades of five numbers: 2 + 25 = 27.
    /// </summary>
    const int UpgradeLength = 27;
    /// <summary>
    /// Three offers of eight numbers.
    /// </summary>
    const int StoreLength = 24;
    /// <summary>
    /// Two leading entries and three tower levels with two fighters of three entries each: 2 + 18 =
    /// 20.
    /// </summary>
    const int FighterEntryLength = 20;

    public static void WbCharacter(GameModel model, Response response, string type)
    {
        var own = model.WorldBoss;
        var v = response.Numbers(type);
        // Checked before the first assignment, so that a short answer can't leave the model half
        // updated.
        if (v.Count < CharacterLength) return;
        own.Catalysts = v[0];
        own.Medals = v[1];
        own.Rank = v[2];
        own.TowerLevel = (WbTowerLevel)v[3];
        own.FightInterval = v[4];
        own.DamagePerHour = v[5];
        own.ChestsPerHour = v[6];
        own.ReferenceDamage = v[7];
        own.Banners = v[8];
        own.NextBannerTime = v[9];
        own.ChestsFight = v[10];
        own.JoinedEnd = v[11];
        own.SpecialAttackActive = v[12] == 1;
        // The server does not send this flag here; a complete character entry is itself taken as
        // the sign of having joined.
        own.HasJoinedEvent = true;
        response.AddDirtyModel(own);
    }

    public static void WbDailyChests(GameModel model, Response response, string type)
    {
        var own = model.WorldBoss;
        var v = response.Numbers(type);
        own.ChestsBossParticipation = v[0];
        own.ChestsBossLastHit = v[1];
        own.ChestsBossMostDamage = v[2];
        response.AddDirtyModel(own);
    }

    /// <summary>What a chest held. Items are only counted; they lie in the backpack.</summary>
    public static void WbRewardResources(GameModel model, Response response, string type)
    {
        var v = response.Numbers(type);
        // The first number is halved to get the amount of rewards, so 6 asks for 3, and reading
        // starts behind it at index 1.
        var rewards = ExpeditionResponseHandler.ParseRewardArray(v.Int(0) / 2, v, 1);
        model.WorldBoss.Rewards = [.. rewards.Where(reward => !reward.Type.IsItem())];
        // Amounts are added up, not entries: item rewards of 1 and 2 become a single reward of 3.
        // Without items the amount is 0.
        model.WorldBoss.ItemRewards = new Reward(RewardType.ItemRandom, rewards.Where(reward => reward.Type.IsItem()).Sum(reward => reward.Amount));
        response.AddDirtyModel(model.WorldBoss);
    }

    /// <summary>The boss, then the three levels of the tower from top to bottom.</summary>
    public static void WbTower(GameModel model, Response response, string type)
    {
        var own = model.WorldBoss;
        // At least 1 + 3 * 34 = 103 pieces are needed. This also guarantees the three full levels
        // that Order indexes without a check.
        if (response.Texts(type) is not { Length: >= 1 + 3 * TowerLevelLength } pieces) return;
        own.BossLevel = new Fields(pieces).Number(0);
        // Skipping the boss piece aligns the chunks with the levels; pieces behind the third level
        // are ignored. The chunk's position gives the level, the first being value 1 of the enum.
        own.TowerLevels = [.. pieces.Skip(1).Chunk(TowerLevelLength).Take(3)
            .Select((level, i) => TowerLevel(new Fields(level), (WbTowerLevel)(i + 1), response.ServerTime(model)))];
        own.TowerLevelPlayerActivity = Order(own.TowerLevels, level => level.AmountOfFighters);
        own.TowerLevelSpecialAttacks = Order(own.TowerLevels, level => level.ActiveSpecialAttacks);
        response.AddDirtyModel(own);
    }

    /// <summary>
    /// Entries 0 to 4 are the level's figures, 5 to 24 the top fighters as pairs of ID and name,
    /// and 25 to 33 the special attackers as ID, name and count.
    /// </summary>
    static WbTowerLevelData TowerLevel(Fields p, WbTowerLevel level, long time)
    {
        var data = new WbTowerLevelData
        {
            TowerLevel = level,
            AmountOfFighters = p.Number(0),
            DamagePerHour = p.Number(1),
            HpBossTotal = p.Number(2),
            HpBossCurrent = p.Number(3),
            ActiveSpecialAttacks = p.Number(4),
        };
        // An ID of 0 marks an empty place. It is skipped without moving the others up: if the
        // second place is empty, the third fighter still gets rank 3.
        for (int i = 0; i < 10; i++)
            if (p.Int(5 + 2 * i) is not 0 and var fighter)
                data.TopFighters.Add(new EventRankItemWithLevel(i + 1, p.Text(6 + 2 * i), 0, time, fighter));
        for (int i = 0; i < 3; i++)
            if (p.Int(25 + 3 * i) is not 0 and var attacker)
                data.MostSpecialAttacks.Add(new EventRankItemWithLevel(i + 1, p.Text(26 + 3 * i), p.Int(27 + 3 * i), time, attacker));
        return data;
    }

    /// <summary>The tower's levels from the least busy to the busiest, by three exchanges that also settle ties.</summary>
    static List<WbTowerLevel> Order(List<WbTowerLevelData> levels, Func<WbTowerLevelData, long> key)
    {
        // The comparisons are strict, so ties do not simply keep the order of the tower: the keys
        // 5, 5, 3 give bottom, middle, top, while three equal keys give top, middle, bottom. An
        // ordinary stable sort would answer the first case differently.
        var top = levels[0];
        var middle = levels[1];
        var bottom = levels[2];
        var (low, high) = key(top) > key(middle) ? (middle, top) : (top, middle);
        var (first, mid) = key(low) > key(bottom) ? (bottom, low) : (low, bottom);
        var (second, third) = key(high) > key(mid) ? (mid, high) : (high, mid);
        return [first.TowerLevel, second.TowerLevel, third.TowerLevel];
    }

    public static void WbUpgrade(GameModel model, Response response, string type)
    {
        var own = model.WorldBoss;
        var v = response.Numbers(type);
        if (v.Count < UpgradeLength) return;
        own.CatapultEndTimeStamp = v[0];
        own.CatapultDuration = v[1];
        // The upgrades start behind the two catapult figures. Their values come in hundredths, so
        // 150 becomes 1.5.
        own.CatapultUpgrades = [.. v.From(2).Groups(5).Select(upgrade => new WbUpgradeBought
        {
            Effect = (WbUpgradeEffectType)upgrade[0],
            Condition = (WbUpgradeEffectCondition)upgrade[1],
            TowerLevel = (WbTowerLevel)upgrade[2],
            UpgradeLevel = (byte)upgrade[3],
            UpgradeValue = upgrade[4] / 100f,
        })];
        response.AddDirtyModel(own);
    }

    public static void WbUpgradeStore(GameModel model, Response response, string type)
    {
        var v = response.Numbers(type);
        if (v.Count < StoreLength) return;
        model.WorldBoss.UpgradeOffers = [.. v.Groups(8).Select(Offer)];
        response.AddDirtyModel(model.WorldBoss);
    }

    /// <summary>
    /// The base price comes as amount, then type, the reverse of what ResourcePrice takes. The
    /// second base price and the alternative one have fixed currencies and bring only an amount.
    /// </summary>
    static WbUpgradeOffer Offer(Numbers v)
    {
        var offer = new WbUpgradeOffer
        {
            Effect = (WbUpgradeEffectType)v[0],
            Condition = (WbUpgradeEffectCondition)v[1],
            TowerLevel = (WbTowerLevel)v[2],
            UpgradeValue = v[3] / 100f,
            AlternativePrice = new ResourcePrice(RewardType.Mushrooms, v[7]),
        };
        // The initializer does not set BasePrice, so a new offer must already bring at least two
        // places in it.
        offer.BasePrice[0] = new ResourcePrice((RewardType)v[5], v[4]);
        offer.BasePrice[1] = new ResourcePrice(RewardType.WorldBossCatalysts, v[6]);
        return offer;
    }

    public static void WbRankingWorld(GameModel model, Response response, string type)
    {
        // The parser gets AddRank as its target and so fills the ranking directly. The ranking
        // hangs on another model, yet the world boss is the one marked dirty.
        EventRankingResponseHandler.ParseEventRankWithLevel(model, response, type, model.Ranking.WbWorldRanking.AddRank);
        response.AddDirtyModel(model.WorldBoss);
    }

    public static void WbRankingWorldMax(GameModel model, Response response, string type) => SetMaxRank(model, response, type, model.Ranking.WbWorldRanking);

    public static void WbRankingFighterMax(GameModel model, Response response, string type) => SetMaxRank(model, response, type, model.WorldBoss.FightRanking);

    public static void WbRankingInternationalMax(GameModel model, Response response, string type)
    {
        // Kept in a property of its own besides the ranking's MaxRank, and written even when
        // SetMaxRank finds nothing new.
        model.WorldBoss.InternationalRankMax = response.Number(type);
        SetMaxRank(model, response, type, model.WorldBoss.InternationalRanking);
    }

    /// <summary>
    /// An unchanged maximum returns early, so that a repeated answer does not mark the model dirty
    /// again.
    /// </summary>
    static void SetMaxRank(GameModel model, Response response, string type, IRanking<EventRankItem> ranking)
    {
        if (ranking.MaxRank == response.Number(type)) return;
        ranking.MaxRank = response.Number(type);
        response.AddDirtyModel(model.WorldBoss);
    }

    public static void WbRankingWorldBrackets(GameModel model, Response response, string type)
    {
        var own = model.WorldBoss;
        // The parser adds brackets one at a time through the callback, so the former ones have to
        // go first or they would pile up.
        own.WorldBrackets.Clear();
        EventBracketsResponseHandler.ParseBracketList(response.Numbers(type), own.AddWorldBracket, own.SetHighestWorldBracket);
        response.AddDirtyModel(own);
    }

    public static void WbRankingInternationalBrackets(GameModel model, Response response, string type)
    {
        var own = model.WorldBoss;
        // Emptied first for the same reason as the world brackets.
        own.InternationalBrackets.Clear();
        EventBracketsResponseHandler.ParseBracketList(response.Numbers(type), own.AddInternationalBracket, own.SetHighestInternationalBracket);
        response.AddDirtyModel(own);
    }

    public static void WbRankingWorldBracketsLoot(GameModel model, Response response, string type)
    {
        // Works on the list that WbRankingWorldBrackets empties and refills, so the brackets have
        // to be handled before their loot.
        EventBracketsResponseHandler.ParseBracketRewards(response, type, model.WorldBoss.WorldBrackets);
        response.AddDirtyModel(model.WorldBoss);
    }

    public static void WbRankingInternationalBracketsLoot(GameModel model, Response response, string type)
    {
        EventBracketsResponseHandler.ParseBracketRewards(response, type, model.WorldBoss.InternationalBrackets);
        response.AddDirtyModel(model.WorldBoss);
    }

    /// <summary>The bosses killed so far and by whom. The server counts them from the other end.</summary>
    public static void WbRankingFighter(GameModel model, Response response, string type)
    {
        var ranking = model.WorldBoss.FightRanking;
        // A missing text gives no entries, and an incomplete last chunk is dropped, so the fixed
        // positions below always exist. The rank is MaxRank + 1 minus the number sent: with a
        // maximum of 50, number 50 becomes rank 1 and number 1 rank 50. WbRankingFighterMax must
        // therefore have set the maximum before.
        string[][] entries = (response.Texts(type) ?? []).Chunk(FighterEntryLength).Where(entry => entry.Length == FighterEntryLength).ToArray();
        foreach (var p in entries.Select(entry => new Fields(entry)))
            ranking.AddRank(new WbFightRankItem(ranking.MaxRank + 1 - p.Number(0), response.ServerTime(model))
            {
                BossLevel = p.Number(1),
                LevelInfos = [.. new[] { 2, 8, 14 }.Select(at => new WbFightLevelInfo { Killer = Fighter(p, at), HighestDamageDealer = Fighter(p, at + 3) })],
            });
        // Unlike the other ranking handlers, this one leaves the model unmarked when no full entry
        // came.
        if (entries.Length > 0) response.AddDirtyModel(model.WorldBoss);
    }

    /// <summary>
    /// Takes three entries in a row. For the level that starts at 2, the killer is at 2 to 4 and
    /// the highest damage dealer at 5 to 7.
    /// </summary>
    static WbFighterInfo Fighter(Fields p, int at) => new() { Name = p.Text(at), ID = p.Number(at + 1), Level = p.Number(at + 2) };

    public static void WbRankingInternational(GameModel model, Response response, string type)
    {
        // Entries with fewer than four fields are passed over, but the model is marked dirty even
        // if none was added.
        foreach (var p in response.RankEntries(type))
            if (p.Count >= 4)
                model.WorldBoss.InternationalRanking.AddRank(new WbServerRank(p.Number(0), p.Int(1), p.Text(2), p.Int(3), response.ServerTime(model)));
        response.AddDirtyModel(model.WorldBoss);
    }
}
