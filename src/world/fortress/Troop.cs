namespace KestroGames.PracticeWorld;

/// <summary>The soldiers, mages or archers of a fortress.</summary>
sealed class Troop
{
    public int Count { get; set; }
    public int Upgrades { get; set; }

    /// <summary>Recruits, who are trained one after the other.</summary>
    public int Queue { get; set; }

    /// <summary>Of the first recruit.</summary>
    public Job? Training { get; set; }

    public int Level => FortressBalance.UnitLevel(Upgrades);

    public void Settle(long now)
    {
        while (Training is var (start, finish) && finish <= now)
        {
            Count++;
            Queue--;
            Training = Queue > 0 ? new(finish, 2 * finish - start) : null;
        }
    }
}
