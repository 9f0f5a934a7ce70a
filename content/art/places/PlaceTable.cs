/*
 * Lets a subclass describe its places as a dictionary from name to Setting, with Stone,
 * Underground and Outdoors to build the usual kinds. The keys become Names, by which Place finds
 * the instance, and Draw paints the setting first and its things over it. The number handed to a
 * setting is made from the letters of the name, so renaming a place can change its look.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// Places of which each is one line: where it is, and what lies about. Things stand left and right, where they frame those who meet in
/// the middle.
/// </summary>
abstract class PlaceTable : Place
{
    protected sealed record Setting(Action<Pen, int> Draw, params (Action<Pen> Thing, double X, double Y, double Size)[] Things);

    protected abstract IReadOnlyDictionary<string, Setting> Settings { get; }

    public override IEnumerable<string> Names => Settings.Keys;

    public override SKSizeI Size => Halls.Size;

    public override void Draw(Pen pen, string name)
    {
        // Throws for a name that is not a key; names that come through Find are keys already.
        var setting = Settings[name];
        setting.Draw(pen, Seed(name));
        foreach (var (thing, x, y, size) in setting.Things)
        {
            // The shadow grows with the thing: at size 200 it lies 16 to the right and 88 below
            // the given point, so that point is well above the ground.
            pen.GroundShadow(x + size * .08, y + size * .44, size * .62, size * .12, .5);
            pen.Thing(thing, x, y, size);
        }
    }

    /// <summary>The same for the same name, on every machine.</summary>
    static int Seed(string name) => name.Aggregate(7, (seed, letter) => seed * 31 % 9973 + letter);

    protected static Setting Stone(uint wall, uint floor, uint light, uint banner, Action<Pen> emblem, params (Action<Pen>, double, double, double)[] things) =>
        new((pen, number) => pen.Hall(new(Hex(wall), Hex(floor), Hex(light)) { Banner = Hex(banner), Emblem = emblem }, number), things);

    protected static Setting Underground(uint rock, uint light, params (Action<Pen>, double, double, double)[] things) =>
        new((pen, number) => pen.Cave(Halls.Size, number, Hex(rock), Hex(light)), things);

    protected static Setting Outdoors(uint far, uint middle, uint near, bool peak = false, bool storm = false) => new((pen, number) =>
    {
        var view = new Panorama(pen, Halls.Size, number, 560).Sky(storm ? 7 : 4).Mountains(5, peak ? 330 : 200).Hills(Hex(middle), woods: 0)
            .Earth(Hex(far), Hex(middle), Hex(near)).Clearing(1180, 860, Hex(far).Shade(.3));
        for (var i = 0; i < 5; i++)
        {
            // Three rocks stand left at 220, 480 and 740, two right at 2000 and 2330, which leaves
            // the middle open.
            double x = i < 3 ? 220 + i * 260 : 2000 + (i - 3) * 330, y = 880 + i % 3 * 70;
            view.Put(y, () => pen.Rock(x, y, 150 + i % 3 * 60, number + i, Hex(middle).Shade(.4)));
        }
        view.Finish(Hex(near), 160, flowers: false, foreground: false);
        if (storm) DrawDust(pen, Hex(far), number);
    }, []);

    protected static void DrawDust(Pen pen, SKColor sand, int seed)
    {
        // One series feeds the strokes, so another draw added in the loop changes those after it.
        var dice = new Dice(seed);
        for (var i = 0; i < 90; i++)
        {
            double x = dice.Between(-200, 2560), y = dice.Between(300, 1300), length = dice.Between(160, 620);
            pen.Fill(Brush(dice.Between(4, 15), (x, y), (x + length * .5, y - dice.Between(4, 40)), (x + length, y + dice.Swing(18))), sand.Light(1.2).Fade(dice.Between(.14, .4)));
        }
    }
}
