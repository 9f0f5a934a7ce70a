/*
 * Stores one guild as the server describes it and derives from that who belongs to it, which
 * fights are on and how far portal, raids and hydra have come. Members sit in a dictionary sorted
 * by slot. AddMember creates or refreshes an entry; name, knights and potions come through
 * separate update methods, which do nothing for an unknown slot, so the member has to be added
 * first. The derived properties are worked out again on each read, and those about the player or
 * the day go through Root to the own player and the server's clock.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>Everything the client knows about one guild.</summary>
public sealed class Guild(GameModel root) : AModel<GameModel>(root)
{
    public const int MaxMemberCount = 50;
    public const int PortalActMax = 10;
    public const int PortalMinLevel = 99;
    public const int RaidMax = 150;
    public const int CatapultMushroomsMax = 3;
    public const int CatapultChargeCost = 5;

    /// <summary>How long the data of another guild are good for.</summary>
    public const double RequestRateSeconds = 5;

    /// <summary>The attack target that stands for a raid.</summary>
    public const long RaidTarget = 1_000_000;

    /// <summary>
    /// Parts the guild's inner text from the public one: in "secret///hello" the mark is found at
    /// 6, and the text from 9 on, "hello", is what others see.
    /// </summary>
    const string PublicMark = "///";
    const int PetMinLeaderLevel = 150;
    const int PetMinMembers = 10;
    const int PortalFloors = 50;
    const int RaidMonsters = 50;

    /// <summary>
    /// Sorted by slot, and slots may have gaps, so a slot is not a position: with slots 0 and 3
    /// taken, this[1] is the member in slot 3.
    /// </summary>
    readonly SortedDictionary<int, GuildMember> members = [];

    /// <summary>Server seconds when the data was stored.</summary>
    public long TimeStamp { get; set; }

    /// <summary>Counts only within the guild's <see cref="World"/>, as its name and its members' numbers do.</summary>
    public long ID { get; set; }

    /// <summary>Empty for the current world.</summary>
    public string World { get; init; } = "";

    public string Name { get; set; } = "";
    public string Description { get; set; } = "";
    public string Requirement { get; set; } = "";

    /// <summary>What its leader has written, and what stood there before, until an answer has come; by the command that sends it.</summary>
    public Dictionary<Type, (string Text, string[] Before)> Drafts { get; } = [];

    public string ChatLanguage { get; set; } = "";
    public COA? COA { get; set; }
    public long Rank { get; set; }
    public long Honor { get; set; }
    public GuildSpecialFlags SpecialFlags { get; set; }
    /// <summary>
    /// GuildTournament compares it with what the player has claimed to tell whether chests of
    /// yesterday are left.
    /// </summary>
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
    /// <summary>
    /// The low 16 bits of the life. PortalLife reads them as unsigned, so -1 here counts as 65,535,
    /// and with 1 in the second part the sum is 131,071.
    /// </summary>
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
    /// <summary>
    /// Leaves out the invited and entries without a rank, so levels and knights are counted over
    /// real members.
    /// </summary>
    public IEnumerable<GuildMember> JoinedMembers => members.Values.Where(member => member.Rank is not (GuildRankType.None or GuildRankType.Invited));
    public long RealMembers => MemberCount - Invitees;
    public void AddMember(int slot, GuildMember member)
    {
        // An entry already in the slot is refreshed rather than replaced, so references to it stay
        // good and its name, knights and potions survive.
        if (!members.TryAdd(slot, member)) members[slot].Update(member);
    }

    public void RemoveMember(int slot) => members.Remove(slot);
    public void UpdateMemberName(int slot, string name)
    {
        if (members.TryGetValue(slot, out var member)) member.Name = name;
    }

    public void UpdateKnights(int slot, int knights)
    {
        if (members.TryGetValue(slot, out var member)) member.Knights = knights;
    }

    public void UpdatePotions(int slot, Potion? one, Potion? two, Potion? three)
    {
        if (members.TryGetValue(slot, out var member))
        {
            member.Potion1 = one;
            member.Potion2 = two;
            member.Potion3 = three;
        }
    }

    public GuildMember? GetMember(long playerID) => members.Values.FirstOrDefault(m => m.ID == playerID);
    /// <summary>
    /// Gives the slot, not the position. An unknown ID gives 0, the default key, which is also what
    /// a member in slot 0 gives; GetMember tells the two apart.
    /// </summary>
    public int GetMemberIndex(long playerID) => members.FirstOrDefault(m => m.Value.ID == playerID).Key;
    /// <summary>
    /// Compares references and throws when the member is not in this guild, so pass only an object
    /// taken from it.
    /// </summary>
    public int SlotOf(GuildMember member) => members.First(m => m.Value == member).Key;
    public GuildMember? GetLastMember() => members.Values.LastOrDefault();
    public GuildMember? GetLastNotInvitedMember() => members.Values.LastOrDefault(m => m.Rank != GuildRankType.Invited);
    /// <summary>
    /// Null for a guild of another world, where a member could have the player's number by chance.
    /// </summary>
    public GuildMember? OwnMember => World == "" ? GetMember(Root.Players.Own.ID) : null;
    public GuildMember? Leader => members.Values.FirstOrDefault(m => m.Rank == GuildRankType.Leader);
    public bool IsOwnGuild => World == "" && ID == Root.Players.Own.GuildID;

    /// <summary>What others see of the description: what follows the mark, or all of it.</summary>
    public string PublicDescription =>
        Description.IndexOf(PublicMark, StringComparison.Ordinal) is >= 0 and var mark ? Description[(mark + PublicMark.Length)..] : Description;

    /// <summary>
    /// Without a leader the comparison with null is false, so there is no pet. The invited do not
    /// help to reach the 10 members.
    /// </summary>
    public bool CanHaveGuildPet => Leader?.Level >= PetMinLeaderLevel && RealMembers >= PetMinMembers;
    /// <summary>
    /// 0 when no joined member has a known level; DefaultIfEmpty keeps Min, Max and Average from
    /// throwing on an empty list.
    /// </summary>
    public int MinMemberLevel => MemberLevels.DefaultIfEmpty().Min();
    public int MaxMemberLevel => MemberLevels.DefaultIfEmpty().Max();
    /// <summary>
    /// The fraction is cut off: levels 100 and 101 give 100.
    /// </summary>
    public int AverageMemberLevel => (int)MemberLevels.DefaultIfEmpty().Average();
    public int Knights => JoinedMembers.Where(member => member.Knights >= 0).SumInRange(member => member.Knights);
    public bool HasPortal => members.Values.Any(member => member.Level >= PortalMinLevel);
    public bool PortalCompleted => GuildPortalLevel >= PortalFloors;
    public int CurrentPortalMonsterID => GuildPortalLevel + 500;
    /// <summary>
    /// Ten floors make an act, and both numbers start at 1: with 23 floors done, the next is act 3,
    /// floor 4.
    /// </summary>
    public int PortalAct => GuildPortalLevel / 10 + 1;
    public int PortalFloor => GuildPortalLevel % 10 + 1;

    /// <summary>The life of the portal's enemy, which comes in two halves.</summary>
    public int PortalLife => (ushort)EnemyLifePart1 + (EnemyLifePart2 << 16);

    public bool FoughtPortalToday => OwnMember is { } own && HasFoughtPortalToday(own);
    public bool HasFoughtPortalToday(GuildMember member) => Day(member.LastFightDate) == Day(Root.Server.EstimatedServerTime);

    /// <summary>
    /// Here the last fight must lie on an earlier day, and the player must have reached level 99
    /// with floors still to do.
    /// </summary>
    public bool IsPortalFightNotJoined => IsOwnGuild && HasPortal && !PortalCompleted && Root.Players.Own.Level >= PortalMinLevel
        && OwnMember is { } own && Day(own.LastFightDate) < Day(Root.Server.EstimatedServerTime);

    public bool IsOnRaid => AttackTarget == RaidTarget;
    /// <summary>
    /// A raid has a positive target too and must be excluded. 0 is neither an attack nor a
    /// cooldown.
    /// </summary>
    public bool IsAttacking => AttackTarget > 0 && !IsOnRaid;
    public bool AttackIsCoolingDown => AttackTarget < 0;
    public bool IsDefending => DefenseTarget > 0;
    public bool DefenseIsCoolingDown => DefenseTarget < 0;
    public long NextRaidLevel => RaidLevel + 1;
    /// <summary>
    /// The 50 monsters repeat with a higher variant: level 49 gives index 242 in variant 1, level
    /// 50 goes back to 193 in variant 2.
    /// </summary>
    public int NextRaidMonsterIndex => (int)RaidLevel % RaidMonsters + 193;
    public int NextRaidVariant => (int)RaidLevel / RaidMonsters + 1;
    public bool AllRaidsCompleted => RaidLevel == RaidMax;
    public int HydraID => HydraLevel + 1300;
    /// <summary>
    /// Multiplies before dividing, as whole numbers would otherwise give 0 for anything below full
    /// life: 1 of 3 gives 33. A maximum of 0 would divide by zero and counts as full.
    /// </summary>
    public int HydraLifePercent => HydraLifeMax == 0 ? 100 : (int)(HydraLife * 100 / HydraLifeMax);
    public bool IsToYoungToBeAttacked => ToYoungToBeAttacked == 1;

    /// <summary>Without a guild, the player can take an open place whose level and language fit, or follow an invitation.</summary>
    public bool CanBeJoinedByOwnPlayer
    {
        get
        {
            var own = Root.Players.Own;
            if (own.GuildID >= 1 || World != "") return false;
            int language = Root.Server.GetLanguageIntCode(own.GuildLanguage);
            // An open place keeps its language code in OnlineStatus, where 0 takes any language.
            // Any other entry has to match the player in both ID and name.
            return members.Values.Any(member => member.IsOpenJoinSlot
                ? member.Level > 0 && own.Level >= member.Level && (member.OnlineStatus == 0 || member.OnlineStatus == language)
                : member.ID == own.ID && member.Name == own.Name);
        }
    }

    /// <summary>
    /// Levels below 1 are dropped, so that they do not pull down the minimum and the average.
    /// </summary>
    IEnumerable<int> MemberLevels => JoinedMembers.Select(member => member.Level).Where(level => level >= 1);

    /// <summary>
    /// Cuts off the time, so moments compare by calendar day and not by 24 hours: a fight at 23:50
    /// is no longer today's at 0:10.
    /// </summary>
    static DateTime Day(double serverTime) => Server.UnixTimeStampToDateTime(serverTime).Date;

    public override void ResetModel()
    {
        members.Clear();
        AttackTargetName = DefenseTargetName = "";
    }
}
