using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>Claims his parcels, which mostly hold the prizes of rankings.</summary>
sealed class PostHabit(DailyPlayer player) : Habit(player)
{
    public override void Visit()
    {
        foreach (var parcel in Me.Mail.Parcels.FindAll(parcel => parcel.Status != PendingRewardStatus.ReadClaimed))
        {
            Send<PendingRewardClaim>(parcel.ID);
            Player.Tidy();
        }
    }
}
