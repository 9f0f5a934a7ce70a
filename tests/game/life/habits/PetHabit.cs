/*
 * Feeds each element until CanFeed refuses, then fights at most one habitat battle and one duel a
 * visit, each only when its waiting time is over.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>Feeds the best pets first, explores the habitat that he is furthest ahead of, and duels with each element.</summary>
sealed class PetHabit(DailyPlayer player) : Habit(player)
{
    Kennel Own => Me.Pets;

    public override void Visit()
    {
        if (Own.Count == 0) return;
        foreach (var element in Breed.AllElements)
            while (Own.CanFeed(element)) Send<PlayerPetFeed>(Breed.Of(element).Where(breed => Own.Appetite(breed) > 0).MaxBy(Own.LevelOf).ID, 0, true);
        if (Own.NextHabitatFight <= Now && !Own.HasExploredAll) Explore();
        var duels = Me.PetDuels;
        // IndexOf gives -1 when no element is left to attack with, and the pattern then skips the
        // duel.
        if (duels.Opponent != null && duels.NextFight <= Now && Array.IndexOf(duels.HasAttacked, false) is >= 0 and var next)
            Send<PetsPvPFight>(false, duels.Opponent.Owner, next + 1);
    }

    void Explore()
    {
        var unexplored = Breed.AllElements.Where(element => Own.Habitats[(int)element] < Breed.PerElement);
        var champions = unexplored.Select(element => Breed.Of(element).MaxBy(Own.LevelOf));
        // The lead counts, not the level: a pet of 40 against a wild 30 goes before one of 50
        // against 45.
        var champion = champions.MaxBy(breed => Own.LevelOf(breed) - Kennel.WildLevel(Own.Habitats[(int)breed.Element]));
        Send<PetsDungeonFight>(false, champion.Element + 1, Own.Habitats[(int)champion.Element] + 1, champion.ID);
    }
}
