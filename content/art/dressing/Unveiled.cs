/*
 * Composes two celebration pictures from things and from faces that DrawFace fetches by name from
 * their own painters. Later calls cover earlier ones, so the order of the calls is the depth.
 */
namespace KestroGames.Content;

/// <summary>What celebrates a feature that has no picture elsewhere.</summary>
[Draws("unveiled")]
sealed class Unveiled : ListedPainter
{
    const int Side = 480;

    public Unveiled()
    {
        Add("companions", new(Side, Side), DrawCompanions);
        Add("manager", new(Side, Side), DrawManager);
    }

    static void DrawCompanions(Pen pen)
    {
        DrawFace(pen, "companion/mage", 240, 196, .60);
        DrawFace(pen, "companion/warrior", 122, 344, .60);
        DrawFace(pen, "companion/scout", 362, 344, .60);
    }

    static void DrawManager(Pen pen)
    {
        pen.Thing(Things.Arena, 240, 150, 300);
        DrawFace(pen, "special/4", 240, 290, .86);
        pen.Thing(Things.Ticket, 92, 400, 150, -8);
        pen.Thing(Things.CoinPile, 396, 404, 150);
    }

    static void DrawFace(Pen pen, string name, double x, double y, double scale)
    {
        var face = new ArtName(name);
        var painter = For(face);
        // Half the width serves both directions, so a square picture is centred on x, y; at 400
        // wide and scale .6 it reaches 120 each way.
        double half = For(face).Size(face).Width / 2.0;
        pen.At(x, y, 0, scale, scale, () => pen.At(-half, -half, () => painter.Paint(pen.Canvas, face)));
    }
}
