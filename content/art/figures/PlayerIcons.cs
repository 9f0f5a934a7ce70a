/*
 * Paints square icons for classes, races and mounts from the words of an art name. Size picks the
 * canvas and Paint picks the painter from the same words, so a new kind of name must be handled in
 * both. Signs, class faces and race faces share Disc for their gold frame; mounts are painted
 * without one.
 */
namespace KestroGames.Content;

/// <summary>
/// Small signs of what a player is: "classicon/3" and "classicon/3/large" on a gold disc, "classicon/3/face", "folk/orc/female", "mount/evil/4".
/// </summary>
[Draws("classicon", "folk", "mount")]
sealed class PlayerIcons : RuledPainter
{
    const int Small = 128, Large = 256, MountSide = 512;

    protected override IEnumerable<string> MoreWords => ["folk", "male", "female", "mount", "good", "evil", .. Enum.GetNames<Race>()];

    /// <summary>
    /// The cast gives the collection expression a type, without which SelectMany could not infer
    /// its result.
    /// </summary>
    public override IEnumerable<string> Examples => Enumerable.Range(1, ClassFigures.Count).SelectMany(number => (string[])[$"classicon/{number}/large",
        $"classicon/{number}/face"]);

    /// <summary>
    /// Indexed by class number minus 1, so class 1 uses the first entry. The table holds eleven
    /// colours; a twelfth class would run past the end.
    /// </summary>
    static readonly uint[] ClassColours = [0x3F7FB8, 0x7A58CC, 0x2F8F68, 0x56608C, 0xE4722A, 0xC23A2E, 0xA07A42, 0x78A234, 0xD8589A, 0x46B48C, 0xF0C042];
    /// <summary>
    /// Indexed by the numeric value of Race, so the eight entries must follow the enum's order, and
    /// a new race needs a colour here.
    /// </summary>
    static readonly uint[] RaceColours = [0x5E86A6, 0x86A05E, 0xA6784E, 0x9A6A8A, 0x8A8A5A, 0x5A5A86, 0x6E8A7A, 0x8A4A3E];

    public override SKSizeI Size(ArtName name) =>
        name.Word == "mount" ? new(MountSide, MountSide) : name.Word == "folk" || name.Count > 2 ? new(Large, Large) : new(Small, Small);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        // Words are compared with one value only: a mount that is not "evil" is good, and a folk
        // face that is not "female" is male.
        if (name.Word == "mount") Mounts.Create(name[1] == "evil", name.Number(2, 1)).DrawIn(canvas, new SKRect(10, 10, MountSide - 10, MountSide - 10));
        else if (name.Word == "folk") PaintFace(canvas, name, Enum.Parse<Race>(name[1], ignoreCase: true), name[2] == "female");
        else if (name[2] == "face") PaintClassFace(canvas, name.Number(1, 1));
        else PaintSign(canvas, name);
    }

    static void PaintSign(SKCanvas canvas, ArtName name)
    {
        int number = name.Number(1, 1);
        // This repeats the test in Size. The two must agree, or the disc would not fill its
        // canvas.
        float side = name.Count > 2 ? Large : Small;
        float radius = side / 2;
        Disc(canvas, radius, Hex(ClassColours[number - 1]));
        var figure = new Figure(new Dice("class sign")) { InkWidth = 10, ContourWidth = 14 };
        new ClassSign(figure, number).Draw();
        // The sign is fitted into the middle 66 percent of the canvas, for example from about 43.5
        // to 212.5 on a side of 256. It is painted after Disc returns, so the field does not clip
        // it.
        figure.DrawIn(canvas, new SKRect(side * .17f, side * .17f, side * .83f, side * .83f), ground: false, centred: true);
    }

    static void PaintClassFace(SKCanvas canvas, int number)
    {
        var figure = new Figure(new Dice($"hero/{number}"));
        ClassFigures.Create(figure, number).Draw();
        // The height in the hero's own space that should land at 53 percent of the icon. With
        // -575, the shift is 135.68 + 517.5, and the scaled point at -517.5 comes out at 135.68.
        // The whole hero is drawn, and Disc cuts away what lies outside the field.
        double y = number switch { 2 => -440, 4 => -500, 9 => -550, 11 => -490, _ => -575 };
        Disc(canvas, Large / 2f, Hex(ClassColours[number - 1]), () =>
        {
            const float Scale = .9f;
            // The extra 10 to the right makes up for heads that sit left of zero, such as one at x
            // -12, which scales to -10.8.
            canvas.Translate(Large / 2f + 10, (float)(Large * .53 - y * Scale));
            figure.Draw(canvas, Scale);
        });
    }

    static void PaintFace(SKCanvas canvas, ArtName name, Race race, bool woman)
    {
        // The dice are made from the full name, and the features are rolled from those same dice.
        // The three traits set to 0 override whatever was rolled for them.
        var figure = new Figure(new Dice(name.Full));
        new PlayerHead(figure, FaceFeatures.Of(figure.Dice, race, woman) with { Skin = 0, Mark = 0, Extra = 0 }) { HasShoulders = true }.Draw();
        Disc(canvas, Large / 2f, Hex(RaceColours[(int)race]), () =>
        {
            canvas.Translate(Large / 2f, Large * .55f);
            figure.Draw(canvas, .72f);
        });
    }

    /// <summary>A gold ring around a coloured field, which may hold a picture.</summary>
    static void Disc(SKCanvas canvas, float radius, SKColor colour, Action? inside = null)
    {
        var pen = new Pen(canvas);
        // The ring reaches .92 of the radius and the field .79, so about 16.6 units of gold show
        // at radius 128.
        var ring = Forms.Blob(radius, radius, radius * .92, radius * .92, 1, .004, 14);
        var field = Forms.Blob(radius, radius, radius * .79, radius * .79, 1, .004, 14);
        pen.Ink(ring, radius * .04);
        pen.Gradient(ring, new SKPoint(radius * .4f, 0), new SKPoint(radius * 1.6f, radius * 2), Hex(0xFFEA9E), Gold, DarkGold);
        pen.Gradient(field, new SKPoint(radius * .5f, 0), new SKPoint(radius * 1.4f, radius * 2), colour.Light(1.6), colour, colour.Shade(1.2));
        pen.Clip(field, () =>
        {
            // Save and Restore undo the caller's Translate, so the shading and outline below still
            // line up with the field. They are painted after the picture in order to frame it.
            canvas.Save();
            inside?.Invoke();
            canvas.Restore();
        });
        pen.Band(field, radius * .04, radius * .07, Hex(0x1A0E18).Fade(.45));
        pen.Stroke(field, radius * .04, Tone.Ink);
    }
}
