namespace KestroGames.PracticeWorld;

/// <summary>Presses ten fruits of a kind into a large potion of the attribute that their pets raise.</summary>
sealed class PlayerWitchBrewPotion : Command
{
    public const int FruitsForOne = 10;

    public override void Run(Call call)
    {
        var me = call.Me;
        long[] fruits = call.Me.Purse.Fruits;
        int fruit = call.Int(0, 0, fruits.Length - 1);
        call.Refuse(!me.Witch.KnowsAll || fruits[fruit] < FruitsForOne);
        fruits[fruit] -= FruitsForOne;
        var attribute = Enum.GetValues<AttributeType>().First(type => type.ToPetType() == (PetType)fruit);
        me.Bags.Store(PotionKinds.Make(PotionKinds.Of(attribute, PotionSize.Big), me.Character.Level));
        me.Report(TaskType.WitchBrew);
    }
}
