namespace KestroGames.PracticeWorld;

sealed class PlayerAttributIncrease : Command
{
    public override void Run(Call call)
    {
        var (character, index) = (call.Me.Character, call.Int(0) - 1);
        call.Refuse(index is < 0 or >= Character.Attributes);
        call.Pay(coins: PriceCalculations.CalculateAttributeBoostPrice((int)character.Bought[index]));
        character.Attribute[index]++;
        character.Bought[index]++;
    }
}
