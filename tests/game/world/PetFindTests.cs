/*
 * Lets adventures be won on the server's side and collects what Finds gives for them: first the
 * nest, then eggs and fruit. A second test covers the pet that comes out of the toilet.
 */
using KestroGames.Content;
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>Where nest, eggs and fruit come from.</summary>
public class PetFindTests : WithHero
{
    [Fact]
    public void Adventures_find_the_nest_from_level_75_and_then_fruit_and_the_eggs_of_their_place()
    {
        var haunt = PetHaunt.All[0];
        Enter();
        Change(me =>
        {
            me.Character.Level = 74;
            Assert.DoesNotContain(Adventures(20), found => found.Type == UnlockType.PetNest);
            me.Character.Level = 75;
            // At level 75 exactly one of twenty adventures brings the nest, so it is not offered
            // again while it waits to be taken.
            Assert.Single(Adventures(20), found => found.Type == UnlockType.PetNest);

            // Eggs are looked for only after the nest has been taken.
            me.Unlocks.Take(UnlockType.PetNest);
            Assert.Equal(ExpeditionMarkerType.Egg, me.Pets.MarkExpedition([haunt.Place]));
            int[] eggs = [.. Adventures(100).Where(found => found.Type == UnlockType.Pet).Select(found => found.ID)];
            Assert.Contains(haunt.Pet, eggs);
            Assert.All(eggs, pet => Assert.Equal(haunt.Place, PetHaunt.All.Single(other => other.Pet == pet).Place));
            // A hundred adventures with the nest bring 15 fruits, and 50 more for each pet day in
            // force: 65 with one.
            Assert.Equal(15 + 50 * me.Times(SpecialSubEvent.PetDay), me.Purse.Fruits.Sum());

            // Adventures without a find yield null, which OfType drops. Fruits go into the purse
            // on the way.
            Unlock[] Adventures(int count) =>
                [.. Enumerable.Range(0, count).Select(_ => Finds.After(me, new AdventureWon(haunt.Place, 0)).Unlock).OfType<Unlock>()];
        });
    }

    /// <summary>
    /// Both limits must be met, an aura of 49 and 18 beaten in the water habitat; one short of
    /// either yields nothing.
    /// </summary>
    [Theory]
    [InlineData(48, 18, false)]
    [InlineData(49, 17, false)]
    [InlineData(49, 18, true)]
    public void A_solemn_toilet_gives_back_the_pet_that_has_fled_from_its_habitat(int aura, int beaten, bool isFound)
    {
        Enter();
        Change(me =>
        {
            me.Pets.Habitats[(int)PetType.Water] = beaten;
            me.Pets.SearchDrain(aura);
            Assert.Equal(isFound, me.Unlocks.Waiting.Contains(new Unlock(UnlockType.Pet, PetHaunt.ToiletPet)));
        });
    }
}
