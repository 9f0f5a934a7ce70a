/*
 * Carries one record that serves two kinds of target, with an Apply method for each. One writes
 * the level, class, experience, price and stats of a tower companion, the other the four
 * underworld values of a unit. Both keep the target's present value wherever the record has null,
 * so a partly filled record changes just what it brings.
 */
namespace KestroGames.Varnquist.Network.Messages;

/// <summary>A tower companion, and with it a unit of the underworld.</summary>
public sealed class companionDataType : AComplexDataType
{
    /// <summary>
    /// The last field ends at byte 591, and 592 bytes make 148 entries of four. The gap between
    /// damagemax and price belongs to that length.
    /// </summary>
    public override int LongSize => 148;

    [MessageOrder(0, 3, 1)] public long? level;
    [MessageOrder(4, 7, 1)] public long? _class;
    [MessageOrder(8, 11, 1)] public long? exp;
    [MessageOrder(12, 15, 1)] public long? expnext;
    [MessageOrder(16, 35, 5)] public long?[]? attribut;
    [MessageOrder(36, 55, 5)] public long?[]? attributbonus;
    [MessageOrder(56, 75, 5)] public long?[]? attributbuyed;
    [MessageOrder(76, 79, 1)] public long? armor;
    [MessageOrder(80, 83, 1)] public long? damagemin;
    [MessageOrder(84, 87, 1)] public long? damagemax;
    [MessageOrder(568, 571, 1)] public long? price;
    [MessageOrder(572, 575, 1)] public long? underworldunitupgradelevel;
    [MessageOrder(576, 579, 1)] public long? underworldunitcount;
    [MessageOrder(580, 583, 1)] public long? underworldunitattribut;
    [MessageOrder(584, 587, 1)] public long? underworldunitlevel;
    [MessageOrder(588, 591, 1)] public long? extradungeon;

    public void Apply(Companion companion)
    {
        companion.Level = (int?)level ?? companion.Level;
        // A warrior becomes Bert here, while another class is taken as sent. Without a class the
        // old one stays.
        if (_class?.ToClass() is { } sent) companion.Class = sent == Class.Warrior ? Class.Bert : sent;
        companion.XP = exp ?? companion.XP;
        companion.XPNext = expnext ?? companion.XPNext;
        companion.Armor = armor ?? companion.Armor;
        companion.Price = (int?)price ?? companion.Price;

        var stats = companion.Stats;
        // Armor is kept twice, on the companion and in its stats, and both must be written.
        stats.Armor = armor ?? stats.Armor;
        stats.SetAttributes(attribut, attributbonus);
        stats.DamageMin = (int?)damagemin ?? stats.DamageMin;
        stats.DamageMax = (int?)damagemax ?? stats.DamageMax;
        // Comes after the last stat is set, so that the change is announced with the new values in
        // place.
        stats.Changed();
    }

    public void Apply(UnderworldUnit unit)
    {
        unit.UpgradeLevel = (int?)underworldunitupgradelevel ?? unit.UpgradeLevel;
        unit.Level = (int?)underworldunitlevel ?? unit.Level;
        unit.Attribute = (int?)underworldunitattribut ?? unit.Attribute;
        unit.Count = (int?)underworldunitcount ?? unit.Count;
    }
}
