/*
 * Works out the opponents and prizes of the circus from the hero's level and Tent. It keeps no
 * state: Hero.Troupe makes a new one at each access and the properties compute afresh, so they
 * follow the track at once. A winner must therefore be given ArtistPrizes before the rank moves
 * on, as CircusStartBattle does.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Who stands in the ring against a hero, and what beating him brings.</summary>
sealed class Troupe(Hero me)
{
    /// <summary>
    /// The artists are monsters 1420 to 1429, the director 1430.
    /// </summary>
    public const int Artists = 10, FirstArtist = 1420, DirectorsNumber = FirstArtist + Artists;

    /// <summary>
    /// Artists go from 0.70 at step 0 to 0.88 at step 9, before the track's reinforcement.
    /// </summary>
    const double FirstStrength = 0.70, StrengthPerStep = 0.02, DirectorsStrength = 0.95;
    /// <summary>
    /// Loot does not scale these: three reinforcements give 10 + 2 * 3 = 16 coins.
    /// </summary>
    const int SilverCoins = 10, SilverPerReinforcement = 2;

    /// <summary>The shares of the director's life, in percent, that win his prizes.</summary>
    static readonly int[] thresholds = [15, 20, 25, 30, 40, 50, 75, 100];

    static readonly ElementalType[] elements = [ElementalType.Fire, ElementalType.Ice, ElementalType.Lightning];

    Tent Tent => me.Tent;
    int Level => me.Character.Level;

    /// <summary>From 0. Until the next way is chosen, the last one stays in the ring.</summary>
    int Step => (Tent.Artists.Rank == Track.Undecided ? Artists : Tent.Artists.Rank) - 1;

    /// <summary>
    /// The shuffled programme decides who comes, the step alone how strong he is.
    /// </summary>
    public Fighter Artist => Enter(Tent.Programme[Step], (FirstStrength + StrengthPerStep * Step) * Tent.Artists.Strength);
    public Fighter Director => Enter(DirectorsNumber, DirectorsStrength * Tent.Director.Strength * Tent.DirectorPercent / 100);

    public Reward[] ArtistPrizes
    {
        get
        {
            var track = Tent.Artists;
            Reward[] prizes =
            [
                Coins(track, minutes: 3), Experience(track, minutes: 3), Resource(track, Step),
                new(RewardType.CircusRankingPointsDaily, SilverCoins + SilverPerReinforcement * track.Reinforcement),
            ];
            // At a loot of -4 the scaled prizes come to 0 and drop out; the silver coins remain.
            return [.. prizes.Where(prize => prize.Amount > 0)];
        }
    }

    /// <summary>One for each threshold.</summary>
    public Reward[] DirectorPrizes
    {
        get
        {
            // Zero amounts stay in, because DirectorPrizesFor matches prizes to thresholds by
            // position.
            var track = Tent.Director;
            return
            [
                Coins(track, minutes: 6), track.Scaled(RewardType.CircusRankingPointsDaily, 20), Experience(track, minutes: 6),
                track.Scaled(RewardType.CircusRankingPointsSuper, 5), Resource(track, step: Level), track.Scaled(RewardType.CircusRankingPointsSuper, 10),
                track.Scaled(RewardType.Mushrooms, 1), new(RewardType.ItemEpic, 1),
            ];
        }
    }

    public static bool HasGoldenTicket(int rank) => rank is 3 or 6 or Artists;

    /// <summary>
    /// Damage of 42 percent reaches 15, 20, 25, 30 and 40, and so the first five prizes.
    /// </summary>
    public Reward[] DirectorPrizesFor(int damagePercent) =>
        [.. DirectorPrizes.Where((prize, step) => damagePercent >= thresholds[step] && prize.Amount > 0)];

    /// <summary>
    /// Whole division gives neighbours the same element in threes: 1422 to 1424 are Fire, 1425 to
    /// 1427 Ice.
    /// </summary>
    Fighter Enter(int monster, double strength) =>
        Foes.MonsterFor(me.Fighter, monster, strength).OfElement(elements[monster / elements.Length % elements.Length]);

    Reward Coins(Track track, int minutes) => track.Scaled(RewardType.Gold, me.CoinsFor(minutes));

    Reward Experience(Track track, int minutes) => track.Scaled(RewardType.XP, me.ExperienceFor(minutes));

    /// <summary>The steps take turns through what the hero has a use for.</summary>
    Reward Resource(Track track, int step)
    {
        List<Reward> useful = [new(RewardType.LuckyCoins, 2), new(RewardType.Hourglass, 1)];
        if (Level >= Restrictions.FortressUnlockLevel) useful.AddRange(Heap(RewardType.Wood), Heap(RewardType.Stone));
        if (Level >= Restrictions.BlacksmithUnlockLevel) useful.AddRange(Heap(RewardType.Metal), Heap(RewardType.Arcane));
        // With all six in the list, step 7 takes index 1, the hourglass.
        var chosen = useful[step % useful.Count];
        return track.Scaled(chosen.Type, chosen.Amount);
    }

    Reward Heap(RewardType material) => new(material, Balance.Heap(material, Level, size: 1));
}

partial class Hero
{
    public Troupe Troupe => new(this);
}
