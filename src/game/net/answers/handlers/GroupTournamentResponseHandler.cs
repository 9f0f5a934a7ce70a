/*
 * Keeps the guild tournament in the model up to date from server messages: times, the player's
 * progress, snacks, rewards, brackets, rankings and guild raids. Most methods take one message as
 * a row of numbers, check that it is long enough for the positions they read, and store the values
 * in model.GuildTournament. Reward texts go through ReadRewards, daily rewards through DailyReward
 * and raid participants through ReadParticipants, so a change in one of these reaches several
 * messages. The bracket list must be handled before the preview rewards, which are written into
 * brackets that already exist.
 */
namespace KestroGames.Varnquist.Network.Responses;

public static class GroupTournamentResponseHandler
{
    /// <summary>
    /// Counts, not positions: the snack part ends at position 26 and today's part at position 30.
    /// </summary>
    const int OffersEnd = 27, TodayEnd = 31;
    /// <summary>
    /// With fewer numbers than this a daily reward is not built.
    /// </summary>
    const int DailyRewardLength = 10;
    /// <summary>
    /// A member entry needs this many fields before the five after the name are read.
    /// </summary>
    const int WholeMemberLength = 9;

    /// <summary>Added to the level once the final reward is claimed.</summary>
    const int ClaimedLevels = 10_000;

    public static void GroupTournamentTimes(GameModel model, Response response, string type)
    {
        var own = model.GuildTournament;
        var v = response.Numbers(type);
        // A short message changes nothing, so the earlier times stay.
        if (v.Count < 4) return;
        own.StartTime = v[0];
        own.EndTime = v[1];
        own.Type = (GuildTournamentType)v[2];
        own.ClaimTime = v[3];
        response.AddDirtyModel(own);
    }

    public static void GroupTournamentSave(GameModel model, Response response, string type)
    {
        var own = model.GuildTournament;
        var v = response.Numbers(type);
        if (v.Count < OffersEnd) return;
        own.Tickets = v[0];
        own.NextTicketDate = v[1];
        own.NextResetDate = v[2];
        // One number carries both level and claim: 10025 means claimed at level 25, while 25 means
        // level 25 and not yet claimed.
        own.IsFinalRewardClaimed = v[3] >= ClaimedLevels;
        own.Level = own.IsFinalRewardClaimed ? v[3] - ClaimedLevels : v[3];
        own.Points = v[4];
        own.StartContributingDate = v[5];
        own.FinalRewardPlayerLevel = v[7];
        own.SnackPurchaseData.Clear();
        // The three offers lie in columns, not one after the other: three types from 8, rarities
        // from 11, purchase numbers from 14, amounts from 17 and powers from 20. Offer 1 therefore
        // reads 9, 12, 15, 18 and 21.
        for (int i = 0; i < 3; i++)
            own.SnackPurchaseData.Add(new GuildTournamentSnackPurchaseData(Snack(v[8 + i], v[11 + i], v[17 + i], v[20 + i]), v[14 + i]));
        own.ActiveSnack = Snack(v[23], v[24], v[25], v[26]);
        // The later parts are optional. With 27 to 30 numbers the values above are stored and
        // those of today and yesterday keep their earlier state.
        if (v.Count < TodayEnd) return;
        own.PointsToday = v[27];
        own.ClaimedDailyRewardLevel = v.Int(28);
        own.PointsYesterday = v[29];
        own.LevelStartToday = v[30];
        // Position 31 exists only from 32 numbers on.
        if (v.Count == TodayEnd) return;
        own.ClaimedDailyRewardLevelYesterday = v.Int(31);
        response.AddDirtyModel(own);
    }

    static GuildTournamentSnack Snack(long type, long rarity, long amount, long power) =>
        new((GuildTournamentSnackType)type, (GuildTournamentSnackRarity)rarity, amount, power);

    public static void GroupTournamentMonster(GameModel model, Response response, string type)
    {
        var own = model.GuildTournament;
        var v = response.Numbers(type);
        if (v.Count < 2) return;
        own.NextMonsterFace = v[0];
        own.NextMonsterLevel = v[1];
        // The elemental type is an optional third number; without it the earlier one stays.
        if (v.Count == 2) return;
        own.NextMonsterElementalType = (ElementalType)v[2];
        response.AddDirtyModel(own);
    }

    public static void GroupTournamentMonsterReward(GameModel model, Response response, string type)
    {
        // The list in the model is refilled, not replaced, so references to it stay valid.
        ReadRewards(model.GuildTournament.MonsterRewards, Value(response, type));
        response.AddDirtyModel(model.GuildTournament);
    }

    public static void GroupTournamentReward(GameModel model, Response response, string type)
    {
        ReadRewards(model.GuildTournament.ReceivedRewards, Value(response, type));
        response.AddDirtyModel(model.GuildTournament);
    }

    /// <summary>For each bracket its number, ":" and its rewards.</summary>
    public static void GroupTournamentPreviewReward(GameModel model, Response response, string type)
    {
        // With no brackets loaded every piece is skipped, and a new bracket list discards the
        // rewards stored here.
        var brackets = model.GuildTournament.Brackets;
        foreach (string piece in Value(response, type).Split(','))
        {
            // Value cuts only at the first colon of the whole message, so the colon after each
            // bracket number is still there.
            int colon = piece.IndexOf(':');
            // Bracket numbers start at 1 and the list at 0, so "2:" fills brackets[1]. A piece
            // without a number, or with one beyond the list, is passed over.
            if (colon > 0 && int.TryParse(piece[..colon], out int number) && number >= 1 && number <= brackets.Count)
                ReadRewards(brackets[number - 1].Rewards, piece[(colon + 1)..]);
        }
        response.AddDirtyModel(model.GuildTournament);
    }

    /// <summary>A message's text as it came, whatever the parser took it for.</summary>
    static string Value(Response response, string type) =>
        response.RawMessages.TryGetValue(type, out var raw) ? raw.Span[(raw.Span.IndexOf(':') + 1)..].ToString() : "";

    /// <summary>Triples of type, kind of amount and amount.</summary>
    public static void ReadRewards(List<Reward> rewards, string text)
    {
        // Rewards from an earlier message go first, so an empty text is meant to leave none
        // behind.
        rewards.Clear();
        // A triple whose type is 0 is logged and left out; the triples after it are still read.
        foreach (var v in new Numbers(new LongArrayDataType(text).Value).Groups(3))
            if (v[0] != 0) rewards.Add(new Reward((RewardType)v[0], (RewardAmountType)v[1], v[2]));
            else Log.Warning("received unexpected/unknown reward type " + v[0]);
    }

    /// <summary>What each member of the own guild contributed.</summary>
    public static void GroupTournamentInternal(GameModel model, Response response, string type)
    {
        var members = model.GuildTournament.OwnGuildMembers;
        members.Clear();
        // Entries with fewer than three fields are dropped, because the first three are read
        // without a further test.
        foreach (var p in response.Entries(type).Where(p => p.Count >= 3))
        {
            // Without a fourth field the member is shown by number, such as "#42". Entries of 4 to
            // 8 fields have a name, but the five values after it become 0.
            string name = p.Count > 3 ? p.Text(3) : "#" + p.Number(0);
            members.Add(p.Count < WholeMemberLength
                ? new GuildTournamentMember(p.Number(0), p.Number(1), p.Number(2), name, 0, 0, 0, 0, 0)
                : new GuildTournamentMember(p.Number(0), p.Number(1), p.Number(2), name, p.Number(4), p.Number(5), p.Number(6), p.Number(7), p.Number(8)));
        }
        // The operands are swapped on purpose: the member with the most points comes first.
        members.Sort((one, other) => other.Points.CompareTo(one.Points));
        if (members.Count > 0) response.AddDirtyModel(model.GuildTournament);
    }

    public static void GroupTournamentRanking(GameModel model, Response response, string type)
    {
        // Ranks are added to those already held; this method clears nothing. Entries need three
        // fields, as position 2 is read.
        foreach (var p in response.Entries(type))
            if (p.Count > 2)
                model.Ranking.GuildTournament.AddRank(new EventRankItem(p.Number(0), p.Text(1), p.Int(2), response.ServerTime(model)));
        response.AddDirtyModel(model.GuildTournament);
    }

    public static void GroupTournamentRankingMax(GameModel model, Response response, string type)
    {
        RankingResponseHandler.SetMaxRank(model.Ranking.GuildTournament, response.Number(type));
        response.AddDirtyModel(model.GuildTournament);
    }

    public static void GroupTournamentBracketList(GameModel model, Response response, string type)
    {
        var own = model.GuildTournament;
        own.Brackets.Clear();
        // The parser writes through the two callbacks, one adding a bracket and one storing the
        // highest rank. As the first only adds, the list has to be cleared beforehand.
        EventBracketsResponseHandler.ParseBracketList(response.Numbers(type), own.Brackets.Add, rank => own.HighestBracketRank = rank);
        response.AddDirtyModel(own);
    }

    public static void GroupTournamentRank(GameModel model, Response response, string type)
    {
        model.GuildTournament.Rank = response.Number(type);
        response.AddDirtyModel(model.GuildTournament);
    }

    public static void GroupTournamentChest(GameModel model, Response response, string type)
    {
        // Pairs of points and type are split into two arrays where the same index means the same
        // chest: 100, 1, 250, 2 gives points 100 and 250 and types 1 and 2.
        var chests = response.Numbers(type).Groups(2).ToArray();
        model.GuildTournament.ChestRequiredPoints = [.. chests.Select(v => v[0])];
        model.GuildTournament.ChestType = [.. chests.Select(v => v.Int(1))];
        response.AddDirtyModel(model.GuildTournament);
    }

    public static void GroupTournamentDailyReward(GameModel model, Response response, string type)
    {
        // The level is taken from the reward's own EndLevel, so the two are always set together.
        var reward = model.GuildTournament.DailyReward = DailyReward(response, type);
        model.GuildTournament.DailyRewardLevel = (int)reward.EndLevel;
        response.AddDirtyModel(model.GuildTournament);
    }

    public static void GroupTournamentDailyRewardNext(GameModel model, Response response, string type)
    {
        var reward = model.GuildTournament.DailyRewardNext = DailyReward(response, type);
        model.GuildTournament.DailyRewardNextLevel = (int)reward.EndLevel;
        response.AddDirtyModel(model.GuildTournament);
    }

    public static void GroupTournamentDailyRewardYesterday(GameModel model, Response response, string type)
    {
        model.GuildTournament.DailyRewardYesterday = DailyReward(response, type);
        response.AddDirtyModel(model.GuildTournament);
    }

    public static void GroupTournamentDailyRewardClaimed(GameModel model, Response response, string type)
    {
        model.GuildTournament.DailyRewardClaimed = DailyReward(response, type);
        response.AddDirtyModel(model.GuildTournament);
    }

    /// <summary>
    /// A short message yields the default value, which the callers store over the earlier reward.
    /// </summary>
    static GuildTournamentDailyReward DailyReward(Response response, string type) =>
        response.Numbers(type) is { Count: >= DailyRewardLength } v ? new GuildTournamentDailyReward(v.ToArray()) : default;

    public static void GroupTournamentBonus(GameModel model, Response response, string type)
    {
        var v = response.Numbers(type);
        if (v.Count < 2) return;
        model.GuildTournament.BonusEffectType = (GuildTournamentSnackType)v[0];
        model.GuildTournament.BonusEffectPower = v.Int(1);
        response.AddDirtyModel(model.GuildTournament);
    }

    public static void GroupTournamentDailyPoints(GameModel model, Response response, string type)
    {
        var own = model.GuildTournament;
        int points = response.Int(type);
        // The previous points move only when the total rises: from 100 to 150 they become 100. If
        // 0 comes next, they stay 100 while the current points drop to 0. The comparison has to
        // come before the new value is stored.
        if (own.DailyGroupPoints < points) own.DailyGroupPointsPrevious = own.DailyGroupPoints;
        own.DailyGroupPoints = points;
        response.AddDirtyModel(own);
    }

    public static void GroupTournamentRaidSum(GameModel model, Response response, string type)
    {
        model.GuildTournament.PointsEarnedByGuild = response.Int(type);
        response.AddDirtyModel(model.GuildTournament);
    }

    /// <summary>The time to sign up, then the guild's fight in each area.</summary>
    public static void GroupTournamentRaids(GameModel model, Response response, string type)
    {
        var own = model.GuildTournament;
        var v = response.Numbers(type);
        // A shorter message leaves the earlier times and fights in place.
        if (v.Count < 52) return;
        own.GuildRaidSignUpStart = v[0];
        own.GuildRaidSignUpEnd = v[1];
        own.GuildRaids.Clear();
        // 0 stands for no area and remains if no fight below is signed up. If several were, the
        // last would win.
        own.CurrentSignedUpArea = 0;
        // The number behind the closing "/" belongs to no fight.
        foreach (var raid in v.From(2, v.Count - 3).Groups(5))
        {
            // Five numbers make a fight: area, status, result and two more handed on as they are.
            var status = (GuildTournamentGuildFightCharacterStatus)raid[1];
            own.GuildRaids.Add(new GuildTournamentGuildFight(raid.Int(0), status, (GuildTournamentRaidResult)raid[2], raid[3], raid[4]));
            if (status == GuildTournamentGuildFightCharacterStatus.SignedUp) own.CurrentSignedUpArea = raid[0];
        }
    }

    public static void GroupTournamentRaidParticipants(GameModel model, Response response, string type) =>
        ReadParticipants(response, type, model.GuildTournament.GuildRaidsParticipantsToday, model.GuildTournament.ParticipantsPerAreaToday);

    public static void GroupTournamentRaidParticipantsYesterday(GameModel model, Response response, string type) =>
        ReadParticipants(response, type, model.GuildTournament.GuildRaidsParticipantsYesterday, model.GuildTournament.ParticipantsPerAreaYesterday);

    /// <summary>Names and areas by turns; the last piece lies behind the closing "/".</summary>
    static void ReadParticipants(Response response, string type, List<(long Area, string Name)> participants, Dictionary<long, long> perArea)
    {
        // Without the message the earlier participants are kept; otherwise both collections are
        // rebuilt together so that their counts agree.
        if (response.Texts(type) is not { } pieces) return;
        participants.Clear();
        perArea.Clear();
        var p = new Fields(pieces);
        // A pair is read only if another piece follows it. "A", "3", "B", "3", "" gives two
        // participants in area 3; without the last empty piece, B would be lost.
        for (int at = 0; at + 2 < p.Count; at += 2)
        {
            long area = p.Number(at + 1);
            participants.Add((area, p.Text(at)));
            // An area not seen before starts from 0, so its first participant makes it 1.
            perArea[area] = perArea.GetValueOrDefault(area) + 1;
        }
    }

    public static void GroupTournamentRaidFinalReward(GameModel model, Response response, string type)
    {
        var own = model.GuildTournament;
        var v = response.Numbers(type);
        // All four values are stored or none.
        if (v.Count < 4) return;
        own.GuildRaidFinalDayWins = v[0];
        own.GuildRaidFinalDayCharacterResult = (GuildTournamentRaidCharacterResult)v[1];
        own.GuildRaidFinalDayHelltokensReceived = v[2];
        own.GuildRaidFinalDayGoldReceived = v[3];
    }
}
