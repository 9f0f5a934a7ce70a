namespace KestroGames.Engine;

/// <summary>One sprite over another, each in its own tint.</summary>
sealed class TwoSprites : Effect
{
    public override void Draw(in Drawing drawing, in Picture picture, Material material)
    {
        var first = picture with { Sprite = material.Get<Sprite?>("_MainTex") ?? picture.Sprite };
        SpritePainter.Draw(drawing, first.Tinted(material.GetColor("_FirstTintColor")));
        if (material.Get<Sprite?>("_SecondTex") is { } second)
            SpritePainter.Draw(drawing, (picture with { Sprite = second }).Tinted(material.GetColor("_SecondTintColor")));
    }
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
