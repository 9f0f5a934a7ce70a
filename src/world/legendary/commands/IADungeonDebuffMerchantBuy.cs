namespace KestroGames.PracticeWorld;

/// <summary>Takes a mishap off the merchant's hands, and his keys for it.</summary>
sealed class IADungeonDebuffMerchantBuy : RunCommand
{
    protected override void Play(Call call, Run run) =>
        new RunMerchants(call.Me).Trade(DungeonStep.Special_DebuffMerchant, ware: call.Enum<DungeonBuffType>(0), keys: call.Int(1));
}
