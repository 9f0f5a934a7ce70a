namespace KestroGames.Content;

/// <summary>Everything held in a hand: the grip lies at the origin, the head points up, so creatures can hold them too.</summary>
sealed partial class Weapons(Figure figure) : ItemSketch(figure)
{
    /// <summary>How many kinds there are of each, for those who choose one.</summary>
    public const int Swords = 10, Axes = 9, Maces = 11;
}
