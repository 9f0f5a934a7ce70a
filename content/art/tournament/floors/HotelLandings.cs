namespace KestroGames.Content;

/// <summary>The middle of an area, as seen through the lift's doors.</summary>
sealed class HotelLandings : Place
{
    const float Scale = .68f;

    public override IEnumerable<string> Names => Enumerable.Range(1, 9).Select(area => $"landing/{area}");

    public override SKSizeI Size => new(HotelFloors.LandingWidth, HotelFloors.LandingHeight);

    public override void Draw(Pen pen, string name) =>
        pen.Sized(Size.Width / 2.0, 0, Scale, () => HotelFloors.Of(pen, name).Draw(Size.Width / 2f / Scale, Size.Height / Scale));
}
