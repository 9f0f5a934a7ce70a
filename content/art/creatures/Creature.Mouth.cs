/*
 * Draws an open mouth with tongue and teeth, and loose fangs. Mouth describes both lips by two
 * curves, Upper and Lower, which take a position from -1 at the left corner to 1 at the right; the
 * outline, the gums and the lip line share them, so teeth follow a crooked smile. Tongue, lower
 * row, upper row and shade are painted in that order inside a clip to the outline. Mouth returns
 * the outline to its caller.
 */
namespace KestroGames.Content;

partial class Creature
{
    /// <summary>An open mouth below a bowed upper lip.</summary>
    /// <param name="smile">How far the corners lie above the middle; negative for a frown.</param>
    /// <param name="teeth">"fang", "saw", "flat", "gap", "one", "two" above; "low" below; "both" and "grid" in two rows; or "none".</param>
    /// <param name="skew">How much lower the right corner lies.</param>
    /// <param name="count">Of teeth in a row; 0 for as many as fit.</param>
    public Shape Mouth(double x, double y, double width, double height, double smile, string teeth = "fang", bool tongue = true, double skew = 0, SKColor? tooth = null,
        int count = 0, SKColor? inner = null)
    {
        double half = width / 2;
        // The outline runs along the upper lip to the right and back along the lower one. Both
        // curves meet at the corners, where the opening's height is zero.
        var mouth = Smooth(Sharp(x - half, y + Upper(-1)), (x - half * .5, y + Upper(-.5)), (x, y + Upper(0)), (x + half * .5, y + Upper(.5)), Sharp(x + half, y + Upper(1)),
            (x + half * .78, y + Lower(.78)), (x + half * .35, y + Lower(.35)), (x - half * .35, y + Lower(-.35)), (x - half * .78, y + Lower(-.78)));
        Stroke(mouth, InkWidth * 1.5, Tone.Ink);
        GradientDown(mouth, (inner ?? Hex(0x5A1622)).Darker(.35), inner ?? Hex(0x8E2430));
        // Width 100 and height 40 give a tooth of 16.8 and so 5 teeth. There are at least 3,
        // unless the caller asks for another count.
        if (count == 0) count = Math.Max(3, (int)(width / Math.Max(16, height * .42)));
        Clip(mouth, () =>
        {
            if (tongue) PaintTongue(x - width * .06, y, width, height, smile);
            // "both" and "grid" put the same kind in both rows, while "low" leaves the upper row
            // out and sets two teeth below.
            if (teeth is "both" or "grid" or "low") Row(isUpper: false, teeth switch { "both" => "fang", "grid" => "flat", _ => "two" });
            if (teeth is not "low" and not "none") Row(isUpper: true, teeth switch { "both" => "fang", "grid" => "flat", _ => teeth });
            Uncovered(mouth, 0, height * .09, Hex(0x1C0610).Fade(.4));
        });
        Line(InkWidth * 1.25, (x - half - InkWidth * 1.2, y + Upper(-1.04) - InkWidth * .8), (x - half * .5, y + Upper(-.5)), (x, y + Upper(0)),
            (x + half * .5, y + Upper(.5)), (x + half + InkWidth * 1.2, y + Upper(1.04) - InkWidth * .8));
        return mouth;

        // Smile lifts both corners, and skew lowers the right one while raising the left by as
        // much: smile 20 and skew 5 give -25 on the left and -15 on the right.
        double Upper(double at) => -smile * at * at + skew * at;
        // The low power keeps the mouth deep almost to its corners: at .78 it still has about .57
        // of its height. Max stops a rounding error from giving Pow a negative base, which would
        // yield NaN.
        double Lower(double at) => Upper(at) + height * Math.Pow(Math.Max(0, 1 - at * at), .6);

        void Row(bool isUpper, string kind)
        {
            for (int i = 0; i < count; i++)
                if (!IsMissing(kind, i, count)) Tooth(isUpper, kind, i);
        }

        void Tooth(bool isUpper, string kind, int index)
        {
            double from = -1 + 2.0 * index / count;
            double to = -1 + 2.0 * (index + 1) / count;
            double middle = (from + to) / 2;
            double down = isUpper ? 1 : -1;
            // Kinds not named here alternate long and short teeth. The dice vary the length by up
            // to 12 percent: a "saw" tooth in a mouth 40 high measures about 14.8 to 18.8.
            double length = height * kind switch { "saw" => .42, "flat" or "gap" => .36, "one" or "two" => .55, _ => index % 2 == 0 ? .5 : .34 } * Dice.Between(.88, 1.12);
            double left = x + from * half + .8;
            double right = x + to * half - .8;
            double tipX = x + middle * half;
            double leftY = y + Gum(from);
            double rightY = y + Gum(to);
            double tipY = y + Gum(middle) + down * length;
            // The root starts 8 behind the gum, where the clip hides it, so no gap shows along the
            // curved lip.
            double root = -8 * down;
            var shape = kind is "flat" or "gap" or "one"
                ? Slab(height * .12, (left, leftY + root), (right, rightY + root), (right - width * .006, rightY + down * length), (left + width * .006, leftY + down * length))
                : Smooth(Sharp(left, leftY + root), Sharp(right, rightY + root), (tipX + (right - tipX) * .55, (rightY + tipY) / 2),
                    Sharp(tipX + (tipX - x) * -.03, tipY), (tipX - (tipX - left) * .55, (leftY + tipY) / 2));
            var enamel = tooth ?? Hex(0xFFF3D6);
            Stroke(shape, InkWidth * .55, Tone.Ink.Fade(.85));
            GradientDown(shape, isUpper ? enamel.Darker(.14) : enamel, isUpper ? enamel : enamel.Darker(.16));

            double Gum(double at) => isUpper ? Upper(at) : Lower(at);
        }
    }

    /// <summary>
    /// With 6 teeth "one" keeps only index 2, "gap" drops 3 and 4, and "two" keeps 1 and 4. With 3
    /// teeth "two" is left with a single tooth, as both indices are 1.
    /// </summary>
    static bool IsMissing(string kind, int index, int count) => kind switch
    {
        "one" => index != count / 3,
        "gap" => index == count / 2 || index == count - 2,
        "two" => index != 1 && index != count - 2,
        _ => false,
    };

    void PaintTongue(double x, double y, double width, double height, double smile)
    {
        // The tongue's centre lies near the bottom of the mouth, so the clip set by Mouth cuts off
        // its lower part and leaves a hump.
        var tongue = Oval(x, y + height * .98 - smile * .1, width * .27, height * .5);
        Fill(tongue, Hex(0xD9575A));
        Clip(tongue, () => Uncovered(tongue, width * .03, height * .08, Hex(0xFF9C8E).Fade(.7)));
        Line(InkWidth * .5, (x, y + height * .62), (x + width * .01, y + height * .9));
    }

    /// <summary>
    /// The base stays fixed while lean moves the tip by its full amount and the sides by about
    /// half, which bends the fang. A negative height points it upwards.
    /// </summary>
    public void Fang(double x, double y, double width, double height, double lean = 0, SKColor? colour = null) =>
        Part(Smooth(Sharp(x - width / 2, y), Sharp(x + width / 2, y), (x + width * .36 + lean * .5, y + height * .5), Sharp(x + lean, y + height),
            (x - width * .3 + lean * .4, y + height * .5)),
            colour ?? Hex(0xFFF3D6), ink: InkWidth * .7, cast: .4);
}
