/*
 * Gives the guests in the queue their common shoes, trunk and luggage, while each subclass decides
 * in Draw which of them to use and in what order they cover one another.
 */
namespace KestroGames.Content;

/// <summary>A hero in the queue at the lift, packed for a holiday. The origin is between the feet.</summary>
abstract class HotelGuest(Figure figure, FaceFeatures face) : Keeper(figure, face)
{
    protected static readonly SKColor Steel = Hex(0xB4C0D0), Red = Hex(0xD0403A), Teal = Hex(0x2F9A94);

    public abstract void Draw();

    protected void Legs(Material cloth, Material shoe)
    {
        foreach (int side in FarAndNear)
        {
            Part(Tube((side * 40, -150, 34), (side * 44, -36, 24)), cloth);
            // The side moves the shoe but does not mirror it: heel 32 behind and toe 56 ahead of
            // the ankle, so both feet point along x.
            Part(Smooth(Sharp(side * 44 - 32, 0), (side * 44 - 26, -40), (side * 44 + 22, -42), (side * 44 + 56, -20), Sharp(side * 44 + 56, 0)), shoe);
        }
    }

    protected void Trunk(Material cloth, double girth, Action? pattern = null) =>
        Part(Smooth((-60, -340), (60, -340), (girth, -280), Sharp(girth, -130), (0, -112), Sharp(-girth, -130), (-girth, -280)), cloth, pattern);

    /// <summary>It hangs by its handle from the point.</summary>
    protected void Suitcase(double x, double y, double turn, SKColor hide) => At(x, y, turn, 1, 1, () =>
    {
        // The handle ends at 30, below the top of the case at 26, so the case has to be drawn
        // after it to hide the ends.
        Part(Tube((-28, 30, 7), (-20, 0, 7), (20, 0, 7), (28, 30, 7)), Leather.Darker(.3));
        Part(Slab(14, (-86, 26), (86, 26), (86, 140), (-86, 140)), hide, () =>
        {
            foreach (int side in FarAndNear) Line(Leather.Darker(.3), 14, (side * 56, 20), (side * 56, 146));
            Fill(Oval(-12, 66, 22), Linen);
            Fill(Polygon((-6, 122), (16, 84), (38, 122)), Gold);
        });
    });
}
