/*
 * Builds the final prizes for one hero, best rank first. Each bracket covers the next so many
 * guilds, so ranks 4 and 5 share the fourth and the table ends at rank 30.
 */
namespace KestroGames.PracticeWorld;

/// <summary>What the ranks of the guild tournament win for each member.</summary>
static class TournamentBrackets
{
    public static Brackets For(Hero me)
    {
        return new(
            Place(1, mushrooms: 60, minutes: 120, new Reward(RewardType.HellevatorProfileBackgroundGold, 1)),
            Place(1, mushrooms: 45, minutes: 100, new Reward(RewardType.HellevatorProfileBackgroundSilver, 1)),
            Place(1, mushrooms: 35, minutes: 80, new Reward(RewardType.HellevatorProfileBackgroundBronze, 1)),
            Place(2, mushrooms: 25, minutes: 60), Place(5, mushrooms: 15, minutes: 50), Place(10, mushrooms: 5, minutes: 40),
            Place(10, mushrooms: 0, minutes: 30));

        (int, Reward[]) Place(int guilds, int mushrooms, int minutes, params Reward[] medal)
        {
            // The mushroom count also sets the hourglasses, and the gold is worked out for this
            // hero.
            Reward[] prizes =
            [
                new(RewardType.Mushrooms, mushrooms), new(RewardType.Gold, me.CoinsFor(minutes)),
                new(RewardType.Hourglass, mushrooms), .. medal,
            ];
            // Drops empty prizes, which leaves the last bracket with gold alone.
            return (guilds, [.. prizes.Where(prize => prize.Amount > 0)]);
        }
    }
}
