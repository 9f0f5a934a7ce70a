namespace KestroGames.Varnquist.Models;

/// <summary>Everything the client knows about one guild.</summary>
public sealed class Guild(GameModel root) : AModel<GameModel>(root)
{
    public const int MaxMemberCount = 50;
    public const int PortalActMax = 10;
    public const int RaidMax = 150;
    public const int CatapultMushroomsMax = 3;
    public const int CatapultChargeCost = 5;

    /// <summary>How long the data of another guild are good for.</summary>
    public const double RequestRateSeconds = 5;

    /// <summary>The attack target that stands for a raid.</summary>
    public const long RaidTarget = 1_000_000;

    readonly SortedDictionary<int, GuildMember> members = [];

    /// <summary>Server seconds when the data was stored.</summary>
    public long TimeStamp { get; set; }

    public long ID { get; set; }
    public string Name { get; set; } = "";
    public string Description { get; set; } = "";
    public string Requirement { get; set; } = "";
    public string ChatLanguage { get; set; } = "";
    public COA? COA { get; set; }
    public long Rank { get; set; }
    public long Honor { get; set; }
    public GuildSpecialFlags SpecialFlags { get; set; }
    public long TournamentRewardLevelYesterday { get; set; }

    /// <summary>The invited included.</summary>
    public long MemberCount { get; set; }

    public long JoinSlotCount { get; set; }
    public long Invitees { get; set; }
    public long HeroID { get; set; }
    public FaceData? HeroFace { get; set; }
    public Gender HeroGender { get; set; }
    public Race HeroRace { get; set; }
    public Class HeroClass { get; set; }
    public FaceData? LeaderFace { get; set; }
    public Gender LeaderGender { get; set; }
    public Race LeaderRace { get; set; }
    public Class LeaderClass { get; set; }

    /// <summary>Floors of the portal done.</summary>
    public short GuildPortalLevel { get; set; }

    public short PortalEnemyLifePercent { get; set; }
    public short CatapultMushrooms { get; set; }
    public short TreasureSkill { get; set; }
    public short InstructorSkill { get; set; }
    public long FightTrigger { get; set; }
    public long HallOfKnightsLevel { get; set; }
    public long RaidLevel { get; set; }

    /// <summary>The guild under attack; <see cref="RaidTarget"/> for a raid, negative while an attack cools down.</summary>
    public long AttackTarget { get; set; }

    public string AttackTargetName { get; set; } = "";
    public long AttackDeclarer { get; set; }
    public long AttackTime { get; set; }
    public long FightCost { get; set; }

    /// <summary>The attacking guild; negative while a defence cools down.</summary>
    public long DefenseTarget { get; set; }

    public string DefenseTargetName { get; set; } = "";
    public long DefenseTime { get; set; }
    public int PetID { get; set; }
    public int MaxPetLevel { get; set; }
    public int HydraLevel { get; set; }
    public int HydraMaxLevel { get; set; }
    public long HydraLifeMax { get; set; }
    public long HydraLife { get; set; }
    public Class CurrentHydraClass { get; set; }
    public long LastHydraBattle { get; set; }
    public long?[] PetAttributes { get; set; } = [];
    public short LastDevilRefreshDay { get; set; }
    public short EnemyLifePart1 { get; set; }
    public short EnemyLifePart2 { get; set; }
    public long NextAttackDungeon { get; set; }
    public long FortressGroupPower { get; set; }
    public long LastAutoSaveTime { get; set; }
    public long ToYoungToBeAttacked { get; set; }
    public long LeaderLastLogin { get; set; }

    /// <summary>A member by its place in the list, not by its slot.</summary>
    public GuildMember? this[int index] => members.Values.ElementAtOrDefault(index);

    public int SlotCount => members.Count;
    public IEnumerable<GuildMember> Members => members.Values;
    public long RealMembers => MemberCount - Invitees;
    public void AddMember(int slot, GuildMember member) { } // shell
    public void RemoveMember(int slot) => members.Remove(slot);
    public void UpdateMemberName(int slot, string name) { } // shell
    public void UpdateKnights(int slot, int knights) { } // shell
    public void UpdatePotions(int slot, Potion? one, Potion? two, Potion? three) { } // shell
    public GuildMember? GetMember(long playerID) => members.Values.FirstOrDefault(m => m.ID == playerID);
    public int GetMemberIndex(long playerID) => members.FirstOrDefault(m => m.Value.ID == playerID).Key;
    public GuildMember? GetLastMember() => members.Values.LastOrDefault();
    public GuildMember? GetLastNotInvitedMember() => members.Values.LastOrDefault(m => m.Rank != GuildRankType.Invited);
    public GuildMember? OwnMember => GetMember(Root.Players.Own.ID);
    public GuildMember? Leader => members.Values.FirstOrDefault(m => m.Rank == GuildRankType.Leader);
    public bool IsOwnGuild => ID == Root.Players.Own.GuildID;

    /// <summary>What others see of the description.</summary>
    public string PublicDescription => Description; // shell

    public bool CanHaveGuildPet => default; // shell
    public int MinMemberLevel => default; // shell
    public int MaxMemberLevel => default; // shell
    public int AverageMemberLevel => default; // shell
    public int Knights => default; // shell
    public bool HasPortal => default; // shell
    public bool PortalCompleted => default; // shell
    public int CurrentPortalMonsterID => default; // shell
    public int PortalAct => default; // shell
    public int PortalFloor => default; // shell
    public int PortalLife => default; // shell
    public bool FoughtPortalToday => default; // shell
    public bool IsPortalFightNotJoined => default; // shell
    public bool IsOnRaid => AttackTarget == RaidTarget;
    public bool IsAttacking => AttackTarget > 0 && !IsOnRaid;
    public bool AttackIsCoolingDown => AttackTarget < 0;
    public bool IsDefending => DefenseTarget > 0;
    public bool DefenseIsCoolingDown => DefenseTarget < 0;
    public long NextRaidLevel => RaidLevel + 1;
    public int NextRaidMonsterIndex => default; // shell
    public int NextRaidVariant => default; // shell
    public bool AllRaidsCompleted => RaidLevel == RaidMax;
    public int HydraID => default; // shell
    public int HydraLifePercent => default; // shell
    public bool IsToYoungToBeAttacked => ToYoungToBeAttacked == 1;
    public bool CanBeJoinedByOwnPlayer => default; // shell

    public override void ResetModel()
    {
        members.Clear();
        AttackTargetName = DefenseTargetName = "";
    }
}
