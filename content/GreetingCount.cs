namespace KestroGames.Content;

/// <summary>How many greetings a speaker has for each time of day.</summary>
public sealed record GreetingCount(string language, string id, int genericVariants, int morningVariants, int dayVariants,
    int eveningVariants, int nightVariants);
