namespace KestroGames.Content;

/// <summary>Where quests and expeditions lead. There is no place 8: it has neither a sound nor a pet.</summary>
public static class AdventurePlaces
{
    const int Last = 21, Missing = 8;

    public static IReadOnlyList<int> All { get; } = [.. Enumerable.Range(1, Last).Where(place => place != Missing)];
}
