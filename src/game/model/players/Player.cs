/*
 * Keeps the data of one character, be it the own one or one that was looked at, and works out
 * values such as bonuses, health, mount time and album progress from it. Character, Stats,
 * Inventory and Potions are built on first use, so readers never have to check them for null.
 * Name, Class and Level pass through to Character. The rank methods share LookUpRank, which
 * answers through a callback. OwnPlayer overrides the inventory and the rune bonuses, so code here
 * must use those members and not the fields behind them.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>Everything the client knows about one character.</summary>
public class Player(GameModel root) : AModel<GameModel>(root), IAttributeHolder
{
    /// <summary>The end time of a mount that stays for ever.</summary>
    public const long ForeverMountDuration = 2_100_000_000;

    /// <summary>
    /// What the album's library adds to Scrapbook; it has to be taken off again to get the number
    /// of entries.
    /// </summary>
    public const int ScrapbookLibraryMark = 10_000;

    Character? character;
    Inventory? inventory;
    Potion?[]? potions;
    Stats? stats;
    PlayerSpecialFlags specialFlags;

    /// <summary>Replaces the flags of every player while it is set; for developers.</summary>
    public static PlayerSpecialFlags SpecialFlagsOverride { get; set; }

    /// <summary>Server seconds when the data was stored.</summary>
    public long TimeStamp { get; set; }

    public long RuneQuestGoldBonus { get; set; }
    public long RuneQuestXPBonus { get; set; }
    public long RuneFireDamageBonus { get; set; }
    public long RuneIceDamageBonus { get; set; }
    public long RuneLightningDamageBonus { get; set; }
    public long RuneFireDamageBonusSecondary { get; set; }
    public long RuneIceDamageBonusSecondary { get; set; }
    public long RuneLightningDamageBonusSecondary { get; set; }
    public long RuneFireDamageReductionBonus { get; set; }
    public long RuneIceDamageReductionBonus { get; set; }
    public long RuneLightningDamageReductionBonus { get; set; }
    public long RuneAllDamageReductionBonus { get; set; }

    /// <summary>Counts only within the player's <see cref="World"/>, as his name does.</summary>
    public long ID { get; set; }

    /// <summary>Where he was looked at; empty for the current world.</summary>
    public string World { get; init; } = "";

    /// <summary>
    /// Name and ID are unique only within a world, so this triple is what other models, such as the
    /// pets, are asked with.
    /// </summary>
    public WorldIdentity Identity => new(ID, Name, World);

    /// <summary>The world that the character comes from.</summary>
    public int OriginServerID { get; set; }

    public string Description { get; set; } = "";
    public string GuildName { get; set; } = "";
    public FriendStatus FriendStatus { get; set; }
    public long HeroRank { get; set; }
    public long PetsRank { get; set; }
    public long FortressRank { get; set; }
    public long UnderworldRank { get; set; }
    public long Honor { get; set; }
    public long XP { get; set; }
    public long XPNext { get; set; }
    public long GladiatorBuildingLevel { get; set; }

    /// <summary>0 without a mount, else 1 to 4.</summary>
    public short Mount { get; set; }

    public long MountDurationTo { get; set; }

    /// <summary>Entries collected in the album, and 10,000 more for its library.</summary>
    public long Scrapbook { get; set; }

    public FrameType ActiveFrame { get; set; }
    public bool NoGroupInvite { get; set; }

    public Character Character
    {
        // Setting the field to null is therefore a reset: the next read creates an empty
        // character.
        get => character ??= new();
        set => character = value;
    }

    public Stats Stats => stats ??= new(Root, StatsType.Player);
    public virtual Inventory Inventory => inventory ??= new(Root);

    /// <summary>Three places, each of which may be empty.</summary>
    public Potion?[] Potions
    {
        // A reset drops the array, and the next read gives three empty places.
        get => potions ??= new Potion?[3];
        set => potions = value;
    }

    public PlayerSpecialFlags SpecialFlags
    {
        // The override only hides the stored flags. The setter still writes to the field, and that
        // value shows again once the override is back at None.
        get => SpecialFlagsOverride != PlayerSpecialFlags.None ? SpecialFlagsOverride : specialFlags;
        set => specialFlags = value;
    }

    public string Name => Character.Name;
    public Class Class => Character.Class;
    public int Level => Character.Level;
    /// <summary>
    /// The range check keeps the cast within the enum: 3 gives the third kind, 5 gives None.
    /// </summary>
    public MountType MountType => Mount is >= 1 and <= 4 ? (MountType)Mount : MountType.None;
    /// <summary>
    /// Negative once the mount has run out.
    /// </summary>
    public long MountSecondsLeft => MountDurationTo - (long)Root.Server.EstimatedServerTime;
    public int MountDaysLeft => ServerHelper.DaysLeft(Root.Server, MountDurationTo);
    public int MountHoursLeft => ServerHelper.HoursLeft(Root.Server, MountDurationTo);
    /// <summary>
    /// Both parts are needed, as Mount keeps its number after the time has run out. A mount for
    /// ever passes the same test through its very late end time.
    /// </summary>
    public bool HasMount => Mount >= 1 && MountSecondsLeft > 0;
    public bool HasScrapbookLibrary => (int)Scrapbook >= ScrapbookLibraryMark;
    /// <summary>
    /// 10,250 means 250 entries. Without the library the result is negative, so ask
    /// HasScrapbookLibrary first.
    /// </summary>
    public int ScrapbookCollectionAmount => (int)Scrapbook - ScrapbookLibraryMark;
    /// <summary>
    /// With 2,000 entries in total, a Scrapbook of 10,500 gives 500 / 2,000 × 100 = 25. The result
    /// is capped at 100, and a total of 0 gives 100 instead of a division by zero.
    /// </summary>
    public float ScrapbookCollectionPercent =>
        Root.Scrapbooks.CollectionTotal is var total and > 0 ? Math.Min((float)(Scrapbook - ScrapbookLibraryMark) / total * 100, 100) : 100;

    public bool ShowFrame => ActiveFrame > 0;

    public int Basis(AttributeType type) => Stats.GetBaseAttribute(type);
    public int EquipmentBonus(AttributeType type, bool addGemBonus) =>
        CalculatedStats.CalculateEquipmentBonus(this, Inventory, type, isCompanion: false, addGemBonus);
    public int ClassBonus(AttributeType type) => CalculatedStats.CalculateClassBonus(this, type);
    public int PotionBonus(AttributeType type) => CalculatedStats.CalculatePotionBonus(this, type);
    /// <summary>
    /// Looks the pets up by Identity, since an ID alone could belong to players of several worlds.
    /// </summary>
    public int PetBonus(AttributeType type) => CalculatedStats.GetPetBonus(this, Root.Pets.GetPets(Identity), type);
    /// <summary>
    /// The first potion of the kind, or null. Empty places are skipped, because a missing type
    /// equals no attribute.
    /// </summary>
    public Potion? GetPotion(AttributeType type) => Potions.FirstOrDefault(p => p?.Type == type);
    /// <summary>
    /// Without such a potion the power is 0, so the result can go straight into a calculation.
    /// </summary>
    public int GetPotionPower(AttributeType type) => GetPotion(type)?.Power ?? 0;
    public int HealthPotionBoost => GetPotionPower(AttributeType.Life);

    /// <summary>The elemental damage of one weapon.</summary>
    public virtual long GetDamageRuneBonus(RuneAttributeType type, bool secondaryWeapon) => ItemHelper.GetRuneValue(Inventory.GetWeapon(secondaryWeapon), type);

    /// <summary>
    /// Read from the equipment here; OwnPlayer answers from its stored sums instead.
    /// </summary>
    public virtual int GetRuneBonus(RuneAttributeType type) => CalculatedStats.GetRuneBonus(Inventory, type);
    public int GetEnchantmentPower(ItemType itemType) => Inventory.GetEquippedItem(itemType)?.EnchantmentPower ?? 0;
    public long GetArmorValue() => Stats.Armor;
    public int DamageReduction => CalculatedStats.GetDamageReduction(Stats.Armor, Level, Class);
    public int GetDamageReduction() => DamageReduction;
    public long LifeBarValue => CalculatedStats.GetLifeBarValue(this);

    public bool TryGetElementalResistanceRuneValues(out Dictionary<RuneAttributeType, int>? values) =>
        CalculatedStats.TryGetElementalResistanceRuneValues(Inventory, out values);

    /// <summary>
    /// Takes the portal bonus from the caller and not from Stats, so health can be worked out for a
    /// bonus the player does not have. Constitution, potion and health rune are his current ones.
    /// </summary>
    public long GetHealthWithPortalBonus(int portalBonus) => Stats.HitPoints(Level, Class, Stats.TotalConstitution, portalBonus, HealthPotionBoost,
        CalculatedStats.GetRuneBonus(Inventory, RuneAttributeType.AdventureHealthBonus), isCompanion: false);

    /// <summary>
    /// The rank reaches the caller only through the callback. HeroRank is updated only if this is
    /// the own player and an entry was found; the ranks below work alike.
    /// </summary>
    public void DynamicHeroRank(Action<RankingType, long> callback) =>
        LookUpRank(Root.Ranking.Hero, RankingType.Heroes, Name, callback, rank => HeroRank = rank);

    public void DynamicPetsRank(Action<RankingType, long> callback) =>
        LookUpRank(Root.Ranking.Pets, RankingType.Pets, Name, callback, rank => PetsRank = rank);

    public void DynamicFortressRank(Action<RankingType, long> callback) =>
        LookUpRank(Root.Ranking.Fortress, RankingType.Fortresses, Name, callback, rank => FortressRank = rank);

    public void DynamicUnderworldRank(Action<RankingType, long> callback) =>
        LookUpRank(Root.Ranking.Underworld, RankingType.Underworld, Name, callback, rank => UnderworldRank = rank);

    /// <summary>
    /// Looked up by the guild's name. The rank is kept in the own player because GuildRank exists
    /// only there.
    /// </summary>
    public void DynamicGuildRank(Action<RankingType, long> callback) =>
        LookUpRank(Root.Ranking.Guild, RankingType.Guilds, GuildName, callback, rank => Root.Players.Own.GuildRank = rank);

    /// <summary>In the ranking of all worlds, where the world tells players of one name apart.</summary>
    public void DynamicGlobalHeroRank(Action<RankingType, long> callback, string world) =>
        LookUpRank(Root.Ranking.GlobalHero, RankingType.GlobalHeroes, Name, callback, isRight: entry => entry.GuildName == world);

    /// <summary>
    /// The world is compared with the entry's LeaderName here, where the hero ranking of all worlds
    /// compares GuildName.
    /// </summary>
    public void DynamicGlobalGuildRank(Action<RankingType, long> callback, string world) =>
        LookUpRank(Root.Ranking.GlobalGuild, RankingType.GlobalGuilds, GuildName, callback, isRight: entry => entry.LeaderName == world);

    /// <summary>Calls back with the rank of a name, or with 1 where there is none.</summary>
    /// <param name="keepOwn">Keeps the rank of the own player.</param>
    void LookUpRank<T>(IRanking<T> ranking, RankingType type, string name, Action<RankingType, long> callback,
        Action<long>? keepOwn = null, Func<T, bool>? isRight = null) where T : class, IRankItem
    {
        const int noRank = 1;
        // Without a name, such as for a player with no guild, the ranking is not asked at all.
        if (name == "") callback(type, noRank);
        else if (ranking.TryGetRank(name, Answer, out var entry)) Answer(entry);

        void Answer(T? entry)
        {
            // A missing entry leaves the last known rank in place instead of overwriting it with
            // 1.
            if (entry != null && this == Root.Players.Own) keepOwn?.Invoke(entry.Rank);
            // Without a test, isRight gives null, which differs from false, so the entry counts.
            // An entry of rank 37 from the wrong world is reported as 1, just like a missing one.
            callback(type, entry != null && isRight?.Invoke(entry) != false ? entry.Rank : noRank);
        }
    }

    /// <summary>
    /// Returns the player to an empty state, save for World, which can be set only at creation.
    /// </summary>
    public override void ResetModel()
    {
        ID = TimeStamp = MountDurationTo = Scrapbook = GladiatorBuildingLevel = 0;
        OriginServerID = 0;
        Honor = XP = XPNext = 0;
        Mount = 0;
        ActiveFrame = FrameType.None;
        Description = GuildName = "";
        FriendStatus = FriendStatus.Neutral;
        potions = null;
        // Clears the stored flags only; SpecialFlagsOverride is shared by all players and stays in
        // force.
        specialFlags = PlayerSpecialFlags.None;
        NoGroupInvite = false;
        character = null;
        HeroRank = PetsRank = FortressRank = UnderworldRank = 0;
        RuneQuestGoldBonus = RuneQuestXPBonus = 0;
        RuneFireDamageBonus = RuneIceDamageBonus = RuneLightningDamageBonus = 0;
        RuneFireDamageBonusSecondary = RuneIceDamageBonusSecondary = RuneLightningDamageBonusSecondary = 0;
        RuneFireDamageReductionBonus = RuneIceDamageReductionBonus = RuneLightningDamageReductionBonus = RuneAllDamageReductionBonus = 0;
        // Goes through the virtual property, so that an OwnPlayer has its OwnInventory reset.
        // Using the field would miss it.
        Inventory.ResetModel();
        Stats.ResetModel();
    }

    static void Forget() => SpecialFlagsOverride = PlayerSpecialFlags.None;
}
