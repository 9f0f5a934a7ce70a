namespace KestroGames.PracticeWorld;

/// <summary>Takes recruits on, who are trained in turn, or at once for an hourglass or a mushroom each.</summary>
sealed class FortressBuildUnitStart : Command
{
    public override void Run(Call call)
    {
        var unit = (UnitType)call.Int(0, 1, 3);
        var own = call.Me.Fortress;
        int amount = call.Int(1, 1, own.RoomFor(unit));
        var skip = call.Enum<SkipFlag>(2);
        call.Refuse(skip is not (SkipFlag.None or SkipFlag.Paid or SkipFlag.HourGlass));
        Outlay.Of(own.UnitPrice, amount).TakeFrom(call);
        call.Me.Purse.Pay(mushrooms: skip == SkipFlag.Paid ? amount : 0, hourglasses: skip == SkipFlag.HourGlass ? amount : 0);

        var troop = own.TroopOf(unit);
        if (skip != SkipFlag.None) troop.Count += amount;
        else
        {
            troop.Queue += amount;
            troop.Training ??= Job.Begin(call.Me, own.UnitPrice.Time);
        }
    }
}
