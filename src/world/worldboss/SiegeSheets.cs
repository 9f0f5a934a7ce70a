/*
 * Turns the state of a hero's siege into named lines of numbers for the client. Each entry of the
 * list pairs a name with a writer, and the gate they share yields null unless the run in the
 * portal is the one entered. That gate lets the writers rely on the run and its rivals being set.
 * Fields have no labels, so their order and count carry the meaning; slots and offers are
 * therefore padded to a fixed length.
 */
namespace KestroGames.PracticeWorld;

/// <summary>The siege, from the character's first entry on: the client takes the first of these for the sign that he has entered.</summary>
sealed class SiegeSheets : Sheets
{
    const string Character = "wbcharacter", Tower = "wbtower", Upgrades = "wbupgrade", Store = "wbupgradestore", DailyChests = "wbdailychests";
    /// <summary>
    /// Must equal what one entry writes below: three numbers of kind plus two for a slot, three
    /// plus five for an offer. If they differ, the padding cuts off real fields or adds too many
    /// zeros.
    /// </summary>
    const int NumbersPerSlot = 5, NumbersPerOffer = 8;

    /// <summary>What a poll always brings: the client asks again every second until it hears of a change.</summary>
    public static readonly string[] Polled = [Character, Tower, Upgrades, Store, DailyChests];

    protected override IEnumerable<Sheet> List =>
    [
        Entered(Character, Own),
        Entered(Tower, siege => new TowerReport(siege).Tower),
        Entered(Upgrades, siege => Slots(siege.Catapult)),
        Entered(Store, Offers),
        Entered(DailyChests, siege => Wire.Numbers([.. siege.Chests.Ready.Select(count => (long)count)])),
        Entered("wbrankingfightermax", siege => Wire.Number(siege.Fallen.Count)),
        Entered("wbrankingworldmax", siege => Wire.Number(siege.Rivals!.IDs.Length + 1)),
        Entered("wbrankingworldbrackets", _ => SiegeBrackets.World.Sizes),
        // The client cuts the brackets to the number of worlds that it knows by then.
        Entered("wbrankinginternationalmax", siege => Wire.Number(WorldsAtWar.Count(siege.Me))),
        Entered("wbrankinginternationalbrackets", _ => SiegeBrackets.International.Sizes),
    ];

    static Sheet Entered(string name, Func<Siege, string> write) => new(name, me => me.Siege.IsEntered ? write(me.Siege) : null);

    /// <summary>Without a medal there is no rank.</summary>
    static string Own(Siege siege)
    {
        var shift = siege.Shift;
        double reference = siege.ReferenceDamage;
        Aim? aim = shift == null ? null : Aim.Now(siege, shift);
        double damage = aim?.DamagePerHour ?? 0;
        // Off the tower, the level is None and the interval, damage and end are 0. Damage per hour
        // divided by the reference gives the fight chests earned per hour, rounded.
        return Wire.Numbers(siege.Catalysts, siege.Medals, siege.Medals > 0 ? siege.Ranking().OwnRank : 0, (long)(shift?.Level ?? WbTowerLevel.None),
            aim?.Interval ?? 0, (long)Math.Ceiling(damage), (long)Math.Round(damage / reference), (long)reference, siege.Banners, siege.NextBanner,
            (long)siege.Chests.Fight, shift?.End ?? 0, shift?.HasSpecialAttackAt(siege.Moment) == true ? 1 : 0);
    }

    static string Slots(Catapult? catapult)
    {
        // The value is that of all steps together: attack speed at step 3, bound to one level, is
        // 3 * 1.5 * 1.5 = 6.75 percent and travels as 675.
        var slots = (catapult?.Slots ?? []).SelectMany(slot => (long[])[.. Kind(slot), slot.Step, Hundredths(slot.Value)]);
        return Wire.Numbers([catapult?.End ?? 0, catapult?.Durability ?? 0, .. Padded(slots, WorldBoss.UpgradeSlotsPerCatapult * NumbersPerSlot)]);
    }

    static string Offers(Siege siege)
    {
        // Unlike a slot, an offer tells the gain of a single step.
        var offers = (siege.Catapult?.Offers ?? []).SelectMany(offer => (long[])
        [
            .. Kind(offer), Hundredths(offer.ValuePerStep), offer.Gold(siege.Me.Character.Level).Amount, (long)RewardType.Gold,
            offer.Catalysts.Amount, offer.Mushrooms.Amount,
        ]);
        return Wire.Numbers([.. Padded(offers, WorldBoss.UpgradesInStore * NumbersPerOffer)]);
    }

    static long[] Kind(CatapultUpgrade upgrade) => [(long)upgrade.Effect, (long)upgrade.Condition, (long)upgrade.TowerLevel];

    static long Hundredths(double percent) => (long)Math.Round(percent * 100);

    /// <summary>
    /// Appends enough zeros for even an empty list, then cuts to the length.
    /// </summary>
    static IEnumerable<long> Padded(IEnumerable<long> numbers, int length) => numbers.Concat(new long[length]).Take(length);
}
