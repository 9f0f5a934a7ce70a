namespace KestroGames.PracticeWorld;

/// <summary>The arena's offers and waits.</summary>
sealed class Arena : Part
{
    public int[] Enemies { get; set; } = [1, 2, 3];

    public override void Write(playersaveDataType save) => save.arenaenemyid = [.. Enemies.Select(id => (long?)id)];
}

partial class Hero
{
    public Arena Arena => Part<Arena>();
}
