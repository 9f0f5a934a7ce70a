/*
 * Paints one square picture of an instrument, a bear paw or bird talons, chosen by the second part
 * of the art name. Paint builds a Figure with its own line widths, Overlay adds the parts, and
 * DrawIn then places the result centred and without ground inside a 16 pixel margin. The
 * instrument is borrowed from ClassSign.
 */
namespace KestroGames.Content;

/// <summary>What a bard or a druid holds before the portrait while the special lasts.</summary>
[Draws("classoverlay")]
sealed class ClassOverlays : RuledPainter
{
    const int Side = 512;

    public override IEnumerable<string> Examples => ["classoverlay/bardinstrument", "classoverlay/druidbearpaw", "classoverlay/druideaglepaw"];

    public override SKSizeI Size(ArtName name) => new(Side, Side);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var figure = new Figure(new Dice(name.Full)) { InkWidth = 6, ContourWidth = 8 };
        new Overlay(figure).Draw(name[1]);
        figure.DrawIn(canvas, new SKRect(16, 16, Side - 16, Side - 16), ground: false, centred: true);
    }

    sealed class Overlay(Figure figure) : Creature(figure)
    {
        public void Draw(string name)
        {
            // Number 9 is the bard in ClassSign. A name that matches neither test gets the talons,
            // so a misspelt one draws them too.
            if (name == "bardinstrument") new ClassSign(Figure, 9).Draw();
            else if (name == "druidbearpaw") BearPaw();
            else Talons();
        }

        void BearPaw()
        {
            Part(Tufts(Tube((40, 330, 110), (10, 120, 120), (0, 0, 130)), 50, 22, .9), 0x8A5230);
            Paw(0, -40, 130, 0, Hex(0x8A5230), 4, 0xFFF3D6, .5);
        }

        void Talons()
        {
            Part(Tufts(Tube((20, 320, 90), (0, 150, 74)), 44, 26, .9), 0x7A5A38);
            Part(Tube((0, 170, 46), (0, 20, 44)), 0xF0B030, () =>
            {
                // The ends of the five rings climb in steps of 28 from y 140 to y 28, inside the
                // leg's span of 170 to 20.
                for (int i = 0; i < 5; i++) Line(Hex(0xA87018), 7, (-50, 140 - i * 28), (0, 152 - i * 28), (50, 140 - i * 28));
            });
            // The middle toe comes last so that it lies over the roots of the outer two, which
            // start at x -20 and 20 and lean outward.
            foreach (var (x, turn) in new[] { (-40.0, -38.0), (40, 34), (0, -3) })
            {
                At(x * .5, 10, turn, 1, 1, () =>
                {
                    Part(Tube((0, 10, 36), (-6, -100, 32), (10, -170, 26)), 0xF0B030);
                    Part(Smooth(Sharp(-16, -176), (-6, -236), Sharp(50, -270), (46, -210), Sharp(36, -172)), 0x3A2E34);
                });
            }
        }
    }
}
