namespace KestroGames.Content;

/// <summary>An item in its colours and rank. Lengths are design units: an item is 300 to 400 long.</summary>
abstract partial class ItemSketch(Figure figure) : Sketch(figure)
{
    public ItemStyle Style { get; init; } = ItemStyle.Common[0];
    public Rank Rank { get; init; }

    /// <summary>Dice of the item's own, when it should not change with whoever holds it.</summary>
    public Dice? Own { get; init; }

    protected override Dice Dice => Own ?? base.Dice;

    protected bool IsSpecial => Rank != Rank.Common;

    /// <summary>Somebody holds it: the glow that fills an item's square would end at the edge of his picture.</summary>
    public bool IsHeld { get; init; }

    /// <summary>The item's emblem, picked once by its dice.</summary>
    protected void Sign(double x, double y, double radius) => new Emblems(Figure) { Style = Style }.Draw(Dice.Below("emblem", Emblems.Count), x, y, radius);

    /// <summary>Wood, leather and fur take on a little of the item's colour, so that one can tell the five of a kind apart.</summary>
    protected SKColor Dyed(uint natural) => Hex(natural).Mix(Hex(Style.Accent), .38);
}
