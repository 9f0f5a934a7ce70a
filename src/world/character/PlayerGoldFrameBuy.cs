/*
 * Sells the gold frame for mushrooms, once only, and puts it on at once; -1 keeps it for ever.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerGoldFrameBuy : Command
{
    public override void Run(Call call)
    {
        var own = call.Me.Settings;
        call.Refuse(own.Frames.ContainsKey(FrameType.Gold));
        call.Pay(mushrooms: Costs.GoldFrameCost);
        own.Frames[FrameType.Gold] = -1;
        own.Frame = FrameType.Gold;
    }
}
