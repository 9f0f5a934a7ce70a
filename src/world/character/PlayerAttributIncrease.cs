/*
 * Sells one point of the attribute whose index the call names, for coins, and reports the purchase
 * to the tasks.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerAttributIncrease : Command
{
    /// <summary>
    /// In the order of the attributes, as the same index picks the task.
    /// </summary>
    static readonly TaskType[] deeds =
        [TaskType.AttributeStrenght, TaskType.AttributeDex, TaskType.AttributeInt, TaskType.AttributeConst, TaskType.AttributeLuck];

    public override void Run(Call call)
    {
        int attribute = call.Index(0, Character.Attributes);
        var me = call.Me;
        var character = call.Me.Character;
        // Priced by the points bought so far, so it must be read before the count goes up.
        int price = PriceCalculations.CalculateAttributeBoostPrice((int)character.Bought[attribute]);
        call.Pay(coins: price);
        character.Attribute[attribute]++;
        character.Bought[attribute]++;
        me.Report(deeds[attribute]);
        me.Report(TaskType.AttributeNormal);
        me.Report(TaskType.SpentGoldAttributes, price);
    }
}
