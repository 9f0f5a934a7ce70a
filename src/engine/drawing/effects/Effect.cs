namespace KestroGames.Engine;

/// <summary>How pictures with a material are drawn. By default recoloured, which costs nothing once the look is kept.</summary>
abstract class Effect
{
    /// <summary>The recolouring for a material's values.</summary>
    public virtual ColorMatrix? Colors(Material material) => null;

    public virtual void Draw(in Drawing drawing, in Picture picture, Material material) => SpritePainter.Draw(drawing, picture);

    /// <summary>An image that fills its rectangle, seen only between two places from 0 to 1.</summary>
    protected static void DrawPart(in Drawing drawing, in Picture picture, float from, float to)
    {
        if (to <= from) return;
        drawing.Canvas.Save();
        drawing.Canvas.ClipRect(new(from <= 0 ? -drawing.Size.X : drawing.Size.X * from, -drawing.Size.Y,
            to >= 1 ? drawing.Size.X * 2 : drawing.Size.X * to, drawing.Size.Y * 2));
        SpritePainter.Draw(drawing, picture);
        drawing.Canvas.Restore();
    }
}

/// <summary>Nothing but other colours.</summary>
sealed class Recolour(Func<Material, ColorMatrix?> colors) : Effect
{
    public override ColorMatrix? Colors(Material material) => colors(material);
}

/// <summary>Adds light.</summary>
sealed class Additive : Effect
{
    public override void Draw(in Drawing drawing, in Picture picture, Material material) =>
        SpritePainter.Draw(drawing, picture with { Blend = SKBlendMode.Plus });
}
