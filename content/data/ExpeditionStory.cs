namespace KestroGames.Content;

/// <param name="Limit">How many of its encounters count; negative for as many as one likes.</param>
public sealed record ExpeditionStory(string Name, int Limit, params ExpeditionEncounter[] Encounters);
