namespace KestroGames.PracticeWorld;

/// <summary>What one member has done to another, by the number under which the client has its words.</summary>
enum RankAction { Kicked, HandedOver, Promoted, Demoted, Invited }
