namespace KestroGames.PracticeWorld;

/// <summary>Bert, Mark and Kunigunde. They have the hero's level, potions and bonuses, and wear what they are given.</summary>
sealed class Companions : Part, IHoldsItems, IWritesTower
{
    /// <summary>Of a typical hero's attributes, before equipment.</summary>
    const double Strength = 0.6;

    /// <summary>The client knows a companion by a combatant id below 1; these are no monster's.</summary>
    const int FirstID = -100_001;

    static readonly CompanionType[] All = [CompanionType.Bert, CompanionType.Mark, CompanionType.Kunigunde];

    /// <summary>For each of them by slot; empty until they have joined.</summary>
    public Item?[][] Worn { get; set; } = [];

    public bool HaveJoined => Worn.Length > 0;

    /// <summary>In the order in which they fight; nobody until they have joined.</summary>
    public IReadOnlyList<Fighter> Fighters => [.. All.Take(Worn.Length).Select((who, index) => FiguresOf(index).Fighter with
    {
        ID = FirstID - index,
        Name = TextFiles.Find(Me.Settings.Language, $"companion_name_{index + 1}")!,
        Race = PlayerHelper.GetCompanionFolk(who),
        Gender = PlayerHelper.GetCompanionGender(who),
    })];

    public static Class AnyClass(Random random) => PlayerHelper.GetCompanionClass(All[random.Next(All.Length)]);

    /// <summary>From now on the client is sent the tower's record, which also opens the tower.</summary>
    public void Join()
    {
        if (!HaveJoined) Worn = [.. All.Select(_ => new Item?[Bags.WornSlots])];
    }

    public Slot? SlotAt(DragDropArea area, int index)
    {
        if (!HaveJoined || !area.TryGetCompanionType(out var who) || !who.IsTowerCompanion()) return null;
        return new Slot(area, Worn[Array.IndexOf(All, who)], index, PlayerHelper.GetCompanionClass(who));
    }

    public void Write(towersaveDataType tower)
    {
        for (int index = 0; index < Worn.Length; index++) FiguresOf(index).Write(tower.companion![index]!);
    }

    Figures FiguresOf(int index)
    {
        var own = PlayerHelper.GetCompanionClass(All[index]);
        int level = Me.Character.Level;
        return new Figures(own, level, Foes.TypicalAttributes(own, level, Strength), Worn[index], Me.Character.Potions, Me.Bonuses, isCompanion: true);
    }
}

partial class Hero
{
    public Companions Companions => Part<Companions>();
}

partial class Blessings
{
    /// <summary>The three join at once, without the tower's key.</summary>
    [Word] void Companions(Hero me, long number) => me.Companions.Join();
}
