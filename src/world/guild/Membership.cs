namespace KestroGames.PracticeWorld;

/// <summary>A character's place in a guild, and what he has bought there, which moves with him.</summary>
sealed class Membership : Part, IGivesBonuses
{
    const int MostPetLevel = 600, PetPriceFactor = 5;

    /// <summary>0 for none.</summary>
    public int GuildID { get; set; }
    public long Since { get; set; }

    /// <summary>In his former guild: leaving and joining brings no second fight.</summary>
    public long LastHydraFight { get; set; }
    /// <summary>By <see cref="GroupSkill"/>.</summary>
    public int[] Skills { get; set; } = [0, 0, 1];

    public Clubs Clubs => Me.Realm.Population(Me.World).Clubs;
    public Club? Guild => Clubs.Find(GuildID);
    public string GuildName => Guild?.Name ?? "";
    public Seat? Seat => Guild?.SeatOf(Me.ID);

    /// <summary>What the guild has said. Null without one.</summary>
    public GuildTalk? Hall => Guild?.Talk;

    /// <summary>New members wait a day before they fight; a leader does not.</summary>
    public bool MayFight => Me.Realm.Now >= Since + Balance.Day || Seat?.Rank == GuildRankType.Leader;

    /// <summary>An attack, a raid or a defence is coming, and he may still join it.</summary>
    public bool CanSignUp => MayFight && (Guild, Seat) is ({ Attack: not null }, { AttacksFrom: 0 }) or ({ Defence: not null }, { DefendsFrom: 0 });

    /// <summary>Null without a guild.</summary>
    public Beasts? Beasts => Guild is { } guild && guild.SeatOf(Me.ID) is { } seat ? new(guild, guild.MateOn(seat)) : null;

    /// <summary>Of the next level; nothing at the last one.</summary>
    public (long Coins, long Mushrooms) PriceOf(GroupSkill skill)
    {
        int next = Skills[(int)skill] + 1;
        if (skill == GroupSkill.Pet) return (next > MostPetLevel ? 0 : PetPriceFactor * PriceCalculations.GoldCurve(next), 0);
        return next > Club.MostSkill
            ? (0, 0)
            : (PriceCalculations.CalculateGuildBuildingPrice(next, false), PriceCalculations.CalculateGuildBuildingPrice(next, true));
    }

    /// <summary>Takes the place that is there for him, or a new one; in a full guild its last member makes room.</summary>
    public void Join(Club club, GuildRankType rank = GuildRankType.Member)
    {
        Leave();
        var guild = Clubs.Keep(club);
        if ((guild.PlaceFor(Me) ?? (guild.IsFull ? guild.Listed[^1] : null)) is { } place) guild.Remove(place);
        guild.Seats.Add(new() { ID = Me.ID, Rank = rank, LastHydraFight = LastHydraFight });
        GuildID = guild.ID;
        Since = Me.Realm.Now;
        guild.Day = Me.Realm.Today;
        guild.NextTalk = Since + Balance.Hour;
        guild.Tell("in", Me.Character.Name);
        if (guild.Around.FirstOrDefault() is { Stranger: { } greeter }) guild.Talk.Answer(Me, greeter, SmallTalk.Pick(Me, "chat_stranger_hello_", guild.ID));
        Me.Report(TaskType.GroupJoinFound);
    }

    public void Leave()
    {
        if (Guild is not { } guild || Seat is not { } seat) return;
        guild.Tell("out", Me.Character.Name);
        Me.Lift.LoseGuild(wasKicked: false);
        guild.Remove(seat);
    }

    public override void Settle(long now)
    {
        // Older saves knew a hero's guild, but no seats.
        if (Guild is { } unseated && Seat == null) Join(unseated);
        Clash.FightDue(Clubs, now);
        if (Guild is { } guild) new ClubLife(guild, Me).Settle(now);
    }

    public void AddTo(Bonuses bonuses)
    {
        if (Guild is not { } guild) return;
        bonuses.QuestGold += guild.Bonus(GroupSkill.Treasure);
        bonuses.QuestExperience += ExperienceBonus(guild);
        bonuses.Damage += guild.Portal.Beaten;
    }

    public override void Write(playersaveDataType save)
    {
        var guild = Guild;
        save.groupid = GuildID;
        save.groupjoindate = Since;
        save.groupskillgold = Skills[(int)GroupSkill.Treasure];
        save.groupskillexp = Skills[(int)GroupSkill.Instructor];
        save.groupskillpet = Skills[(int)GroupSkill.Pet];
        save.grouppetbattlecount = Beasts is { CanFightHydra: true } ? 1 : 0;
        save.added_gold_group = guild == null ? 0 : (long)guild.Bonus(GroupSkill.Treasure);
        save.added_exp_group = guild == null ? 0 : (long)ExperienceBonus(guild);
    }

    /// <summary>Each hydra that has been beaten today adds one percent.</summary>
    static double ExperienceBonus(Club guild) => guild.Bonus(GroupSkill.Instructor) + guild.Hydras.Beaten;
}

partial class Hero
{
    public Membership Membership => Part<Membership>();
}
