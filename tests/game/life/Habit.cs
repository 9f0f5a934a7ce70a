using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>What a <see cref="DailyPlayer"/> does in one feature. He reads the world's state, and changes it by commands alone.</summary>
abstract class Habit(DailyPlayer player)
{
    public Courier Courier { get; } = new(player.Me);

    public string Name => GetType().Name.Replace(nameof(Habit), "");

    protected DailyPlayer Player => player;
    protected Hero Me => player.Me;
    protected Purse Purse => Me.Purse;
    protected int Level => Me.Character.Level;
    protected long Now => Me.Realm.Now;

    /// <summary>What lies in the backpack and the chest, each with the area and the number by which a command names it.</summary>
    protected IEnumerable<(Item Item, DragDropArea Area, int Slot)> Carried =>
        from index in Enumerable.Range(0, Me.Bags.Backpack.Length)
        let item = Me.Bags.Backpack[index]
        where item != null
        select index < Bags.BackpackSlots ? (item, DragDropArea.Backpack, index + 1) : (item, DragDropArea.FortressChest, index + 1 - Bags.BackpackSlots);

    /// <summary>Does what is due now, which often is nothing.</summary>
    public abstract void Visit();

    protected void Send<T>(params object[] parameters) where T : Command, new() => Courier.Send<T>(parameters);

    protected bool IsOn(CurrentEventType kind, int fromLevel) => Level >= fromLevel && Me.PhaseOf(kind) == EventPhase.Open;
}
