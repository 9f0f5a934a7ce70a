/*
 * Rolls the snacks on offer and turns a chosen one into changes to a fight. Draw picks a free kind
 * and leaves the numbers to Of, while OfDay computes the daily bonus from the day alone. Lift
 * passes the hero's fighter through Feed and the gold through Sweeten, first for his snack and
 * then for the bonus, so percentages compound: 20 and 10 percent turn 100 coins into 132.
 */
using static KestroGames.Varnquist.Models.GuildTournamentSnackType;

namespace KestroGames.PracticeWorld;

/// <summary>Something from the trolley, which acts in the tournament's next fights.</summary>
/// <param name="Fights">How many it lasts.</param>
/// <param name="Power">In percent.</param>
/// <param name="Cost">In tickets, or as many mushrooms.</param>
sealed record Snack(GuildTournamentSnackType Type, bool IsEpic, int Fights, int Power, int Cost)
{
    /// <summary>
    /// OfDay and the developer's word take 1 to this number as kinds, so ProteinShake has to stay
    /// the highest.
    /// </summary>
    public const int Kinds = (int)ProteinShake;

    const int LeastFights = 4, MostFights = 8, LeastPower = 10, MostPower = 20, OneEpicIn = 8;

    /// <summary>From so many fights on it costs a second ticket.</summary>
    const int DearFights = 7;

    /// <summary>
    /// Its 0 fights keep Lift.Effects empty, which silences the day's bonus too.
    /// </summary>
    public static Snack None { get; } = new(Invalid, false, 0, 0, 0);

    /// <summary>Of none of the kinds that lie on the trolley already.</summary>
    public static Snack Draw(Random random, IEnumerable<Snack> beside)
    {
        // Lift passes all its trays, so the snack being replaced cannot come straight back either.
        // At least one kind must be left over, or the pick below fails.
        var kinds = Enum.GetValues<GuildTournamentSnackType>().Except([Invalid, .. beside.Select(snack => snack.Type)]).ToArray();
        return Of(kinds[random.Next(kinds.Length)], isEpic: random.Next(OneEpicIn) == 0, random);
    }

    public static Snack Of(GuildTournamentSnackType type, bool isEpic, Random random)
    {
        // Next leaves out its upper bound, hence the + 1: 4 to 8 fights, and 10 to 20 percent.
        int fights = random.Next(LeastFights, MostFights + 1);
        int power = random.Next(LeastPower, MostPower + 1);
        // An epic snack doubles its power, not its fights, and costs 2 however short it is; a
        // plain one costs 1 up to 6 fights.
        return new(type, isEpic, fights, isEpic ? 2 * power : power, isEpic || fights >= DearFights ? 2 : 1);
    }

    /// <summary>The chalk board's bonus goes through all kinds, in three strengths.</summary>
    public static Snack OfDay(long day)
    {
        const int Stride = 5, Strengths = 3, PowerStep = 5;
        // The 1 + keeps the kind above 0. All kinds get their turn only while Stride and Kinds
        // share no factor. Days with remainder 0, 1 and 2 give 5, 10 and 15 percent.
        return new((GuildTournamentSnackType)(1 + day * Stride % Kinds), false, 1, PowerStep * (int)(1 + day % Strengths), 0);
    }

    public bool IsLike(Snack other) => Type == other.Type && IsEpic == other.IsEpic;

    public double Sweeten(double coins) => Type == ChocolateCoin ? Raised(coins) : coins;

    /// <summary>
    /// Works on copies, so the hero's own fighter stays as it was. Resistances and the two bonuses
    /// grow by Power as points, the rest by percent.
    /// </summary>
    public Fighter Feed(Fighter eater) => Type switch
    {
        ChocoChillis => Charge(eater, ElementalType.Fire),
        PeppermintChocolate => Charge(eater, ElementalType.Ice),
        ElectroShock => Charge(eater, ElementalType.Lightning),
        ChiliIce => eater with { Resistance = eater.Resistance + new Elements(Power, Power, 0) },
        MagicGum => eater with { Resistance = eater.Resistance + new Elements(Power, 0, Power) },
        MintGum => eater with { Resistance = eater.Resistance + new Elements(0, Power, Power) },
        BeerBiscuits => Raise(eater, type => type == eater.Values.MainAttribute),
        GingerBreadHeart => Raise(eater, type => type == AttributeType.Constitution) with { Life = (long)Raised(eater.Life) },
        FortuneCookie => Raise(eater, type => type == AttributeType.Luck),
        Spinach => eater with { CriticalBonus = eater.CriticalBonus + Power },
        StoneBuiscuit => eater with { ReductionBonus = eater.ReductionBonus + Power },
        GranolaBar => Raise(eater, type => type < AttributeType.Constitution && type != eater.Values.MainAttribute),
        ProteinShake => eater with { Damage = Raised(eater.Damage), SecondDamage = Raised(eater.SecondDamage) },
        _ => eater,
    };

    /// <summary>Whatever element the weapons' runes had turns into this one.</summary>
    Fighter Charge(Fighter eater, ElementalType element)
    {
        return eater with { ElementalDamage = Charged(eater.ElementalDamage), SecondElementalDamage = Charged(eater.SecondElementalDamage) };

        // Runes of 10 fire and 5 ice with a Power of 15 become 30 of the one element; a weapon
        // without a rune gets the bare Power.
        Elements Charged(Elements rune) => Elements.Of(element, rune.Fire + rune.Ice + rune.Lightning + Power);
    }

    /// <summary>
    /// The position in Attribute is read as the AttributeType. Fractions are cut off: 105 raised by
    /// 10 percent is 115.
    /// </summary>
    Fighter Raise(Fighter eater, Func<AttributeType, bool> isMeant) =>
        eater with { Attribute = [.. eater.Attribute.Select((points, type) => isMeant((AttributeType)type) ? (long)Raised(points) : points)] };

    double Raised(double value) => value * (100 + Power) / 100;

    (int Min, int Max) Raised((int Min, int Max) range) => ((int)Math.Round(Raised(range.Min)), (int)Math.Round(Raised(range.Max)));
}
