/*
 * Hands the ware and keys that the call names to RunMerchants.Trade, for Special_Merchant's room.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Buys a blessing for keys.</summary>
sealed class IADungeonMerchantBuy : RunCommand
{
    protected override void Play(Call call, Run run) =>
        new RunMerchants(call.Me).Trade(DungeonStep.Special_Merchant, ware: call.Enum<DungeonBuffType>(0), keys: call.Int(1));
}
