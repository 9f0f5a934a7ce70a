namespace KestroGames.PracticeWorld;

/// <summary>Gives a pet one fruit of its element, or as many as it takes. Each is a level.</summary>
sealed class PlayerPetFeed : Command
{
    public override void Run(Call call)
    {
        var breed = Kennel.Own(call, 0);
        bool fillsUp = call.Flag(2);
        var me = call.Me;
        var kennel = call.Me.Pets;
        int element = (int)breed.Element;
        call.Refuse(kennel.Appetite(breed) == 0, "pet is not hungry");
        call.Refuse(me.Purse.Fruits[element] == 0, "pet has no fruit");

        int fruits = fillsUp ? (int)Math.Min(kennel.Appetite(breed), me.Purse.Fruits[element]) : 1;
        me.Purse.Fruits[element] -= fruits;
        kennel.Levels[breed.ID - 1] += fruits;
        kennel.Eaten[breed.ID - 1] += fruits;
        me.Report(TaskType.PetsFeedNormal, fruits);
        me.Report(TaskType.PetsFeedShadow + element, fruits);
    }
}
