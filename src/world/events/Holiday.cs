namespace KestroGames.PracticeWorld;

/// <summary>What is special about a day; the default is an ordinary one.</summary>
/// <param name="Days">Whose factors count.</param>
/// <param name="End">When it is over or changes, in seconds since 1970.</param>
readonly record struct Holiday(SpecialEvent Event, SpecialSubEvent Days, long End);
