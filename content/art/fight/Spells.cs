/*
 * Paints spell bolts in flight, the bursts where they land, and arrows, using the drawing helpers
 * of the base class. Hit and Bolt both begin by asking Looks for a kind and a colour, so one
 * number gives a flight and an impact that match. Arrow does not use Looks and works out its
 * metal, feathers and head from its own two arguments. The class keeps no state between calls, but
 * Hit rolls Dice, so two impacts of one number can differ in detail.
 */
namespace KestroGames.Content;

/// <summary>What mages throw and what it does on arrival; what scouts shoot. Everything flies to the right.</summary>
sealed class Spells(Figure figure) : Effect(figure)
{
    /// <summary>
    /// Kinds is the modulus for both shapes and colours. Looks multiplies by 3, which shares no
    /// factor with 8, so eight numbers in a row step through eight different kinds before the fixed
    /// ones are taken out.
    /// </summary>
    const int Kinds = 8, Fire = 0, Ice = 1, Thunder = 2;

    /// <summary>
    /// Needs at least Kinds entries, because indexes are taken modulo Kinds. In Looks, 10 gives
    /// kind 30 % 8 = 6 and, as 10 % 8 = 2 is below 3, colour (10 + 1) % 8 = 3. 5 gives kind 15 % 8
    /// = 7 and colour 25 % 8 = 1. Fixed numbers aside, remainders 0 to 2 shift colour with each
    /// block of eight, while 3 to 7 keep theirs.
    /// </summary>
    static readonly uint[] Colours = [0xFF7A2A, 0x58C8F8, 0xF8D840, 0x8FD048, 0xC070F0, 0xF06090, 0x50E0B0, 0xE8E0F8];

    /// <summary>Runes use three hits of fixed elements; all others step through kinds and colours.</summary>
    static (int Kind, SKColor Colour) Looks(int number) => number switch
    {
        54 => (Fire, Hex(Colours[0])),
        63 => (Ice, Hex(Colours[1])),
        2 => (Thunder, Hex(Colours[2])),
        _ => (number * 3 % Kinds, Hex(Colours[number % Kinds < 3 ? (number + number / Kinds) % Kinds : number * 5 % Kinds])),
    };

    public void Hit(int number)
    {
        var (kind, colour) = Looks(number);
        switch (kind)
        {
            case Fire:
                Burst(0, 20, 190, 11, colour);
                Flame(-70, 10, .8, colour.Darker(.1), colour.Lighter(.35), colour.Lighter(.8));
                Flame(66, 24, .9, colour.Darker(.1), colour.Lighter(.35), colour.Lighter(.8));
                Flame(0, -20, 1.25, colour, colour.Lighter(.45), colour.Lighter(.9));
                break;
            case Ice:
                Under(() => Glow(0, 0, 250, colour.Fade(.5)));
                // Nine shards at 40 degrees close the circle, each knocked slightly off its angle.
                // The dark overlay reaches y -240, beyond the longest tip rolled, so a shard's
                // right half is shaded at whatever length comes up.
                for (int i = 0; i < 9; i++)
                    At(0, 10, i * 40 + Dice.Swing(10), 1, 1, () => Part(Polygon((-22, -30), (-16, -110), (0, -Dice.Between(160, 220)), (18, -104), (24, -30)), Shiny(colour, .5),
                        () => Fill(Polygon((0, -240), (0, 0), (60, 0), (60, -240)), colour.Darker(.3).Fade(.5)), ink: 6));
                Part(Oval(0, 10, 56), Shiny(colour.Lighter(.4), 1));
                break;
            case Thunder:
                Burst(0, 0, 150, 9, colour);
                for (int i = 0; i < 5; i++)
                    At(0, 0, i * 72 + 20, 1, 1, () => Part(Polygon((-14, -90), (20, -150), (2, -150), (34, -236), (-20, -164), (0, -162), (-34, -96)), colour.Lighter(.3),
                        ink: 6, cast: 0));
                break;
            case 3:
                Burst(0, 0, 200, 13, colour);
                Sparks(0, 0, 150, 250, 14, colour.Lighter(.3));
                break;
            case 4:
                Under(() => Glow(0, 0, 250, colour.Fade(.6)));
                // Subtracting the smaller oval leaves a ring about 47 wide, and the burst after it
                // fills the hole.
                Part(Oval(0, 0, 190, 176) - Oval(0, 0, 142, 130), Shiny(colour, .6), ink: 6);
                Burst(0, 0, 104, 8, colour.Lighter(.1));
                break;
            case 5:
                for (int i = 0; i < 10; i++) Part(Scallops(Oval(130 * Cos(i * 36), 116 * Sin(i * 36), Dice.Between(52, 74)), 50, 12), colour.Darker(.1), ink: 6, cast: .3);
                Part(Scallops(Oval(0, 0, 120, 108), 56, 14), colour.Lighter(.25), ink: 6, cast: .3);
                Twinkle(-30, -34, 30);
                break;
            case 6:
                // The lambda reads the loop variable i, which a for loop shares between its
                // passes, so the alternating colours depend on At running the lambda before it
                // returns.
                for (int i = 0; i < 12; i++) At(0, 0, i * 30, 1, 1, () => Part(Smooth(Sharp(0, -40), (-26, -130), Sharp(10, -Dice.Between(180, 230)), (26, -120)),
                    i % 2 == 0 ? colour : (Material)colour.Darker(.25), ink: 6, cast: .3));
                Part(Oval(0, 0, 60), Shiny(colour.Lighter(.5), 1));
                break;
            // Kind 7 arrives here. Seven stars at steps of 51 degrees reach 306, so the closing
            // gap is 54, too small a difference to show.
            default:
                Under(() => Glow(0, 0, 240, colour.Fade(.5)));
                for (int i = 0; i < 7; i++) Part(Star(150 * Cos(i * 51), 136 * Sin(i * 51), Dice.Between(34, 56)), Shiny(colour, .6), ink: 6, cast: .3);
                Part(Star(0, 0, 120), Shiny(colour.Lighter(.2), .8), ink: 7);
                break;
        }
        for (int i = 0; i < 4; i++) Twinkle(Dice.Swing(170), Dice.Swing(150), Dice.Between(12, 24));
    }

    public void Bolt(int number)
    {
        var (kind, colour) = Looks(number);
        Under(() => Glow(90, 0, 180, colour.Fade(.7)));
        // The three trails narrow towards the head: they start at y -50, -2 and 46 and end at -16,
        // -2 and 12.
        for (int i = 0; i < 3; i++) Line(colour.Lighter(.3).Fade(.8), 12, (-220 + i * 30, -50 + i * 48), (-90, -30 + i * 28), (30, -16 + i * 14));
        Fill(Smooth(Sharp(-230, 10), (-60, -46), (70, -72), (150, 0), (70, 74), (-60, 40)), colour.Fade(.85));
        Fill(Smooth(Sharp(-150, 4), (0, -30), (80, -50), (132, 0), (80, 50), (0, 28)), colour.Lighter(.45));
        // The heads are drawn around their own origin at .62 scale, so the ice point at x 140
        // lands near 92 + 87 = 179, ahead of the body's tip at 150.
        At(92, 0, 0, .62, .62, () =>
        {
            switch (kind)
            {
                case Fire:
                    At(0, 0, 90, 1, 1, () => Flame(0, 30, 1, colour, colour.Lighter(.45), colour.Lighter(.9)));
                    break;
                case Ice:
                    Part(Polygon((-90, -34), (30, -60), (140, 0), (30, 60), (-90, 34)), Shiny(colour, 1), () => Fill(Polygon((-90, 0), (140, 0), (30, 80), (-90, 60)),
                        colour.Darker(.3).Fade(.5)));
                    break;
                case Thunder:
                    Part(Polygon((-110, 20), (-10, -70), (0, -10), (130, -40), (20, 70), (10, 14)), colour.Lighter(.2));
                    break;
                case 6:
                    Part(Smooth(Sharp(-90, 0), (0, -60), Sharp(130, 0), (0, 60)), colour, () => Line(colour.Darker(.4), 7, (-80, 0), (110, 0)));
                    break;
                case 7:
                    Part(Star(20, 0, 100), Shiny(colour, .8));
                    break;
                // Kinds 3, 4 and 5 share this ball in flight, although Hit gives each its own
                // impact.
                default:
                    Part(Oval(20, 0, 84), Shiny(colour, 1), () => Glow(40, 20, 70, colour.Lighter(.8)));
                    break;
            }
        });
        Twinkle(60, -60, 20);
        Twinkle(-60, 46, 14);
    }

    /// <summary>An arrow or bolt; colour 1 to 5 dyes its feathers.</summary>
    public void Arrow(int number, int colour)
    {
        // Colour counts from 1 and is clamped, so 0 acts as 1 and 9 acts as 5. Common must hold at
        // least five styles.
        var style = ItemStyle.Common[Math.Clamp(colour - 1, 0, 4)];
        // From 50 up, the metal is legendary and the feathers take a spell colour, leaving the
        // style to tint just the line along each feather. Number 53 gets Colours[5] and head 53 %
        // 6 = 5.
        bool rare = number >= 50;
        var metal = Metal(rare ? ItemStyle.Legendary.Metal : style.Metal);
        if (rare) Under(() => Glow(120, 0, 150, Hex(Colours[number % Kinds]).Fade(.7)));
        Part(Tube((-190, 0, 9), (150, 0, 9)), Hex(0xC89A5A));
        foreach (int side in NearAndFar)
            Part(Smooth(Sharp(-110, side * 5), Sharp(-150, side * 40), Sharp(-220, side * 40), Sharp(-196, side * 5)),
                rare ? Hex(Colours[number % Kinds]) : Hex(style.Accent), () => Line(Hex(style.Accent).Darker(.4), 4, (-130, side * 10), (-190, side * 34)));
        // Heads start left of x 150, where the shaft ends, and are painted after it to hide the
        // joint. Just heads 0, 1 and 3 use the metal chosen above.
        switch (number % 6)
        {
            case 0:
                Part(Smooth(Sharp(130, -34), Sharp(230, 0), Sharp(130, 34), (146, 0)), metal);
                break;
            case 1:
                Part(Polygon((140, -22), (232, 0), (140, 22)), metal);
                break;
            case 2:
                Part(Smooth((140, -24), (156, -56), Sharp(196, -70), (180, 0), Sharp(196, 70), (156, 56), (140, 24)), Shiny(Hex(0xD8452E), .6));
                break;
            case 3:
                Part(Smooth(Sharp(130, -50), Sharp(236, 0), Sharp(130, 50), (166, 0)), metal);
                break;
            case 4:
                Part(Smooth(Sharp(232, 0), (170, -50), (128, -34), Sharp(146, 0), (128, 34), (170, 50)), Shiny(Hex(0xC8304A), .8));
                break;
            default:
                Part(Oval(176, 0, 40), Hex(0xF0E2C0), () =>
                {
                    foreach (int side in NearAndFar) Fill(Oval(184, side * 14, 8), Tone.Ink);
                });
                break;
        }
    }
}
