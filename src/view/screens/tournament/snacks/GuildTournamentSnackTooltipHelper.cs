using static KestroGames.Varnquist.Models.GuildTournamentSnackType;

namespace KestroGames.Varnquist.View.Components;

/// <summary>Writes what a snack does, and compares the own character's figures with and without it.</summary>
public static class GuildTournamentSnackTooltipHelper
{
    const int MostDamage = CharacterHelper.ElementalDamageMax, MostResistance = CharacterHelper.ElementalResistanceMax;
    const int SmallSize = 85, LongestFullDamage = 999, FramesBetweenUpdates = 9;
    const float EmsPerLetter = 0.65f, WidestNameColumn = 18;

    /// <summary>A figure before and after, as texts.</summary>
    sealed record Line(string Name, string Before, string After);

    static readonly ElementalType[] elements = [ElementalType.Fire, ElementalType.Ice, ElementalType.Lightning];

    static GameModel Model => GameModelManager.CurrentGameModel;

    public static void SetSnackTooltip(ToolTip toolTip, GuildTournamentSnack snack, bool isInActiveSnackSlot)
    {
        string title = Text(GuildTournamentLocaHelper.GetSnackTitleTextID(snack.Type));
        toolTip.Type = snack.IsActive ? ToolTipType.Header : ToolTipType.Plain;
        toolTip.UseTextHeader = true;
        // A tray is restocked under the pointer that has just bought from it.
        toolTip.Updateable = true;
        toolTip.UpdateRate = FramesBetweenUpdates;
        toolTip.GetText = () => snack.IsActive ? GetTooltipText(snack, Model.Players.Own) : Text("gt_active_snack_slot_free_tooltip");
        toolTip.HeaderTextID = isInActiveSnackSlot ? $"{Text("gt_active_snack_title").Bold().MakeYellow()}<br>{title}" : title;
    }

    public static string GetTooltipText(GuildTournamentSnack snack, Player player)
    {
        var bonus = snack with { Type = Model.GuildTournament.BonusEffectType, Power = Model.GuildTournament.BonusEffectPower };
        string text = GetDescriptionText(snack, player) + GetComparisonBlock(snack, player);
        if (bonus is { Power: > 0, Type: not Invalid })
            text += $"\n{Text("gt_bonus_effect")}\n".MakeGreen() + GetDescriptionText(bonus, player) + GetComparisonBlock(bonus, player) + "\n";
        return text + Text("gt_snack_duration", Plain(snack.Amount).Bold().MakeYellow());
    }

    public static string GetDescriptionText(GuildTournamentSnack snack, Player player)
    {
        string id = GuildTournamentLocaHelper.GetSnackDescriptionTextID(snack.Type);
        string power = Plain(snack.Power);
        return snack.Type switch
        {
            ChocoChillis or PeppermintChocolate or ElectroShock => $"{Text(id, power)} {UpTo(MostDamage)}",
            ChiliIce or MagicGum or MintGum => Text(id, power, UpTo(MostResistance), power, UpTo(MostResistance)),
            BeerBiscuits => Text(id, NameOf(player.Character.MainAttribute), power),
            GranolaBar => Text(id, [.. OffAttributes(player).Select(NameOf), power]),
            _ => Text(id, power),
        };

        static string UpTo(int percent) => $"({Text("up_to", Percent(percent))})";
    }

    static string GetComparisonBlock(GuildTournamentSnack snack, Player player)
    {
        return snack.Type switch
        {
            ChocoChillis => EachWeapon(isSecondary => Conversion(snack, player, isSecondary, ElementalType.Fire)),
            PeppermintChocolate => EachWeapon(isSecondary => Conversion(snack, player, isSecondary, ElementalType.Ice)),
            ElectroShock => EachWeapon(isSecondary => Conversion(snack, player, isSecondary, ElementalType.Lightning)),
            ChiliIce => Resistances(ElementalType.Fire, ElementalType.Ice),
            MagicGum => Resistances(ElementalType.Fire, ElementalType.Lightning),
            MintGum => Resistances(ElementalType.Lightning, ElementalType.Ice),
            BeerBiscuits => Attributes(player.Character.MainAttribute),
            GingerBreadHeart => Attributes(AttributeType.Constitution),
            FortuneCookie => Attributes(AttributeType.Luck),
            Spinach => Block(CriticalDamage(CalculatedStats.GetOwnTotalCriticalDamageBonus(Model, player))),
            StoneBuiscuit => Block(Flat("max_damage_reduction", CalculatedStats.GetDamageReductionMax(player.Character.Class), int.MaxValue)),
            GranolaBar => Attributes(OffAttributes(player)),
            ProteinShake => EachWeapon(isSecondary => Layout(Damage(snack, player, isSecondary), nameColumn: 0)),
            _ => "\n",
        };

        string EachWeapon(Func<bool, string> line) => string.Concat((player.Character.Class.HasTwoWeapons() ? (bool[])[false, true] : [false])
            .Select(isSecondary => $"\n{WeaponName(player, isSecondary)}\n{line(isSecondary)}\n"));

        string Resistances(params ElementalType[] types) => $"\n{Text("damage_reduction").WithColon()}".MakeYellow() + Block([.. types.Select(type =>
            Flat($"elemental_resistance_{Word(type)}", GuildTournamentTools.GetElementalReductionBonus(player, type), MostResistance))]);

        string Attributes(params AttributeType[] types) => Block([.. from type in types
            let total = player.Stats.GetTotalAttribute(type)
            select new Line(NameOf(type), total.ToNumberString(), ((long)(total * FactorOf(snack))).ToNumberString())]);

        Line Flat(string nameID, long percent, long limit) => new(Text(nameID), Percent(percent), Percent(Math.Min(percent + snack.Power, limit)));

        Line CriticalDamage(float percent) => new(Text("critical_hit_damage_bonus"), Fine(percent), Fine(percent + snack.Power));

        static string Fine(float percent) => VQRichTextHelper.ToSize(percent.ToPercentString(signed: false), SmallSize);
    }

    /// <summary>Several lines have their figures in a column.</summary>
    static string Block(params Line[] lines) =>
        $"\n{string.Join('\n', lines.Select(line => Layout(line, lines.Length > 1 ? lines.Max(any => any.Name.Length) : 0)))}\n";

    static string Layout(Line line, int nameColumn)
    {
        string name = VQRichTextHelper.ToAdjustedSize(line.Name, (27, 37), (65, 100));
        string gap = nameColumn > 0 ? FormattableString.Invariant($"<pos={MathF.Min(nameColumn * EmsPerLetter, WidestNameColumn)}em>") : " <space=1em> ";
        return $"{name}{gap}{line.Before} {TextIcons.TooltipArrow} {line.After.MakeGreen()}".MakeYellow();
    }

    static Line Damage(GuildTournamentSnack snack, Player player, bool isSecondary)
    {
        var weapon = player.Inventory.GetWeapon(isSecondary);
        int min = weapon?.MinDamage ?? 0;
        int max = weapon?.MaxDamage ?? 0;
        if (max == 0) CalculatedStats.GetUnarmedDamage(player.Character.Class, isSecondary, (int)player.Character.Level, out min, out max);
        return new(Text("damage"), Range(min, max), Range(Round(min * FactorOf(snack)), Round(max * FactorOf(snack))));

        string Range(int from, int to) => VQRichTextHelper.ToSize(
            $"{from.ToNumberString()}-{to.ToNumberString()} (~{Round((from + to) * 0.5f).ToNumberString()})", max > LongestFullDamage ? SmallSize : 100);

        static int Round(float value) => (int)MathF.Round(value);
    }

    /// <summary>From the element of the weapon's rune, if it has another, to the snack's.</summary>
    static string Conversion(GuildTournamentSnack snack, Player player, bool isSecondary, ElementalType target)
    {
        var source = elements.FirstOrDefault(element => element != target && DamageOf(element) > 0, target);
        string after = Percent(Math.Min(DamageOf(source) + snack.Power, MostDamage));
        return $"{Name(source)} {Percent(DamageOf(source))} {TextIcons.TooltipArrow} {Name(target)} {after.MakeGreen()}".MakeYellow();

        long DamageOf(ElementalType element) => GuildTournamentTools.GetElementalDamage(player, element, isSecondary);

        static string Name(ElementalType element) =>
            VQRichTextHelper.ToAdjustedSize(Text($"elemental_damage_{Word(element)}"), (13, 20), (70, 100), doAdjust: ScreenManager.IsPortrait);
    }

    static string WeaponName(Player player, bool isSecondary)
    {
        string name = player.Inventory.GetWeapon(isSecondary) is { Type: ItemType.Weapon } weapon
            ? LocaProvider.Localize(ItemLocaHelper.ItemNameTextID(weapon.Identifier), LocaSettings.FirstPart)
            : Text("fists");
        return VQRichTextHelper.ToAdjustedSize(name, (35, 36), (80, 100)).MakeWhite();
    }

    static AttributeType[] OffAttributes(Player player) => player.Character.MainAttribute switch
    {
        AttributeType.Strength => [AttributeType.Dexterity, AttributeType.Intelligence],
        AttributeType.Dexterity => [AttributeType.Intelligence, AttributeType.Strength],
        _ => [AttributeType.Dexterity, AttributeType.Strength],
    };

    static float FactorOf(GuildTournamentSnack snack) => snack.Power / 100f + 1;
    static string NameOf(AttributeType type) => Text(AttributeLocaHelper.GetAttributeTextID(type));
    static string Word(ElementalType element) => element.ToString().ToLowerInvariant();
    static string Percent(long percent) => ((int)percent).ToPercentString(signed: false);
    static string Plain(long number) => number.ToString(CultureInfo.InvariantCulture);
    static string Text(string id, params string[] values) => LocaProvider.Localize(id, values);
}
