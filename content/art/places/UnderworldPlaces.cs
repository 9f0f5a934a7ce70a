/*
 * Paints the gate to the underworld in a glowing cave. Draw goes from back to front: cave, stone
 * frame, fiery gate, its glow and skull, then the steps and two pairs of braziers. The local
 * Brazier uses the same pen, and everything is placed symmetrically around the middle of the
 * picture.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Below the fortress it goes on: the gate.</summary>
sealed class UnderworldPlaces : Place
{
    public override IEnumerable<string> Names => ["underworld"];

    public override SKSizeI Size => Halls.Size;

    public override void Draw(Pen pen, string name)
    {
        double middle = Size.Width / 2.0;
        var rock = Hex(0x6A3A48);
        // The length of the name, 10, is passed to the cave, so renaming this place can change its
        // rock.
        pen.Cave(Size, name.Length, rock, Hex(0xFF7A3A));
        var frame = Polygon(5, 6, (middle - 380, 960), (middle - 330, 500, 20, 30), (middle, 260, -10, 60), (middle + 330, 500, 20, 30), (middle + 380, 960));
        pen.Cel(frame, rock.Light(.9), 7, 26);
        var gate = Polygon(6, 2, (middle - 240, 956), (middle - 220, 540, 10, 30), (middle, 380, -6, 50), (middle + 220, 540, 10, 30), (middle + 240, 956));
        pen.Ink(gate, 6);
        pen.Unlit(() => pen.GradientDown(gate, Hex(0x7A1420), Hex(0xE8502A), Hex(0xFFD05A)));
        // Restores the outline, whose inner half the gradient has just covered.
        pen.Stroke(gate, 6, Ink);
        pen.Glow(middle, 760, 560, Hex(0xFF9A3A).Fade(.6), .8);
        pen.Thing(Things.HornedSkull, middle, 330, 280);
        // Step i begins at 960 + i * 42 and is 44 high, so the next one always overlaps it by 2.
        for (int i = 0; i < 5; i++) pen.Cel(Polygon(i, 2, (middle - 300 - i * 60, 960 + i * 42), (middle + 300 + i * 60, 960 + i * 42), (middle + 330 + i * 60, 1004 + i * 42),
            (middle - 330 - i * 60, 1004 + i * 42)), rock.Light(1 - i * .08), 5, 8);
        foreach (int side in Sides)
        {
            // The nearer pair stands lower and farther out, clear of the widening steps.
            Brazier(middle + side * 560, 1080);
            Brazier(middle + side * 760, 1260);
        }

        // Here y is the ground line. The bowl is drawn after the flame to hide its base, and the
        // glow last, over both.
        void Brazier(double x, double y)
        {
            pen.GroundShadow(x + 10, y, 70, 16);
            pen.Cel(Polygon(3, 1, (x - 40, y), (x - 10, y - 66), (x + 10, y - 66), (x + 40, y), (x + 22, y), (x, y - 40), (x - 22, y)), Hex(0x5A5468), 5, 5);
            pen.Flame(x, y - 96, 2.4);
            pen.Cel(Smooth(Sharp(x - 58, y - 104), Sharp(x + 58, y - 104), (x + 36, y - 66), (x - 36, y - 66)), Hex(0x6A6478), 5, 8);
            pen.Glow(x, y - 110, 300, Hex(0xFF9A3A).Fade(.5));
        }
    }
}
