namespace KestroGames.Content;

/// <summary>What belongs into an empty slot, like a stain where it used to lie: "emptyslot/weapon/2" is type and class.</summary>
[Draws("emptyslot")]
sealed class EmptySlots : RuledPainter
{
    const float Strength = .5f, Lightness = .22f;

    public override IEnumerable<string> Examples => from type in (string[])["weapon", "armor", "shoes", "gloves", "helmet", "belt", "shield", "necklace", "ring", "talisman"]
                                                    from line in type is "shield" or "necklace" or "ring" or "talisman" ? (int[])[1] : [1, 2, 3]
                                                    select $"emptyslot/{type}/{line}";

    public override SKSizeI Size(ArtName name) => For(ItemOf(name)).Size(ItemOf(name));

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        using var brown = SKColorFilter.CreateColorMatrix(
        [
            .3f * Lightness, .6f * Lightness, .1f * Lightness, 0, .24f,
            .3f * Lightness, .6f * Lightness, .1f * Lightness, 0, .14f,
            .3f * Lightness, .6f * Lightness, .1f * Lightness, 0, .07f,
            0, 0, 0, Strength, 0,
        ]);
        using var paint = new SKPaint { ColorFilter = brown };
        canvas.SaveLayer(paint);
        For(ItemOf(name)).Paint(canvas, ItemOf(name));
        canvas.Restore();
    }

    static ArtName ItemOf(ArtName name) => new($"item/{name[1]}/{name.Number(2, 1)}/1/1");
}
