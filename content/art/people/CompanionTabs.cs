/*
 * Paints a tab as a coloured rim, a darker board inside it and a face clipped to that board. The
 * name's second part picks the face and its third the state, which changes only colours. The face
 * is painted by whichever painter is registered for its own name, so a changed portrait shows up
 * here too.
 */
namespace KestroGames.Content;

/// <summary>Tabs of the character sheet, with a helmet for the player (1) and the faces of the three companions (2 to 4): "companiontab/3/selected".</summary>
[Draws("companiontab")]
sealed class CompanionTabs : RuledPainter
{
    public const int Count = 4;

    const int Width = 150, Height = 170;
    const float Radius = 22, Board = 8;

    /// <summary>
    /// Tab n shows entry n - 1, so the order here is the order of the tabs; Count has to match the
    /// length.
    /// </summary>
    static readonly string[] Faces = ["icon/charactericon", "companion/warrior", "companion/mage", "companion/scout"];

    public override IEnumerable<string> Examples => from number in Enumerable.Range(1, Count)
                                                    from state in (string[])["normal", "hover", "selected",
        "selectednohover"]
                                                    select $"companiontab/{number}/{state}";

    public override SKSizeI Size(ArtName name) => new(Width, Height);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        // The prefix also catches "selectednohover", which gets the selected colours but, by the
        // next line, not the lighter shade.
        bool isSelected = name[2].StartsWith("selected", StringComparison.Ordinal);
        bool isLit = name[2] is "hover" or "selected";
        var pen = new Pen(canvas, new Dice("tab"));
        var rim = Tone.Hex(isSelected ? 0xF0C048u : 0x9A6A3A).Lighter(isLit ? .25 : 0);
        // The box is taller than the canvas: it ends at 195 and its lower corners start to curve
        // at 173, below the edge at 170. The tab therefore looks open at the bottom.
        var board = Forms.RoundBox(3, 3, Width - 6, Height + Radius, Radius);
        pen.GradientDown(board, rim.Lighter(.2), rim.Darker(.3));
        pen.Stroke(board, 5, Tone.Ink);
        var inside = Forms.RoundBox(Board + 3, Board + 3, Width - 2 * Board - 6, Height + Radius, Radius - Board / 2);
        pen.GradientDown(inside, Tone.Hex(isSelected ? 0x7AA8C0u : 0x6A5A4A).Lighter(isLit ? .15 : 0), Tone.Hex(isSelected ? 0x3A5A78u : 0x3E3026));
        pen.Clip(inside, () => PaintFace(canvas, name.Number(1, 1)));
        // Drawn after the face, so that the line covers the clipped edge.
        pen.Stroke(inside, 4, Tone.Ink);
    }

    static void PaintFace(SKCanvas canvas, int number)
    {
        var face = new ArtName(Faces[number - 1]);
        var painter = For(face);
        // A portrait 512 wide is scaled to 156, and the shift by -3 lets it overhang the tab by 3
        // on each side. The shift comes before the scale, so it counts in the tab's pixels.
        float scale = Width * 1.04f / painter.Size(face).Width;
        canvas.Translate(Width * -.02f, 14);
        canvas.Scale(scale);
        painter.Paint(canvas, face);
    }
}
