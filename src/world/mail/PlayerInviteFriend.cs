namespace KestroGames.PracticeWorld;

/// <summary>Takes an invitation for somebody who does not play. It goes no further: nobody else can enter a practice world.</summary>
sealed class PlayerInviteFriend : Command
{
    public override void Run(Call call) => call.Refuse(!SignIn.IsMail(call.Text(0)), "valid email required");
}
