/*
 * Decides how a calendar reward looks and reads. CheckDailyLoginReward first swaps a reward the
 * player can't use yet for gold of size 1, SetDailyLoginRewardIcon then draws it on the door, and
 * GetClaimedText words what was really received. The reward type drives everything, partly through
 * ranges of its values, so the order of that enum matters. Pictures come either from an item, by
 * ItemOf, or from a fixed icon, by IconOf.
 */
namespace KestroGames.Varnquist.View.Components;

// What lies behind the doors of the login calendar.
partial class DailyTasksHelper
{
    /// <summary>
    /// The two constants for fruit and large potions are the start of a run, to which the offset of
    /// the type is added. CalendarHourglasses is an amount, shown in the claimed text in place of
    /// the one passed in.
    /// </summary>
    const int LifePotionPicture = 16, HourglassesPicture = 2, FirstFruitPicture = 31, FirstLargePotionPicture = 11, CalendarHourglasses = 10;

    /// <summary>
    /// The range takes in whatever lies between StrengthPotion and LuckPotion, so a new type put
    /// between them would count as a potion that needs an inventory slot.
    /// </summary>
    public static bool IsRewardPotion(DailyLoginRewardType type) =>
        type is DailyLoginRewardType.LifePotion or (>= DailyLoginRewardType.StrengthPotion and <= DailyLoginRewardType.LuckPotion);

    /// <summary>A little gold in place of what the player has no use for.</summary>
    public static DailyLoginReward CheckDailyLoginReward(GameModel model, DailyLoginReward reward) => reward.Type switch
    {
        DailyLoginRewardType.Wood or DailyLoginRewardType.Stone => Restrictions.CanBuildFortress(model),
        DailyLoginRewardType.Souls => Restrictions.HasUnderworld(model),
        DailyLoginRewardType.Arcane => Restrictions.CanHaveBlacksmith(model),
        DailyLoginRewardType.Runes => Restrictions.HasIdleGame(model) && !HasAllRunes(model),
        var type => !IsFruit(type) || Restrictions.HasPets(model),
    } ? reward : new(DailyLoginRewardType.Gold, 1);

    public static void SetDailyLoginRewardIcon(DailyLoginReward reward, Image image, KestroText text)
    {
        // An empty text is a signal as well: DailyLoginEntry hides the text object for it.
        text.Text = IsAttribute(reward.Type) ? AttributeName(reward.Type)
            : IsFruit(reward.Type) ? $"{reward.Amount.ToNumberString()}x"
            : reward.Type == DailyLoginRewardType.LevelUp ? LocaProvider.Localize("levelup")
            : "";
        // Set each time, not only switched off, because the same image may be given another reward
        // later.
        image.Enabled = reward.Type is not (DailyLoginRewardType.None or DailyLoginRewardType.Item);
        // A type is drawn as an item when ItemOf knows one; only the others ask IconOf, which has
        // no picture for potions, fruit or hourglasses.
        if (ItemOf(reward.Type) is { } item) ItemSprites.LoadItem(image, item);
        else image.Sprite = IconOf(reward);
    }

    /// <summary>What rises from an opened door; null where its picture says it.</summary>
    public static string? GetClaimedText(GameModel model, DailyLoginRewardType type, long amount) => type switch
    {
        DailyLoginRewardType.Runes when !HasAllRunes(model) => $"+<sprite=\"symbol_rune\" index=0> {amount.ToNumberString()}{LocaExtensions.PercentSign}",
        DailyLoginRewardType.Gold or DailyLoginRewardType.Runes => ResourceLocaHelper.LocalizeCoinsIconFirst(amount),
        DailyLoginRewardType.Mushrooms => ResourceLocaHelper.LocalizeMushroomsIconFirst(amount),
        DailyLoginRewardType.XP => ResourceLocaHelper.LocalizeXP(amount),
        DailyLoginRewardType.Wood => ResourceLocaHelper.LocalizeWoodSmall(amount),
        DailyLoginRewardType.Stone => ResourceLocaHelper.LocalizeStoneSmall(amount),
        DailyLoginRewardType.Souls => ResourceLocaHelper.LocalizeSouls(amount),
        DailyLoginRewardType.Arcane => ResourceLocaHelper.LocalizeArcaneIconFirst(amount),
        DailyLoginRewardType.LevelUp => LocaProvider.Localize("levelup"),
        DailyLoginRewardType.Hourglass => ResourceLocaHelper.LocalizeHourglassIconFirst(CalendarHourglasses),
        _ => IsAttribute(type) ? $"{amount.ToNumberString()} {AttributeName(type)}" : null,
    };

    /// <summary>
    /// LifePotion must stay ahead of the IsRewardPotion arm, which matches it too and would work
    /// out a picture from its distance to StrengthPotion. By offset, StrengthPotion gives 11 and
    /// the value after it 12; a fruit two above FruitType1 gives 31 + 2 = 33.
    /// </summary>
    static ItemIdentifier? ItemOf(DailyLoginRewardType type) => type switch
    {
        DailyLoginRewardType.LifePotion => new ItemIdentifier(ItemType.Potion, LifePotionPicture),
        DailyLoginRewardType.Hourglass => new ItemIdentifier(ItemType.Hourglass, HourglassesPicture),
        _ when IsRewardPotion(type) => new ItemIdentifier(ItemType.Potion, FirstLargePotionPicture + (type - DailyLoginRewardType.StrengthPotion)),
        _ when IsFruit(type) => new ItemIdentifier(ItemType.Egg, FirstFruitPicture + (type - DailyLoginRewardType.FruitType1)),
        _ => null,
    };

    /// <summary>The amount of what is heaped up is only a size.</summary>
    static Sprite? IconOf(DailyLoginReward reward)
    {
        // LevelUp and the attribute bonuses share the plus icon; a type with no arm of its own
        // ends as null.
        return reward.Type switch
        {
            DailyLoginRewardType.Gold => Sized(IconProvider.GoldRewardSmall, IconProvider.GoldRewardMedium, IconProvider.GoldRewardBig),
            DailyLoginRewardType.Mushrooms => Sized(IconProvider.Mushrooms, IconProvider.MushroomsRewardMedium, IconProvider.MushroomsRewardBig),
            DailyLoginRewardType.XP => Sized(IconProvider.XPRewardSmall, IconProvider.XPRewardMedium, IconProvider.XPRewardBig),
            DailyLoginRewardType.Wood => Sized(IconProvider.Wood, IconProvider.WoodRewardMedium, IconProvider.WoodRewardBig),
            DailyLoginRewardType.Stone => Sized(IconProvider.Stone, IconProvider.StoneRewardMedium, IconProvider.StoneRewardBig),
            DailyLoginRewardType.Souls => Sized(IconProvider.Souls, IconProvider.SoulsRewardMedium, IconProvider.SoulsRewardBig),
            DailyLoginRewardType.Arcane => Sized(IconProvider.Arcane, IconProvider.ArcaneRewardMedium, IconProvider.ArcaneRewardBig),
            DailyLoginRewardType.Runes => Sized(IconProvider.RuneRewardSmall, IconProvider.RuneRewardMedium, IconProvider.RuneRewardBig),
            var type => type == DailyLoginRewardType.LevelUp || IsAttribute(type) ? IconProvider.PlusIcon : null,
        };

        // An amount of 1 is small and 2 is medium; anything else, 0 included, is big.
        Sprite Sized(Sprite small, Sprite medium, Sprite big) => reward.Amount switch { 1 => small, 2 => medium, _ => big };
    }

    /// <summary>
    /// A finished achievement stands for a full set of runes. From then on a rune door is replaced
    /// by gold, and a rune reward that still arrives is worded as coins.
    /// </summary>
    static bool HasAllRunes(GameModel model) => model.Achievements.IsFinished(AchievementType.IdleGameRuneEmperor);

    /// <summary>
    /// Both ends count, and the values between them must all be fruit, since ItemOf turns the
    /// distance from FruitType1 into a picture.
    /// </summary>
    static bool IsFruit(DailyLoginRewardType type) => type is >= DailyLoginRewardType.FruitType1 and <= DailyLoginRewardType.FruitType5;

    static bool IsAttribute(DailyLoginRewardType type) => type is >= DailyLoginRewardType.AttributBonusStrength and <= DailyLoginRewardType.AttributBonusLuck;

    /// <summary>
    /// Only meaningful after IsAttribute has said yes. AttributBonusStrength becomes attribute 0
    /// and the next value 1, so both enums must list the attributes in the same order.
    /// </summary>
    static string AttributeName(DailyLoginRewardType type) =>
        AttributeLocaHelper.GetAttributeText((AttributeType)(type - DailyLoginRewardType.AttributBonusStrength));
}
