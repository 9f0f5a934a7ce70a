namespace KestroGames.PracticeWorld;

/// <summary>Tells what a reward holds. Both lists are sent even if empty, or the client would keep those of the last reward.</summary>
sealed class PendingRewardView : Command
{
    public override void Run(Call call)
    {
        var parcel = call.Me.Mail.FindParcel(call.Long(0));
        call.Refuse(parcel == null);
        if (parcel.Status == PendingRewardStatus.UnReadNotClaimed) parcel.Status = PendingRewardStatus.ReadNotClaimed;
        call.Reply("pendingrewardressources", Wire.Numbers([.. Wire.Pairs(parcel.Rewards)]));
        call.Reply("pendingrewarditems", Wire.Items(parcel.Items));
    }
}
