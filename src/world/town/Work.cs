/*
 * Runs the city guard's shifts through the character's single action: a free character starts one,
 * and it ends either by stopping or by collecting the pay.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerWorkStart : Command
{
    const int LongestShift = 10;

    public override void Run(Call call)
    {
        call.Refuse(!call.Me.Character.IsFree || call.Int(0) is < 1 or > LongestShift);
        call.Me.Character.Start(ActionStatus.Working, call.Int(0), call.Long(0) * Balance.Hour);
    }
}

/// <summary>
/// Breaks off a shift at any time, without pay for hours already worked.
/// </summary>
sealed class PlayerWorkStop : Command
{
    public override void Run(Call call)
    {
        call.Refuse(call.Me.Character.Action != ActionStatus.Working);
        call.Me.Character.Stop();
    }
}

sealed class PlayerWorkFinished : Command
{
    public override void Run(Call call)
    {
        var character = call.Me.Character;
        call.Refuse(character.Action != ActionStatus.Working || character.ActionEnd > call.Now);
        // The action's index holds the hours chosen at the start, so 3 at a wage of 200 pays 600.
        var pay = character.ActionIndex * call.Me.WagePerHour;
        call.Me.Purse.Coins += pay;
        character.Stop();
        call.Reply("workreward", Wire.Number(pay));
    }
}
