namespace KestroGames.PracticeWorld;

/// <summary>A monster has lost against the character. Battles report it by themselves.</summary>
/// <param name="Monster">Its positive id.</param>
sealed record MonsterBeaten(int Monster) : Deed
{
    public static IEnumerable<MonsterBeaten> In(Battle battle) =>
        from duel in battle.Duels where duel.LeftWon && duel.Right.IsMonster select new MonsterBeaten(duel.Right.Monster);
}
