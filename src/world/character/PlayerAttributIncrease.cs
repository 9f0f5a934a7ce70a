namespace KestroGames.PracticeWorld;

sealed class PlayerAttributIncrease : Command
{
    static readonly TaskType[] deeds =
        [TaskType.AttributeStrenght, TaskType.AttributeDex, TaskType.AttributeInt, TaskType.AttributeConst, TaskType.AttributeLuck];

    public override void Run(Call call)
    {
        var attribute = call.Index(0, Character.Attributes);
        var (me, character) = (call.Me, call.Me.Character);
        var price = PriceCalculations.CalculateAttributeBoostPrice((int)character.Bought[attribute]);
        call.Pay(coins: price);
        character.Attribute[attribute]++;
        character.Bought[attribute]++;
        me.Report(deeds[attribute]);
        me.Report(TaskType.AttributeNormal);
        me.Report(TaskType.SpentGoldAttributes, price);
    }
}
