/*
 * Checks the chosen pet and floor, takes the payment for a wait, fights the duel, and then stores
 * progress, rewards and the next free time.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Sends one pet against the next wild one of its habitat, for that one's egg and some fruit.</summary>
sealed class PetsDungeonFight : Command
{
    const double WildStrength = 0.9;
    const int Fruits = 5;

    public override void Run(Call call)
    {
        bool pays = call.Flag(0);
        var element = (PetType)call.Index(1, Breed.Elements);
        int floor = call.Index(2, Breed.PerElement);
        var breed = Kennel.Own(call, 3);
        var me = call.Me;
        var kennel = call.Me.Pets;
        // The floor must equal the number already beaten, so wild pets are met in order and none
        // twice.
        call.Refuse(breed.Element != element || floor != kennel.Habitats[(int)element]);
        // Follows the checks, so a refused choice costs nothing.
        call.PayForWait(pays ? SkipFlag.Paid : default, kennel.NextHabitatFight);

        var wild = Breed.At(element, floor);
        var duel = new Duel(kennel.Fighter(breed).OnHeroSide(), Foes.Monster(wild.Monster, Kennel.WildLevel(floor), WildStrength), call.Random);
        if (duel.LeftWon)
        {
            kennel.Habitats[(int)element]++;
            kennel.GiveFruit(element, Fruits);
            // The toilet's pet leaves no egg here; Kennel.SearchDrain gives it later.
            if (wild.ID != PetHaunt.ToiletPet) kennel.FindEgg(wild);
        }
        // The rest starts after a defeat too.
        kennel.NextHabitatFight = call.Now + Kennel.HabitatRest;
        me.Report(TaskType.PetsFightDungeon);
        call.ReplyBattle(new Battle(FightType.PetsDungeon, duel, new Spoils(duel.LeftWon)) { Level = floor + 1 });
    }
}
