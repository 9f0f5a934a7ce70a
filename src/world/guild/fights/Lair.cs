namespace KestroGames.PracticeWorld;

/// <summary>A row of monsters whom the members of a guild fight one after the other, each alone. Wounds stay.</summary>
sealed class Lair
{
    public const int Demons = 50, Hydras = 20;

    public int Beaten { get; set; }
    /// <summary>The share of his life that the next one has lost.</summary>
    public double Wounds { get; set; }

    public int LifePercent => Math.Max(1, (int)(100 - 100 * Wounds));

    public Duel Fight(Fighter fighter, Fighter monster, Random random)
    {
        var duel = new Duel(fighter, monster with { Wounds = (long)(monster.Life * Wounds) }, random);
        Wounds = duel.LeftWon ? 0 : 1 - (double)duel.RightLife / monster.Life;
        if (duel.LeftWon) Beaten++;
        return duel;
    }
}
