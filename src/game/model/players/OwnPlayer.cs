/*
 * Extends Player with what is known only of the logged-in character: unlocks, guild and pet
 * fights, skill prices, portrait frames and the doll. Rune bonuses come from stored sums here
 * instead of being read from the equipment. Inventory is overridden to hand out OwnInventory, so
 * inherited code works on the same items as code that uses the richer type. Time checks compare
 * stored server seconds with the estimated server time. ResetModel clears the values of this class
 * first and then calls the base, which resets the inventory and stats.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The character that is logged in.</summary>
public sealed class OwnPlayer(GameModel root) : Player(root)
{
    /// <summary>
    /// 24 hours: 24 × 60 × 60 seconds.
    /// </summary>
    const int SecondsUntilGuildAttack = 86_400;

    OwnInventory? inventory;
    PortraitFrames? portraitFrames;
    int[]? attributeBought;
    string guildLanguage = "";

    /// <summary>The own guild's rank among all guilds.</summary>
    public long GuildRank { get; set; }

    public TutorialStep TutorialProgress { get; set; } = TutorialStep.NotInTutorial;
    public Unlock[] FeatureUnlocks { get; set; } = [];

    /// <summary>Unlocks that the player has still to be told of.</summary>
    public List<Unlock> PendingElementUnlocks { get; } = [];

    public Doll? Doll { get; set; }
    public string Sex { get; set; } = "";
    public string Age { get; set; } = "";
    public long StashCount { get; set; }
    public long OldID { get; set; }
    public long MushroomsGained { get; set; }
    public long MushroomsSpend { get; set; }
    public long InstructorSkillPriceCoins { get; set; }
    public long InstructorSkillPriceMushrooms { get; set; }
    public long TreasurySkillPriceCoins { get; set; }
    public long TreasurySkillPriceMushrooms { get; set; }
    public long GuildPetSkillPriceCoins { get; set; }
    public long GuildPetSkillPriceMushrooms { get; set; }
    public long XPSkill { get; set; }
    public long GoldSkill { get; set; }

    /// <summary>Level of the guild's pet.</summary>
    public long OwnPetLevel { get; set; }

    public long GuildPetBattlesLeft { get; set; }
    public long NextFreePetBattle { get; set; }
    public long LastFightXP { get; set; }
    public long GuildJoinDate { get; set; }
    public long FightStatus { get; set; }
    public long OwnFightTrigger { get; set; }
    public long VoteForApp { get; set; }
    public string CharacterInvoiceMail { get; set; } = "";
    public WheelType WheelType { get; set; }

    /// <summary>Points bought in each of the five attributes.</summary>
    public int[] AttributeBought
    {
        // Built on first read, so after a reset the caller gets five zeros and not null.
        get => attributeBought ??= new int[5];
        set => attributeBought = value;
    }

    public long GuildID { get; set; }

    /// <summary>Mushrooms bought with money.</summary>
    public long MushroomsPaid { get; set; }

    public string GuildLanguage
    {
        // An empty language reads as "int"; the field itself stays empty.
        get => guildLanguage == "" ? "int" : guildLanguage;
        set => guildLanguage = value;
    }

    public PortraitFrames PortraitFrames => portraitFrames ??= new(Root);
    public string SupportDeskToken { get; set; } = "";
    public bool CharacterRenamedAfterMerge { get; set; }
    public bool GuildRenamedAfterMerge { get; set; }
    public long StoreSkipMagic { get; set; }
    public long StoreSkipWeapon { get; set; }

    /// <summary>
    /// Must return the same object as OwnInventory, because Player's calculations and its
    /// ResetModel reach the items through this property.
    /// </summary>
    public override Inventory Inventory => OwnInventory;
    public OwnInventory OwnInventory => inventory ??= new(Root);

    public static OwnPlayer CreateDefault(GameModel root) => new(root)
    {
        Character = { Class = Class.Mage, Gender = Gender.Male, Race = Race.Human },
    };

    /// <summary>
    /// Replaces the character, the ID and the flags only. Guild, items, unlocks and the rest keep
    /// their values; ResetModel is the one that clears those.
    /// </summary>
    public void ResetToEmptyPlayer(string name, int playerID)
    {
        Character = new() { Name = name };
        ID = playerID;
        SpecialFlags = PlayerSpecialFlags.None;
    }

    /// <summary>Stores the level; a rise is announced at once.</summary>
    public void SetLevel(int value)
    {
        // The old level must be read before it is overwritten, or no rise could be seen.
        int old = Character.Level;
        Character.Level = value;
        // An old level of 0 means that none was known yet, so the first load is silent: 0 to 50
        // announces nothing, 50 to 51 does, 51 to 50 does not. The level is stored before the
        // event, so listeners already read the new one.
        if (old != 0 && old < value) EventBus.Instance.OnPlayerLevelUp();
    }

    /// <summary>From the save, which has the sums of both weapons and of all equipment.</summary>
    public override long GetDamageRuneBonus(RuneAttributeType type, bool secondaryWeapon) => type switch
    {
        RuneAttributeType.DamageThunder => secondaryWeapon ? RuneLightningDamageBonusSecondary : RuneLightningDamageBonus,
        RuneAttributeType.DamageIce => secondaryWeapon ? RuneIceDamageBonusSecondary : RuneIceDamageBonus,
        RuneAttributeType.DamageFire => secondaryWeapon ? RuneFireDamageBonusSecondary : RuneFireDamageBonus,
        _ => 0,
    };

    /// <summary>
    /// The last arm handles damage runes by adding both weapons, so 12 on the first and 5 on the
    /// second give 17. A type that is neither listed nor a damage type ends there too and gives 0.
    /// The sum is long and is cast to int at the end.
    /// </summary>
    public override int GetRuneBonus(RuneAttributeType type) => (int)(type switch
    {
        RuneAttributeType.AdventureGoldBonus => RuneQuestGoldBonus,
        RuneAttributeType.AdventureXpBonus => RuneQuestXPBonus,
        RuneAttributeType.ResistanceFire => RuneFireDamageReductionBonus,
        RuneAttributeType.ResistanceIce => RuneIceDamageReductionBonus,
        RuneAttributeType.ResistanceThunder => RuneLightningDamageReductionBonus,
        RuneAttributeType.ResistanceAll => RuneAllDamageReductionBonus,
        _ => GetDamageRuneBonus(type, secondaryWeapon: false) + GetDamageRuneBonus(type, secondaryWeapon: true),
    });

    /// <summary>Whether this very item is the player's.</summary>
    public bool OwnsItem(Item item, bool checkCompanions, bool checkDoll) =>
        OwnInventory.Backpack.Contains(item) || OwnInventory.ItemsEquipped.Contains(item)
        || (checkCompanions && DoCompanionsOwnItem(item)) || (checkDoll && DoesDollOwnItem(item));

    /// <summary>
    /// Looks only at what the companions wear, in the own player's tower.
    /// </summary>
    public bool DoCompanionsOwnItem(Item item) => Root.Towers.Own.Companions.Any(c => c.Inventory.ItemsEquipped.Contains(item));
    /// <summary>
    /// The restriction is asked first, so a doll that is not available owns nothing even if its
    /// data is there. Comparing with true turns a missing doll into false.
    /// </summary>
    public bool DoesDollOwnItem(Item item) => Restrictions.HasDoll(Root) && Doll?.Inventory.ItemsEquipped.Contains(item) == true;

    /// <summary>Whether a potion has a place: an empty one, or that of a potion of its kind which is no bigger.</summary>
    public bool HasEmptyPotionSlot(long itemIndex) =>
        Potions.Any(p => p == null || (p.Type == itemIndex.ToPotionAttributeType() && p.Size <= itemIndex.ToPotionSize()));

    /// <summary>False while a bigger potion of the same kind works.</summary>
    public bool CanDrinkPotion(long itemIndex) =>
        !Potions.Any(p => p != null && p.Type == itemIndex.ToPotionAttributeType() && p.Size > itemIndex.ToPotionSize());

    public bool AnyDungeonUnlock => FeatureUnlocks.Any(u => u.IsDungeonUnlock);
    public int NumberOfDungeonKeys => FeatureUnlocks.Count(u => u.IsDungeonUnlock);
    public bool AnyPetUnlock => NumberOfPetEggs > 0;
    /// <summary>
    /// A nest counts as five eggs and a single pet as one, so a nest and two pets give 7. Other
    /// unlocks add nothing.
    /// </summary>
    public int NumberOfPetEggs => FeatureUnlocks.Sum(u => u.Type switch { UnlockType.PetNest => 5, UnlockType.Pet => 1, _ => 0 });
    /// <summary>
    /// Compares the number behind the step, so a step of 0 or below does not count as being in the
    /// tutorial.
    /// </summary>
    public bool IsInGameEntryTutorial => TutorialProgress > 0;

    /// <summary>
    /// True from exactly one day after joining: with a join date of 1,000 the first second that
    /// passes is 87,400.
    /// </summary>
    public bool CanGuildAttack => Root.Server.EstimatedServerTime >= GuildJoinDate + SecondsUntilGuildAttack;
    public bool CanFightHydraToday => GuildPetBattlesLeft > 0;
    /// <summary>
    /// Needs a fight left as well as a waiting time that is over; the time alone is not enough.
    /// </summary>
    public bool CanFightHydraFree => CanFightHydraToday && NextFreePetBattle < Root.Server.EstimatedServerTime;
    /// <summary>
    /// Turns negative once the free fight is due, so check the sign before showing it as a
    /// countdown.
    /// </summary>
    public long HydraFightSecondsLeft => NextFreePetBattle - (long)Root.Server.EstimatedServerTime;
    public long EstimatedNextFreePetBattle => (long)(NextFreePetBattle + Root.Server.ServerTimeDelta);

    /// <summary>
    /// A stored Sex wins over the character's gender. Without one, everything but Female gives "m".
    /// </summary>
    public string GenderString => Sex != "" ? Sex : Character.Gender == Gender.Female ? "f" : "m";
    public string AgeString => Age;

    public bool HasGoldFrame => HasFrame(FrameType.Gold);
    public bool HasStreamFrame => HasFrame(FrameType.Stream);
    public bool HasZenFrame => HasFrame(FrameType.Zen);
    public bool HasSilverFrame => HasFrame(FrameType.Silver);
    public bool HasFrame(FrameType frame) => PortraitFrames.PlayerHasFrame(frame);
    public bool HasFrame(FrameType frame, out long ownedUntil) => PortraitFrames.PlayerHasFrame(frame, out ownedUntil);
    public bool OfferGoldenFrame => !HasGoldFrame && Root.Ressources.Mushrooms >= Costs.GoldFrameCost && !Root.Server.IsPreLaunch;

    /// <summary>Coins that come with the premium mount.</summary>
    public int EnvironmentReward => PriceCalculations.GetEnvironmentReward(Level);

    public override void ResetModel()
    {
        // Dropping the array instead of zeroing it leaves one that somebody still holds unchanged.
        attributeBought = null;
        FeatureUnlocks = [];
        // The list has no setter, so it is emptied in place, and whoever holds it sees it empty.
        PendingElementUnlocks.Clear();
        TutorialProgress = TutorialStep.NotInTutorial;
        Doll = null;
        WheelType = WheelType.Normal;
        // With the field empty, GuildLanguage reads "int" again.
        Sex = Age = guildLanguage = SupportDeskToken = CharacterInvoiceMail = "";
        GuildID = GuildRank = MushroomsPaid = StoreSkipMagic = StoreSkipWeapon = 0;
        StashCount = OldID = MushroomsGained = MushroomsSpend = 0;
        InstructorSkillPriceCoins = InstructorSkillPriceMushrooms = TreasurySkillPriceCoins = TreasurySkillPriceMushrooms = 0;
        GuildPetSkillPriceCoins = GuildPetSkillPriceMushrooms = XPSkill = GoldSkill = OwnPetLevel = 0;
        GuildPetBattlesLeft = NextFreePetBattle = LastFightXP = GuildJoinDate = FightStatus = OwnFightTrigger = VoteForApp = 0;
        CharacterRenamedAfterMerge = GuildRenamedAfterMerge = false;
        PortraitFrames.ResetModel();
        // Clears the shared part. It resets the inventory through the overridden property, so
        // OwnInventory needs no line of its own here.
        base.ResetModel();
    }
}
