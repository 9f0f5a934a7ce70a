namespace KestroGames.PracticeWorld;

/// <summary>The chests that giants leave, in the order in which their counts travel.</summary>
enum BossChest
{
    Participation,
    LastHit,
    MostDamage,
}
