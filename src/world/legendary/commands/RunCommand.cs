namespace KestroGames.PracticeWorld;

/// <summary>A turn in the legendary dungeon. Its answer tells what this turn alone has changed, and which blessings and mishaps have acted.</summary>
abstract class RunCommand : Command
{
    protected const string Closed = "the dungeon is closed";

    public sealed override void Run(Call call)
    {
        var run = call.Me.Run;
        call.Refuse(!run.IsOn, Closed);
        run.Descent.BeginTurn();
        Play(call, run);
        // The client takes the difference of two tellings for the keys that a turn has brought.
        call.Send(RunSheets.State);
        if (run.Descent.Charms.Used is { Count: > 0 } used) call.Reply("usedbuffs", Wire.Numbers([.. used.Select(charm => (long)charm)]));
    }

    protected abstract void Play(Call call, Run run);
}
