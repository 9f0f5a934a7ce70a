namespace KestroGames.PracticeWorld;

/// <summary>Pays a reward out. Asked again, as after a lost answer, it agrees and pays nothing.</summary>
sealed class PendingRewardClaim : Command
{
    public override void Run(Call call)
    {
        var me = call.Me;
        var parcel = call.Me.Mail.FindParcel(call.Long(0));
        call.Refuse(parcel == null);
        if (parcel.Status == PendingRewardStatus.ReadClaimed) return;
        foreach (var item in parcel.Items)
        {
            call.Refuse(!me.Bags.TryStore(item), Bags.NoRoom);
            me.Report(new ItemGained(item));
        }
        me.Give(parcel.Rewards);
        parcel.Status = PendingRewardStatus.ReadClaimed;
    }
}
