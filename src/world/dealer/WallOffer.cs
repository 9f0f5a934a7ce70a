namespace KestroGames.PracticeWorld;

/// <summary>A note on the offer wall.</summary>
/// <param name="Number">Of its text, from 1.</param>
public sealed record WallOffer(int Number, int Mushrooms, bool IsDone);
