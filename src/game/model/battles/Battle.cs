namespace KestroGames.Varnquist.Models;

/// <summary>The fights of one answer, as the server decided them, with what they gave.</summary>
public sealed class Battle
{
    public const int TimeMachineLocationPicIndex = 22;

    const long Nobody = long.MinValue;

    readonly Dictionary<int, Fight> fights = [];

    /// <summary>The id of the answer that carried it.</summary>
    public long BattleID { get; set; }

    /// <summary>Fought on another world: whoever has a number of this world's in it is somebody else.</summary>
    public bool IsFromElsewhere { get; set; }

    public long[] GuildIDs { get; } = new long[2];
    public string[] GuildNames { get; } = ["", ""];
    public bool Won { get; set; }
    public long Gold { get; set; }
    public long XP { get; set; }
    public long Mushrooms { get; set; }
    public long Honor { get; set; }
    public long GroupHonor { get; set; }
    public long OldRank { get; set; }
    public long NewRank { get; set; }
    public Item[] RewardItems { get; set; } = [];
    public long Archers { get; set; }
    public long Soldiers { get; set; }
    public long Mages { get; set; }
    public long FortressHonor { get; set; }
    public long Stone { get; set; }
    public long Wood { get; set; }
    public long Souls { get; set; }
    public long BonusSouls { get; set; }

    /// <summary>The participants of a group battle, one list for each side.</summary>
    public List<Fighter>[] Fighters { get; } = [[], []];

    /// <summary>The second side is drawn on the left.</summary>
    public bool SwapSides { get; set; }

    public int FightAmount => fights.Count;
    public Fight? LastFight => GetFight(FightAmount - 1);
    public Fight? GetFight(int index) => fights.GetValueOrDefault(index);
    public bool TryGetFight(int index, [NotNullWhen(true)] out Fight? fight) => (fight = GetFight(index)) != null;
    public Fight GetOrCreateFight(int index) => GetFight(index) ?? (fights[index] = new Fight());
    public void SetFight(int index, Fight fight) => fights[index] = fight;
    public FightType FightType => GetFight(0)?.FightType ?? FightType.None;
    public Item? GetRewardItem(int index) => RewardItems.ElementAtOrDefault(index);
    public void AddFighters(int index, Fighter fighter) => Fighters[index].Add(fighter);
    public long LeftGuildID => GuildIDs[SwapSides ? 1 : 0];
    public List<Fighter> LeftFighters => Fighters[SwapSides ? 1 : 0];
    public List<Fighter> RightFighters => Fighters[SwapSides ? 0 : 1];
    public string[] OrderedGuildNames => SwapSides ? [GuildNames[1], GuildNames[0]] : GuildNames;
    public bool IsTimeMachineBattle => GetFight(0) is { FightType: FightType.Quest, PicIndex: TimeMachineLocationPicIndex };

    /// <summary>The number by which the own player is known among the fighters.</summary>
    public long OwnID(GameModel model) => IsFromElsewhere ? Nobody : model.Players.Own.ID;

    /// <summary>The first fight in which a player takes part, or -1.</summary>
    public int FindFightWithPlayer(long playerID)
    {
        for (int index = 0; TryGetFight(index, out var fight); index++)
        {
            if (fight.HasCombatant(playerID)) return index;
        }
        return -1;
    }

    /// <summary>The round before the next one in which a player rises again.</summary>
    public bool TryFindNextReviveAction(int currentFight, int currentRound, long playerID, out int healFight, out int healRound)
    {
        for (healFight = currentFight; TryGetFight(healFight, out var fight); healFight++)
        {
            if (!fight.HasCombatant(playerID)) continue;
            for (int number = healFight == currentFight ? currentRound : 0; fight.TryGetRound(number, out var round); number++)
            {
                if (round.ActionType != AttackerActionType.Revive || round.AttackerID != playerID) continue;
                healRound = number - 1;
                return true;
            }
        }
        healFight = healRound = 0;
        return false;
    }

    /// <summary>The round before, which may be the last one of the fight before.</summary>
    public bool TryGetPreviousRound(int fightIndex, int roundIndex, [NotNullWhen(true)] out Fight? fight, [NotNullWhen(true)] out FightRound? round)
    {
        round = null;
        if (TryGetFight(fightIndex, out fight) && fight.TryGetRound(roundIndex - 1, out round)) return true;
        return TryGetFight(fightIndex - 1, out fight) && fight.TryGetRound(fight.RoundAmount - 1, out round);
    }

    /// <summary>The next round that meets a condition, in this fight or a later one. A later fight's first round only shows its start.</summary>
    public bool TryGetNextRound(
        int fightIndex, int roundIndex, [NotNullWhen(true)] out Fight? fight, [NotNullWhen(true)] out FightRound? round,
        Func<FightRound, bool>? condition = null)
    {
        for (round = null; TryGetFight(fightIndex, out fight); fightIndex++, roundIndex = 0)
        {
            if (fight.TryGetNextRound(roundIndex, out round, condition)) return true;
        }
        return false;
    }
}
