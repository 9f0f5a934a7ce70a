/*
 * Builds text IDs and finished texts for the dungeon's buffs, floors and gems of fate. Buffs and
 * debuffs share one enum, split by number, and their IDs come from that number; themes and gem
 * effects go through tables, because their IDs do not follow the enum names. GetBuffTooltip joins
 * name, description and remaining time, while GetGemOfFateEffectText writes a heading and an
 * effect into the caller's builder. Methods that return an ID give an empty string where no such
 * text exists, so callers should test for it. Apart from the fixed tables there is no state.
 */
using System.Text;

namespace KestroGames.Varnquist.Loca;

/// <summary>Texts of the legendary dungeon: buffs and debuffs, floors, gems of fate.</summary>
public static class DotLocaHelper
{
    /// <summary>
    /// Types from this number on are debuffs, and their text IDs count from zero again: type 103
    /// has the name dot_debuff_name_3, type 7 has dot_buff_name_7. Renumbering the enum therefore
    /// changes which texts are found.
    /// </summary>
    const int FirstDebuff = 100;
    const string BuffColor = "#10CCFC", DebuffColor = "#BF5EFF";

    // ---- buffs

    public static string GetTooltipText(DungeonBuff buff) => GetBuffTooltip(buff.Type, buff.Power, buff.Duration, buff.OriginalDuration);
    /// <summary>
    /// An item on offer has a single duration, which stands as the full one; nothing has run off
    /// yet, so there is no line about remaining time.
    /// </summary>
    public static string GetBuffDescription(DungeonMerchantItem item) => GetDescription(item.Type, item.Power, item.Duration);

    /// <summary>
    /// The description names the original duration and the remark below it the remaining one. A
    /// buff of 5 rooms with 2 left is described with 5, followed by a line that says 2.
    /// </summary>
    public static string GetBuffTooltip(DungeonBuffType type, int power, int duration, int originalDuration)
    {
        bool isDebuff = (int)type >= FirstDebuff;
        string text = LocaProvider.Localize(GetBuffNameID(type)) + VQRichTextHelper.Break
            + GetDescription(type, power, originalDuration).Colorize(isDebuff ? DebuffColor : BuffColor)
            + Remark(DurationText(type, duration));
        // These two get a further remark about bosses on a line of its own, after the one about
        // the remaining time.
        return type is DungeonBuffType.BrokenArmor or DungeonBuffType.OneHitWonder ? text + Remark(LocaProvider.Localize("dot_buff_limitation_boss")) : text;

        static string Remark(string remark) => (VQRichTextHelper.Break + remark.Italic()).MakeWhite();
    }

    public static string GetBuffNameID(DungeonBuffType type) =>
        (int)type < FirstDebuff ? $"dot_buff_name_{(int)type}" : $"dot_debuff_name_{(int)type - FirstDebuff}";

    /// <summary>
    /// Buffs run off by different events, so the unit depends on the type; rooms are the default.
    /// </summary>
    static string DurationText(DungeonBuffType type, int duration)
    {
        // The switch binds tighter than the plus, so the prefix goes before whichever word is
        // chosen.
        string id = "dot_buff_active_" + type switch
        {
            DungeonBuffType.TrapDefuser => "trap",
            DungeonBuffType.Crowbar => "door",
            DungeonBuffType.Magnet => "fight",
            _ => "room",
        };
        // Just 1 takes the singular, which needs no value. Other counts, zero included, take the
        // ID with an "s": 3 left on a Crowbar looks up dot_buff_active_doors with "3".
        return duration == 1 ? LocaProvider.Localize(id) : LocaProvider.Localize(id + "s", duration.ToNumberString());
    }

    /// <summary>
    /// The values must stand in the order in which the text expects them. Debuffs pass duration,
    /// then strength, except OpenShoelace, which passes them the other way round. A debuff always
    /// gets a text looked up, whereas a buff without an entry in the switch below gives an empty
    /// string.
    /// </summary>
    public static string GetDescription(DungeonBuffType type, int power, int originalDuration)
    {
        string duration = originalDuration.ToNumberString();
        string strength = power.ToNumberString();
        if ((int)type >= FirstDebuff)
            return LocaProvider.Localize($"dot_debuff_description_{(int)type - FirstDebuff}",
                type == DungeonBuffType.OpenShoelace ? [strength, duration] : [duration, strength]);
        // Lists just the values a text uses, so Potion passes no duration and OneHitWonder no
        // strength. Null stands for a buff without a description, which is not the same as one
        // without values.
        string[]? values = type switch
        {
            DungeonBuffType.OneHitWonder or DungeonBuffType.TrapDefuser or DungeonBuffType.Crowbar => [duration],
            DungeonBuffType.Magnet => [duration, strength, "2"],
            DungeonBuffType.Potion => [strength],
            DungeonBuffType.Greed or DungeonBuffType.Masquerade or DungeonBuffType.HealOverTime => [duration, strength],
            _ => null,
        };
        return values == null ? "" : LocaProvider.Localize($"dot_buff_description_{(int)type}", values);
    }

    // ---- themes and floors

    public static string GetFloorBaseName(IADungeonType type) => Theme(type) is { } theme ? $"dot_{theme}_floor_" : "";

    /// <summary>Empty while no dungeon is announced.</summary>
    public static string GetSubtitleTextID(IADungeonType type) => Theme(type) is { } theme ? "dot_subtitle_" + theme : "";

    /// <summary>
    /// The word that IDs of a theme contain. Null covers the types without a theme, and both
    /// callers turn it into an empty string, so Birthday gives dot_bd_floor_ and dot_subtitle_bd,
    /// and an unlisted type gives "" twice.
    /// </summary>
    static string? Theme(IADungeonType type) => type switch
    {
        IADungeonType.Treat => "treat",
        IADungeonType.Vevuzu => "vevuzu",
        IADungeonType.Wizard => "wizard",
        IADungeonType.Birthday => "bd",
        IADungeonType.MMO => "mmo",
        IADungeonType.Cthulhu => "cth",
        IADungeonType.DragonTemple => "dt",
        IADungeonType.Holiday => "holidays",
        _ => null,
    };

    /// <summary>The debuff that the monsters of a floor leave behind.</summary>
    public static string GetFloorDebuffInfo(int floor)
    {
        var debuff = DotCast.FloorMishap(floor);
        // The inner lookup puts the debuff's name into the sentence. None must be caught before
        // it, since GetBuffNameID would make an ID from its number as well.
        return debuff == DungeonBuffType.None ? "" : LocaProvider.Localize("dot_debuff_monster", LocaProvider.Localize(GetBuffNameID(debuff)));
    }

    /// <summary>
    /// The break decides between one line and two, and matters in ultimate mode alone; otherwise
    /// the plain event name is returned.
    /// </summary>
    public static string GetModeTitle(bool isUltimate, bool withBreak)
    {
        string name = LocaProvider.Localize("event_name_dot");
        return isUltimate
            ? name + (withBreak ? VQRichTextHelper.Break : " ") + LocaProvider.Localize("ultimate_mode_name").Colorize(VQRichTextHelper.UltimateColor)
            : name;
    }

    /// <summary>In figures of equal width, so that it stands still while it runs.</summary>
    public static string GetCountdown(double seconds) => $"<mspace=0.6em>{TimeLocaHelper.LocalizeDuration(Math.Max(0, seconds))}</mspace>";

    // ---- gems of fate

    /// <summary>The middle of an effect's text IDs, and whether it exists as an advantage and as a disadvantage.</summary>
    static readonly Dictionary<DungeonGemOfFateEffect, (string Key, bool Positive, bool Negative)> effects = new()
    {
        [DungeonGemOfFateEffect.KeyChance] = ("keys", true, true),
        [DungeonGemOfFateEffect.FleeChance] = ("flee_chance", true, true),
        [DungeonGemOfFateEffect.FleeDamage] = ("flee_damage", true, true),
        [DungeonGemOfFateEffect.FleeKeyChance] = ("flee_key", true, false),
        [DungeonGemOfFateEffect.FleeDebuffChance] = ("flee_debuff", false, true),
        [DungeonGemOfFateEffect.BuffDuration] = ("buff_duration", true, true),
        [DungeonGemOfFateEffect.DebuffDuration] = ("debuff_duration", true, true),
        [DungeonGemOfFateEffect.DebuffTier2Chance] = ("debuff_tier_chance", false, true),
        [DungeonGemOfFateEffect.MonsterDamage] = ("monster_damage", true, true),
        [DungeonGemOfFateEffect.MonsterBuffChance] = ("monster_buff_chance", true, false),
        [DungeonGemOfFateEffect.MonsterDebuffChance] = ("monster_debuff_chance", false, true),
        [DungeonGemOfFateEffect.BarrelBuffChance] = ("barrel_buff", true, true),
        [DungeonGemOfFateEffect.BarrelBuffTier2Chance] = ("barrel_buff_tier", true, false),
        [DungeonGemOfFateEffect.HPDoorDamage] = ("hp_door_damage", true, true),
        [DungeonGemOfFateEffect.HPChestDamage] = ("hp_chest_damage", true, true),
        [DungeonGemOfFateEffect.TrapDamage] = ("trap", true, false),
        [DungeonGemOfFateEffect.StartLife] = ("hp", true, true),
        [DungeonGemOfFateEffect.ContainerExtraBuff] = ("container_extra_buff", true, false),
        [DungeonGemOfFateEffect.ItemChance] = ("item_chance", true, true),
        [DungeonGemOfFateEffect.HealingPower] = ("heal", true, true),
    };

    /// <summary>
    /// The ending of each text ID, kept in a table because it can differ from the enum name:
    /// CursedTraps is curse_traps. These effects have a single text, with no variant for advantage
    /// or disadvantage.
    /// </summary>
    static readonly Dictionary<DungeonGemOfFateGenerationEffect, string> generationEffects = new()
    {
        [DungeonGemOfFateGenerationEffect.WeakerMonster] = "weaker_monster",
        [DungeonGemOfFateGenerationEffect.StrongerMonster] = "stronger_monster",
        [DungeonGemOfFateGenerationEffect.MoreTraps] = "more_traps",
        [DungeonGemOfFateGenerationEffect.MoreHpChests] = "more_hp_chests",
        [DungeonGemOfFateGenerationEffect.MoreHpDoors] = "more_hp_doors",
        [DungeonGemOfFateGenerationEffect.LessHpDoors] = "less_hp_doors",
        [DungeonGemOfFateGenerationEffect.MoreDebuffChests] = "more_debuff_chests",
        [DungeonGemOfFateGenerationEffect.MoreDebuffDoors] = "more_debuff_doors",
        [DungeonGemOfFateGenerationEffect.LessDebuffDoors] = "less_debuff_doors",
        [DungeonGemOfFateGenerationEffect.EpicDoors] = "epic_doors",
        [DungeonGemOfFateGenerationEffect.AjarDoors] = "ajar_doors",
        [DungeonGemOfFateGenerationEffect.DoubleLockedDoors] = "double_locked_doors",
        [DungeonGemOfFateGenerationEffect.MoreUnknownRooms] = "more_unknown_rooms",
        [DungeonGemOfFateGenerationEffect.LessUnknownRooms] = "less_unknown_rooms",
        [DungeonGemOfFateGenerationEffect.AlwaysTraps] = "always_traps",
        [DungeonGemOfFateGenerationEffect.AlwaysLocked] = "always_locked",
        [DungeonGemOfFateGenerationEffect.MonsterDoors] = "monster_doors",
        [DungeonGemOfFateGenerationEffect.NoEpicChests] = "no_epic_chests",
        [DungeonGemOfFateGenerationEffect.CursedTraps] = "curse_traps",
    };

    /// <summary>
    /// The number is padded to two digits, so gem 7 becomes gof_name_07.
    /// </summary>
    public static string GetGemOfFateNameKey(DungeonGemOfFate type) => type == DungeonGemOfFate.None ? "" : $"gof_name_{(int)type:00}";

    /// <summary>
    /// An effect missing from the table comes back as a default tuple with both flags false, so it
    /// fails the pattern just as one without an advantage does. KeyChance gives
    /// gof_effect_keys_pos, FleeDebuffChance gives "".
    /// </summary>
    public static string GetGemOfFatePositiveEffectKey(DungeonGemOfFateEffect type) =>
        effects.GetValueOrDefault(type) is { Positive: true, Key: var key } ? $"gof_effect_{key}_pos" : "";

    /// <summary>
    /// The counterpart for disadvantages: FleeDebuffChance gives gof_effect_flee_debuff_neg,
    /// FleeKeyChance gives "".
    /// </summary>
    public static string GetGemOfFateNegativeEffectKey(DungeonGemOfFateEffect type) =>
        effects.GetValueOrDefault(type) is { Negative: true, Key: var key } ? $"gof_effect_{key}_neg" : "";

    public static string GetGemOfFateGenerationEffectKey(DungeonGemOfFateGenerationEffect type) =>
        generationEffects.TryGetValue(type, out string? key) ? "gof_effect_" + key : "";

    /// <summary>
    /// The choice of text already says whether the value helps or harms, so the sign is dropped:
    /// -15 is shown as 15. The effect should exist on the side asked for, as otherwise an empty ID
    /// is looked up.
    /// </summary>
    public static string GetGemOfFateEffectDescription(DungeonGemOfFateEffect effect, bool isPositive, int value) =>
        LocaProvider.Localize(isPositive ? GetGemOfFatePositiveEffectKey(effect) : GetGemOfFateNegativeEffectKey(effect), Math.Abs(value).ToNumberString());

    /// <summary>An advantage or disadvantage; where the gem has none of that kind, it changes the dungeon itself.</summary>
    public static void GetGemOfFateEffectText(StringBuilder text, GemOfFateData gemOfFate, bool isPositive)
    {
        // The side picks effect and value together, so that a value is not paired with the effect
        // of the other side.
        var (effect, value) = isPositive ? (gemOfFate.PositiveEffect, gemOfFate.PositiveValue) : (gemOfFate.NegativeEffect, gemOfFate.NegativeValue);
        string heading = LocaProvider.Localize(isPositive ? "advantage" : "disadvantage").WithColon() + " ";
        // The builder is cleared first, so whatever the caller had in it is lost and it can be
        // reused from gem to gem. None on this side means that GenEffect supplies the text, which
        // takes no value.
        text.Clear().Append(heading.Bold().Colorize(VQRichTextHelper.InfoColor)).Append(effect == DungeonGemOfFateEffect.None
            ? LocaProvider.Localize(GetGemOfFateGenerationEffectKey(gemOfFate.GenEffect))
            : GetGemOfFateEffectDescription(effect, isPositive, value));
    }
}
