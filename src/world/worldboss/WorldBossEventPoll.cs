namespace KestroGames.PracticeWorld;

/// <summary>Enters too: the client asks for that once after each login, and a run may have begun since.</summary>
sealed class WorldBossEventPoll : WorldBossEnter;
