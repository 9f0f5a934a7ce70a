namespace KestroGames.Varnquist.Models;

/// <summary>A member of a guild, or a place that is open to join.</summary>
public sealed class GuildMember(long id)
{
    const long OpenJoinSlot = -1;
    const long OnVacation = -1, Blocked = -2;
    const int SecondsPerDay = 86_400;
    const int DaysUntilOfficersRevolt = 21;
    const int DaysUntilMembersRevolt = 100;

    public long ID { get; private set; } = id;
    public string Name { get; set; } = "";

    /// <summary>Level of the member's hall of knights.</summary>
    public int Knights { get; set; }

    public Potion? Potion1 { get; set; }
    public Potion? Potion2 { get; set; }
    public Potion? Potion3 { get; set; }

    /// <summary>Server seconds of the last activity; -1 on vacation, -2 blocked. For an open place, the language it asks for.</summary>
    public long OnlineStatus { get; set; }

    public long LastFightDate { get; set; }
    public long GoldSkill { get; set; }
    public long XPSkill { get; set; }
    public long PetSkill { get; set; }
    public GuildRankType Rank { get; set; }

    /// <summary>For an open place, the level it asks for.</summary>
    public int Level { get; set; }

    public bool JoinsAttack { get; set; }
    public bool JoinsDefense { get; set; }
    public bool HydraFoughtToday { get; set; }

    public bool IsEmpty => ID == 0;
    public bool IsOpenJoinSlot => ID == OpenJoinSlot;
    public bool IsOnVacation => OnlineStatus == OnVacation;
    public bool IsBlocked => OnlineStatus == Blocked;

    /// <summary>The leader and the officers do.</summary>
    public bool Commands => Rank is GuildRankType.Leader or GuildRankType.Officier;

    /// <summary>Takes over what the list of members tells; name, knights and potions come by themselves.</summary>
    public void Update(GuildMember other)
    {
        ID = other.ID;
        OnlineStatus = other.OnlineStatus;
        LastFightDate = other.LastFightDate;
        GoldSkill = other.GoldSkill;
        XPSkill = other.XPSkill;
        PetSkill = other.PetSkill;
        HydraFoughtToday = other.HydraFoughtToday;
        JoinsAttack = other.JoinsAttack;
        JoinsDefense = other.JoinsDefense;
        Rank = other.Rank;
        Level = other.Level;
    }

    /// <summary>Whether a member of the given rank may take the place of this leader, who is gone.</summary>
    public bool CanBeRevoltedAgainst(GuildRankType ownRank, double serverTime)
    {
        double daysAway = (serverTime - OnlineStatus) / SecondsPerDay;
        return Rank == GuildRankType.Leader && !IsOnVacation && ownRank switch
        {
            GuildRankType.Officier => daysAway >= DaysUntilOfficersRevolt,
            GuildRankType.Member => daysAway >= DaysUntilMembersRevolt,
            _ => false,
        };
    }

    public bool CanBeRevoltedAgainst(GuildRankType ownRank) => CanBeRevoltedAgainst(ownRank, GameModelManager.CurrentGameModel.Server.EstimatedServerTime);
}
