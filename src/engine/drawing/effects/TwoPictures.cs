namespace KestroGames.Engine;

/// <summary>One sprite over another, each in its own tint.</summary>
sealed class TwoSprites : Effect
{
    public override void Draw(in Drawing drawing, in Picture picture, Material material)
    {
        Draw(drawing, picture, material.Get<Sprite?>("_MainTex") ?? picture.Sprite, material.GetColor("_FirstTintColor"));
        if (material.Get<Sprite?>("_SecondTex") is { } second) Draw(drawing, picture, second, material.GetColor("_SecondTintColor"));
    }

    static void Draw(in Drawing drawing, in Picture picture, Sprite sprite, in Color tint) => SpritePainter.Draw(drawing,
        picture with { Sprite = sprite, Colors = ColorMatrix.Join(picture.Colors, ColorMatrix.Tint(tint)), Alpha = picture.Alpha * Math.Clamp(tint.A, 0, 1) });
}

/// <summary>Changes from the image's sprite into another.</summary>
sealed class Fade : Effect
{
    public override ColorMatrix? Colors(Material material) => ColorMatrix.Tint(new Color(1, 1, 1) * material.GetFloat("_Val"));

    public override void Draw(in Drawing drawing, in Picture picture, Material material)
    {
        float share = Math.Clamp(material.GetFloat("_Value"), 0, 1);
        var target = material.Get<Sprite?>("_TargetTex");
        // The old picture stays whole until the new one covers half of it, or the ground would shine through both.
        SpritePainter.Draw(drawing, picture with { Alpha = picture.Alpha * (target == null ? 1 - share : MathF.Min(1, 2 - 2 * share)) });
        if (target != null) SpritePainter.Draw(drawing, picture with { Sprite = target, Alpha = picture.Alpha * share });
    }
}
