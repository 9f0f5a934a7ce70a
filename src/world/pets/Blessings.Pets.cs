/*
 * Words that change the hero's pets directly, clamping most numbers to what the kennel can hold.
 * Those that change levels also renew the pet duels.
 */
namespace KestroGames.PracticeWorld;

partial class Blessings
{
    [Word] void Egg(Hero me, long pet) => me.Unlocks.Add(UnlockType.Pet, (int)Math.Clamp(pet, 1, Breed.Count));

    [Word] void Fruits(Hero me, long number) => me.Give(new Reward(RewardType.PetMixedFruits, number));

    /// <summary>Takes the nest and hatches the first so many pets of each element, without a ceremony.</summary>
    [Word]
    void Hatch(Hero me, long each)
    {
        Take(UnlockType.PetNest, 1);
        foreach (var breed in Breed.AllElements.SelectMany(element => Breed.Of(element).Take((int)Math.Clamp(each, 0, Breed.PerElement))))
            Take(UnlockType.Pet, breed.ID);
        // Drops the day's opponent, so that the next Review finds one to match the new levels.
        me.PetDuels.Renew();

        void Take(UnlockType type, int id)
        {
            me.Unlocks.Add(type, id);
            me.Unlocks.Take(type, id);
        }
    }

    [Word]
    void PetLevel(Hero me, long level)
    {
        // Pets that do not live here stay at 0; 500 becomes 100, or 200 once all habitats are
        // explored.
        me.Pets.Levels = [.. me.Pets.Levels.Select(old => old == 0 ? 0 : (int)Math.Clamp(level, 1, me.Pets.LevelLimit))];
        me.PetDuels.Renew();
    }

    /// <summary>
    /// Breed.PerElement in all habitats makes HasExploredAll true, which raises the level limit.
    /// </summary>
    [Word] void Habitat(Hero me, long beaten) => Array.Fill(me.Pets.Habitats, (int)Math.Clamp(beaten, 0, Breed.PerElement));

    [Word]
    void PetRaid(Hero me, long _)
    {
        var assault = new PetAssault();
        if (assault.Threatens(me)) assault.Strike(me, realm.Now);
    }
}
