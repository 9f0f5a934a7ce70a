namespace KestroGames.PracticeWorld;

/// <summary>Buys life after a fall: a fifth of it, or all.</summary>
sealed class IADungeonGetLife : RunCommand
{
    public const int PartialPrice = 10;

    protected override void Play(Call call, Run run)
    {
        var refill = call.Enum<IADungeonGetLifeType>(1);
        int offered = call.Int(2);
        call.Refuse(run.Descent.Status != DungeonStatus.Dead || refill == IADungeonGetLifeType.None);
        bool isFull = refill == IADungeonGetLifeType.LifeFull;
        int price = isFull ? Varnquist.Models.Dungeons.GetFullLifeMushroomCost(run.RegainedLife) : PartialPrice;
        // The full price falls while the player looks at it: he may offer more than is taken.
        call.Refuse(offered < price || (!isFull && run.RegainedLife >= 1));
        call.Pay(mushrooms: price);
        run.FellAt -= Varnquist.Models.Dungeons.FullLifeDuration * (isFull ? 100 : DotRules.RefillPartialLife) / 100;
    }
}
