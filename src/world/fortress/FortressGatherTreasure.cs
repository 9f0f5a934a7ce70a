/*
 * Checks both amounts before moving either, so a refusal leaves depot and store unchanged.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Moves wood or stone from the secret depot into the store.</summary>
sealed class FortressGatherTreasure : Command
{
    public override void Run(Call call)
    {
        long wood = call.Long(0);
        long stone = call.Long(1);
        var purse = call.Me.Purse;
        var own = call.Me.Fortress;
        call.Refuse(wood < 0 || wood > purse.SecretWood, "need more wood");
        call.Refuse(stone < 0 || stone > purse.SecretStone, "need more stone");
        // An overfull store counts as no room, not less: with 450 wood in room for 400, stone can
        // still move if wood is 0.
        call.Refuse(wood > Math.Max(0, own.WoodRoom - purse.Wood) || stone > Math.Max(0, own.StoneRoom - purse.Stone), "fortress cannot exceed store limit");

        purse.SecretWood -= wood;
        purse.Wood += wood;
        purse.SecretStone -= stone;
        purse.Stone += stone;
    }
}
