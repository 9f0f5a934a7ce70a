namespace KestroGames.Content;

/// <summary>Anything with a face. Feet stand on y = 0, it looks to the left; what it shares with others lies in the parts of this class.</summary>
abstract partial class Creature(Figure figure) : Sketch(figure)
{
    Mood? mood;
    ItemStyle? style;

    public Mood Mood { get => mood ??= Dice.Pick("mood", Mood.All); set => mood = value; }

    /// <summary>Metal, trim and cloth of whatever it wears and carries.</summary>
    public ItemStyle Style { get => style ??= Dice.Pick("style", ItemStyle.Common); set => style = value; }

    protected Weapons Weapons => new(Figure) { Style = Style };

    protected double Hover { set => Figure.Hover = value; }
    protected double ShadowStrength { set => Figure.ShadowStrength = value; }

    protected void Jewel(double x, double y, double radius, uint colour) => Weapons.Jewel(x, y, radius, colour);
}
