/*
 * Finds the floor that belongs to an art name and draws it about the middle of a wide picture,
 * whose reach of 1280 brings in the wings.
 */
namespace KestroGames.Content;

/// <summary>The nine areas by their value: wide for the fight, "place/tournament/8", and upright for the lift, "place/landing/8".</summary>
sealed class HotelFloors : Place
{
    /// <summary>
    /// Halved and divided by the landing's scale of .68, the width gives a reach of about 559, too
    /// little for wings.
    /// </summary>
    public const int LandingWidth = 760, LandingHeight = 1090;

    public override IEnumerable<string> Names => Enumerable.Range(0, 10).Select(area => $"tournament/{area}");

    public override SKSizeI Size => new(2560, 1440);

    public override void Draw(Pen pen, string name) => pen.At(Size.Width / 2.0, 0, () => Of(pen, name).Draw(Size.Width / 2f, Size.Height));

    /// <summary>
    /// A number without an arm of its own, such as 0 or 8, becomes the ticket hall.
    /// </summary>
    public static HotelFloor Of(Pen pen, string name) => new ArtName(name).Number(1) switch
    {
        1 => new LonelyBall(pen),
        2 => new ComplaintsDesk(pen),
        3 => new FrozenBanquet(pen),
        4 => new CardboardPalace(pen),
        5 => new EndlessBuffet(pen),
        6 => new CountingHouse(pen),
        7 => new WrongLibrary(pen),
        9 => new BoxingGym(pen),
        _ => new TicketHall(pen),
    };
}
