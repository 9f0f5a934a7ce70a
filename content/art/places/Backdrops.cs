/*
 * Paints square backgrounds by drawing a whole place through a blur, scaled and moved so that the
 * wanted part fills the canvas. Find turns a name into a View, from the table or from the parts of
 * a habitat's name, and Paint looks up the place that the View names. A veil, a light and dark
 * corners then go on top, outside the blur.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// What hangs behind a monster's portrait: a part of some place, out of focus and lit in the middle, so that whoever poses there stands out.
/// </summary>
[Draws("bg")]
sealed class Backdrops : Painter
{
    const double Side = 768;

    /// <summary>
    /// X and Y are the middle of the view as shares of the place's width and height. Reach is the
    /// side of the square as a share of the height, and Dark is how strongly the veil covers it.
    /// </summary>
    sealed record View(string Place, double X = .5, double Y = .5, double Reach = .9, double Dark = .18);

    static readonly Dictionary<string, View> Views = new()
    {
        ["bg_monster_general"] = new("4", .5, .5, .8),
        ["bg_monster_tower"] = new("tower", .5, .42, .78),
        ["bg_monster_easteros"] = new("53", .34, .5, .7),
        ["bg_monster_academy_1"] = new("66"),
        ["bg_monster_academy_2"] = new("68"),
        ["bg_monster_birthday"] = new("71"),
        ["bg_monster_dragon"] = new("72"),
        ["bg_monster_horror"] = new("pets/shadow", .28, .55, .7),
        ["bg_monster_superheroes"] = new("74", .5, .42, .8),
        ["bg_monster_anime"] = new("tournament/8", .3, .45, .8),
        ["bg_monster_monster"] = new("76", .5, .4, .8),
        ["bg_monster_ring"] = new("pets/fire", .5, .4, .8),
        ["bg_monster_hydra"] = new("hydra", .5, .5, .75),
        ["bg_monster_nordic"] = new("69"),
        ["bg_monster_greek"] = new("70"),
        ["bg_monster_raid_1"] = new("guildraid", .5, .5, .85),
        ["bg_monster_raid_2"] = new("underworld", .5, .5, .85),
        ["bg_monster_raid_3"] = new("60"),
    };

    static readonly string[] Habitats = ["shadow", "light", "earth", "fire", "water"];

    /// <summary>A habitat and the two corners of it where its bosses live.</summary>
    public static IEnumerable<string> OfPets => Habitats.SelectMany(habitat => new[] { $"pet_bg_{habitat}", $"pet_bg_{habitat}_boss1", $"pet_bg_{habitat}_boss2" });

    public override IEnumerable<string> Examples => Views.Keys.Concat(OfPets).Select(name => $"bg/{name}");

    public override SKSizeI Size(ArtName name) => new((int)Side, (int)Side);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        if (Find(name.Rest) is not { } view || Place.Find(view.Place) is not { } place)
        {
            MissingArt.Painter.Paint(canvas, name);
            return;
        }
        // With a height of 1440 and a Reach of .8, the square is 1152 wide and is scaled by 2/3 to
        // fill 768.
        double reach = place.Size.Height * view.Reach, scale = Side / reach;
        using var blur = SKImageFilter.CreateBlur(5, 5, SKShaderTileMode.Clamp);
        using var layer = new SKPaint { ImageFilter = blur };
        var frame = SKRect.Create((float)Side, (float)Side);
        // The blur takes effect when Restore puts the layer on the canvas, so what should stay
        // sharp has to be drawn after that.
        canvas.SaveLayer(frame, layer);
        canvas.Scale((float)scale);
        // The middle is held far enough from top and bottom to keep the square inside the place. A
        // Reach above 1 would make Math.Clamp throw, as its lower limit would pass the upper. X is
        // not held, so each view must choose one that fits.
        canvas.Translate((float)(reach / 2 - place.Size.Width * view.X), (float)(reach / 2 - Math.Clamp(place.Size.Height * view.Y, reach / 2, place.Size.Height - reach / 2)));
        place.Draw(new Pen(canvas), view.Place);
        canvas.Restore();

        var pen = new Pen(canvas);
        var all = RoundBox(0, 0, Side, Side, 0);
        pen.Fill(all, Hex(0x1C1030).Fade(view.Dark));
        pen.Glow(Side / 2, Side * .44, Side * .62, Hex(0xFFF2D0).Fade(.34), 1, SKBlendMode.SrcOver);
        // The darkness is clear in the middle, .08 at 55% of the radius and .62 at its end, 568
        // away, which is about where the lower corners lie.
        using var shader = SKShader.CreateRadialGradient(new SKPoint((float)Side / 2, (float)Side * .46f), (float)Side * .74f,
            [Hex(0x1C1030).Fade(0), Hex(0x1C1030).Fade(.08), Hex(0x1C1030).Fade(.62)], [0, .55f, 1], SKShaderTileMode.Clamp);
        using var corners = new SKPaint { Shader = shader };
        canvas.DrawRect(frame, corners);
    }

    /// <summary>
    /// The table comes first. Otherwise "pet_bg_fire_boss1" splits into four words, and the third
    /// must be a known habitat, or the result is null. Three words give the whole habitat, boss1
    /// its left side at .22, and another fourth word the right side at .78, which is darker.
    /// </summary>
    static View? Find(string name)
    {
        if (Views.GetValueOrDefault(name) is { } view) return view;
        string[] words = name.Split('_');
        if (words is not ["pet", "bg", var habitat, ..] || !Habitats.Contains(habitat)) return null;
        return words.Length < 4 ? new View($"pets/{habitat}") : words[3] == "boss1" ? new View($"pets/{habitat}", .22, .6, .6, .34) : new View($"pets/{habitat}", .78, .6, .6, .46);
    }
}
