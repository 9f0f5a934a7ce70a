using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Little cloth flags of countries, languages, regions and kinds of worlds. "flag/country/XY" and "flag/language/XY" end in the code.</summary>
[Draws("flag")]
sealed class Flags : Painter
{
    const double Width = 144, Height = 96, Margin = 4;
    const uint White = 0xF6F2E8, Black = 0x2A2A2E, Red = 0xC8302A, Blue = 0x2F55A8, Green = 0x2F8A4A, Yellow = 0xF0C830, Sky = 0x3F9BC4;

    static readonly Dictionary<string, Action<Cloth>> Designs = new()
    {
        ["ae"] = cloth => cloth.Rows(Green, White, Black).Patch(0, 0, .27, 1, Red),
        ["at"] = cloth => cloth.Rows(Red, White, Red),
        ["au"] = cloth => British(cloth.Rows(0x233A80)).Star(.25, .78, .13, White).Star(.75, .2, .08, White).Star(.62, .45, .08, White).Star(.88, .4, .08, White).Star(.75, .8, .08, White),
        ["be"] = cloth => cloth.Columns(Black, Yellow, Red),
        ["bg"] = cloth => cloth.Rows(White, 0x2F9A5A, Red),
        ["br"] = cloth => cloth.Rows(Green).Lozenge(.42, .38, Yellow).Disc(.5, .5, .2, Blue).Patch(.38, .47, .24, .045, White),
        ["ca"] = cloth => cloth.Rows(White).Patch(0, 0, .25, 1, Red).Patch(.75, 0, .25, 1, Red).Leaf(.5, .5, .72, Red),
        ["ch"] = cloth => cloth.Rows(Red).Plus(.5, .5, .32, .2, White),
        ["cl"] = cloth => cloth.Rows(White, Red).Patch(0, 0, .34, .5, Blue).Star(.17, .25, .15, White),
        ["cn"] = cloth => cloth.Rows(Red).Star(.19, .3, .19, Yellow).Star(.38, .12, .07, Yellow).Star(.45, .27, .07, Yellow).Star(.45, .46, .07, Yellow).Star(.38, .6, .07, Yellow),
        ["cz"] = cloth => cloth.Rows(White, Red).Wedge(.48, Blue),
        ["de"] = cloth => cloth.Rows(Black, Red, Yellow),
        ["dk"] = cloth => cloth.Rows(Red).Cross(.37, .5, .15, White),
        ["es"] = cloth => cloth.Rows(Red, Yellow, Yellow, Red).Arms(.32, .5, .3, Red, Yellow),
        ["fi"] = cloth => cloth.Rows(White).Cross(.36, .5, .24, Blue),
        ["fr"] = cloth => cloth.Columns(Blue, White, Red),
        ["gb"] = cloth => cloth.Rows(Blue).Diagonals(.2, White).Diagonals(.08, Red).Cross(.5, .5, .34, White).Cross(.5, .5, .2, Red),
        ["gr"] = cloth => cloth.Rows(0x2F6FB8, White, 0x2F6FB8, White, 0x2F6FB8, White, 0x2F6FB8, White, 0x2F6FB8).Patch(0, 0, .37, .555, 0x2F6FB8)
            .Patch(0, .222, .37, .111, White).Patch(.148, 0, .074, .555, White),
        ["hu"] = cloth => cloth.Rows(Red, White, Green),
        ["in"] = cloth => cloth.Rows(0xF0922E, White, Green).Ring(.5, .5, .12, .04, Blue).Disc(.5, .5, .03, Blue),
        ["it"] = cloth => cloth.Columns(Green, White, Red),
        ["jp"] = cloth => cloth.Rows(White).Disc(.5, .5, .3, Red),
        ["kr"] = Korean,
        ["lt"] = cloth => cloth.Rows(Yellow, Green, Red),
        ["mx"] = cloth => cloth.Columns(Green, White, Red).Disc(.5, .5, .14, 0x9A6A34).Ring(.5, .52, .15, .035, Green),
        ["nl"] = cloth => cloth.Rows(0xB8302A, White, Blue),
        ["pe"] = cloth => cloth.Columns(Red, White, Red),
        ["ph"] = cloth => cloth.Rows(Blue, Red).Wedge(.5, White).Disc(.17, .5, .12, Yellow).Star(.06, .16, .06, Yellow).Star(.06, .84, .06, Yellow).Star(.4, .5, .06, Yellow),
        ["pl"] = cloth => cloth.Rows(White, Red),
        ["pt"] = cloth => cloth.Rows(Red).Patch(0, 0, .4, 1, Green).Disc(.4, .5, .24, Yellow).Arms(.4, .5, .34, White, Blue),
        ["ro"] = cloth => cloth.Columns(Blue, Yellow, Red),
        ["ru"] = cloth => cloth.Rows(White, Blue, Red),
        ["sa"] = cloth => cloth.Rows(0x2A7A44).Patch(.24, .3, .52, .1, White).Patch(.3, .45, .4, .06, White).Patch(.24, .68, .52, .055, White).Patch(.3, .62, .05, .17, White),
        ["se"] = cloth => cloth.Rows(0x2F6FB8).Cross(.36, .5, .19, Yellow),
        ["sk"] = cloth => cloth.Rows(White, Blue, Red).Arms(.33, .5, .62, White, White).Arms(.33, .5, .52, Red, White),
        ["th"] = cloth => cloth.Rows(Red, White, Blue, Blue, White, Red),
        ["tr"] = cloth => cloth.Rows(Red).Crescent(.36, .5, .26, White, Red).Star(.58, .5, .12, White),
        ["ua"] = cloth => cloth.Rows(0x2F6FC8, Yellow),
        ["us"] = American,
        ["vn"] = cloth => cloth.Rows(Red).Star(.5, .5, .3, Yellow),

        ["regioneu"] = cloth => cloth.Rows(Blue).Stars(10, .5, .5, .32, .085, Yellow),
        ["regionam"] = cloth => cloth.Rows(0x2F8A84, 0xF2E4BC, 0xC8452E).Disc(.5, .5, .24, 0xF0B53A).Ring(.5, .5, .31, .04, 0xF0B53A),
        ["mergedworld"] = cloth => Rings(cloth.Rows(0x6A4A9A)),
        ["mergedworldupcoming"] = cloth => Rings(cloth.Rows(0x8A8494)),
        ["devworld"] = cloth => cloth.Columns(Black, Yellow, Black, Yellow, Black, Yellow, Black).Disc(.5, .5, .34, White).Ring(.5, .5, .2, .1, Black).Disc(.5, .5, .07, Red),
        ["countryfallbacksprite"] = World,
        ["xx"] = World,
        ["nocountryflag"] = cloth => cloth.Rows(0xD8CEB8).Diagonals(.1, 0xA8343A),
    };

    /// <summary>Languages and the country whose flag stands for them.</summary>
    static readonly Dictionary<string, string> Languages = new()
    {
        ["en"] = "gb", ["cs"] = "cz", ["da"] = "dk", ["de"] = "de", ["el"] = "gr", ["es"] = "es", ["fr"] = "fr", ["hu"] = "hu", ["it"] = "it", ["nl"] = "nl", ["pl"] = "pl", ["pt"] = "pt",
        ["br"] = "br",
        ["ro"] = "ro", ["sk"] = "sk", ["sv"] = "se", ["tr"] = "tr", ["ru"] = "ru", ["ko"] = "kr", ["zh"] = "cn", ["ja"] = "jp", ["xx"] = "xx",
    };

    public static IEnumerable<string> OfCountries => Designs.Keys.Where(code => code.Length == 2 && code != "xx").Select(code => $"flag/country/{code}");

    public static IEnumerable<string> OfLanguages => Languages.Keys.Select(code => $"flag/language/{code}");

    public override IEnumerable<string> Examples => [.. OfCountries, .. OfLanguages, .. Designs.Keys.Where(name => name.Length > 2).Select(name => $"flag/{name}")];

    public override SKSizeI Size(ArtName name) => new((int)Width, (int)Height);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        string key = name.Rest[(name.Rest.LastIndexOf('/') + 1)..];
        if (name.Rest.StartsWith("language/", StringComparison.Ordinal)) key = Languages.GetValueOrDefault(key, "xx");
        if (!Designs.TryGetValue(key, out var design))
        {
            MissingArt.Painter.Paint(canvas, name);
            return;
        }
        Hang(new Pen(canvas), design, Margin, Margin, Width - Margin * 2, Height - Margin * 2);
    }

    /// <summary>A flag on something else, as on a globe.</summary>
    public static void Hang(Pen pen, string name, double x, double y, double width, double height) => Hang(pen, Designs[name], x, y, width, height);

    static void Hang(Pen pen, Action<Cloth> design, double x, double y, double width, double height) => pen.At(x, y, () =>
    {
        var flag = RoundBox(0, 0, width, height, 9);
        pen.Ink(flag, 5);
        pen.Clip(flag, () =>
        {
            design(new Cloth(pen, width, height));
            pen.Box(0, 0, width, height * .28, SKColors.White.Fade(.16));
            for (int fold = 0; fold < 3; fold++) pen.Box(width * (.22 + fold * .28), 0, width * .09, height, Hex(0x1A1030).Fade(.08));
            pen.Band(flag, -4, -6, Hex(0x1A1030).Fade(.34));
        });
    });

    static void World(Cloth cloth) =>
        cloth.Rows(Sky).Disc(.5, .5, .36, 0xF2E4BC).Ring(.5, .5, .36, .05, 0x1E5A7A).Patch(.26, .48, .48, .04, 0x1E5A7A).Patch(.487, .14, .026, .72, 0x1E5A7A).Ring(.5, .5, .19, .04, 0x1E5A7A);

    static Cloth Rings(Cloth cloth)
    {
        foreach (double x in (ReadOnlySpan<double>)[.38, .62]) cloth.Ring(x, .5, .25, .16, 0x2A1A3A).Ring(x, .5, .25, .09, 0xF0C042);
        return cloth;
    }

    /// <summary>The small union in a corner.</summary>
    static Cloth British(Cloth cloth) => cloth.Patch(.19, 0, .11, .5, White).Patch(0, .17, .5, .16, White).Patch(.215, 0, .06, .5, Red).Patch(0, .205, .5, .09, Red);

    static void Korean(Cloth cloth)
    {
        cloth.Rows(White).Disc(.5, .5, .25, Red).Bowl(.5, .5, .25, Blue).Disc(.416, .5, .125, Red).Disc(.584, .5, .125, Blue);
        foreach (double x in (ReadOnlySpan<double>)[.12, .76])
            foreach (double y in (ReadOnlySpan<double>)[.14, .70])
                for (int bar = 0; bar < 3; bar++) cloth.Patch(x, y + bar * .06, .12, .035, Black);
    }

    static void American(Cloth cloth)
    {
        cloth.Rows(Red, White, Red, White, Red, White, Red, White, Red).Patch(0, 0, .44, .555, Blue);
        for (int row = 0; row < 3; row++)
            for (int column = 0; column < 4; column++) cloth.Star(.065 + column * .104, .1 + row * .175, .055, White);
    }
}
