/*
 * Describes the tower and the fallen giants as fields joined by slashes. A level's crew is put
 * together from the strangers on it and, once he is off the ladder, the hero, who passes as one
 * more besieger under his own ID. The lookups of name, level and special attacks branch on that
 * ID.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Who stands on which level of the tower, as the client is told.</summary>
sealed class TowerReport(Siege siege)
{
    const int BestFighters = 10, MostSpecial = 3;

    readonly Besiegers besiegers = new(siege);

    /// <summary>
    /// Unbroken parts come first, then smaller crews; a tie goes to the higher level. With crews of
    /// 4, 2 and 3 and the middle part broken, the bottom is chosen.
    /// </summary>
    public WbTowerLevel EmptiestLevel => Giant.Levels.OrderBy(level => siege.Giant.PartAt(level).IsBroken).ThenBy(level => Crew(level).Count).First();

    /// <summary>The giant's level, then each level of the tower from the top.</summary>
    public string Tower => Write([siege.Giant.Level, .. Giant.Levels.SelectMany(Describe)]);

    /// <summary>The fallen giants whose numbers, counted from 1, lie around one.</summary>
    public string Fallen(int around, int reach) => Write(
        from fallen in siege.Fallen.Index()
        let number = fallen.Index + 1
        where Math.Abs((long)number - around) <= reach
        from field in (object[])[number, fallen.Item.Level, .. fallen.Item.Victors.SelectMany(id => new object[] { NameOf(id), id, LevelOf(id) })]
        select field);

    IEnumerable<object> Describe(WbTowerLevel level)
    {
        var crew = Crew(level);
        var best = crew.OrderByDescending(one => one.DamagePerSecond).Select(one => new object[] { LevelOf(one.ID), NameOf(one.ID) });
        var special = from one in crew
                      let attacks = SpecialAttacksInLastHour(one.ID)
                      where attacks > 0
                      orderby attacks descending
                      select new object[] { LevelOf(one.ID), NameOf(one.ID), attacks };
        // Always 34 fields: 5 numbers, 10 fighters of 2 fields and 3 of 3. The filler for an empty
        // place needs as many fields as a real entry, or all that follows shifts.
        return
        [
            crew.Count, (long)(crew.Sum(one => one.DamagePerSecond) * Balance.Hour), siege.Giant.PartLife, siege.Giant.PartAt(level).Life,
            crew.Count(one => one.HasSpecialAttack), .. Exactly(BestFighters, best, [0, "-"]), .. Exactly(MostSpecial, special, [0, "-", 0]),
        ];
    }

    List<Besieger> Crew(WbTowerLevel level)
    {
        // Strangers are taken at the last step they have fought, the hero at the present moment,
        // which may be some seconds later.
        List<Besieger> crew = [.. besiegers.OnLevel(level, siege.Fought)];
        if (siege.Shift is { } shift && shift.Level == level && shift.Arrival <= siege.Moment)
            crew.Add(new(Besieger.Hero, level, Aim.Now(siege, shift).DamagePerHour / Balance.Hour, shift.HasSpecialAttackAt(siege.Moment)));
        return crew;
    }

    /// <summary>
    /// The hero's ID comes only from a crew, and he joins one only during a shift, so the shift is
    /// not null here.
    /// </summary>
    int SpecialAttacksInLastHour(int id) => id == Besieger.Hero
        ? siege.Shift!.SpecialAttacks.Count(begun => begun > siege.Moment - Balance.Hour)
        : besiegers.SpecialAttacksInLastHour(id, siege.Fought);

    string NameOf(int id) => id == Besieger.Hero ? siege.Me.Character.Name : besiegers.Find(id).Name;

    int LevelOf(int id) => id == Besieger.Hero ? siege.Me.Character.Level : besiegers.Find(id).Level;

    static IEnumerable<object> Exactly(int count, IEnumerable<object[]> entries, object[] nobody) =>
        entries.Concat(Enumerable.Repeat(nobody, count)).Take(count).SelectMany(entry => entry);

    /// <summary>
    /// The invariant culture keeps the server's locale out of the numbers.
    /// </summary>
    static string Write(IEnumerable<object> fields) => Wire.Raw(string.Join('/', fields.Select(field => FormattableString.Invariant($"{field}"))));
}
