/*
 * Answers with a fixed version and country, and with the world's start text only where an opening
 * time is set.
 */
namespace KestroGames.PracticeWorld;

sealed class GetServerVersion : Command
{
    const long Version = 27_000;

    public override bool NeedsSession => false;

    public override void Run(Call call)
    {
        call.Reply("serverversion", Wire.Number(Version));
        call.Reply("country", ":GB");
        if (call.Realm.Ledger.Part<WorldStart>(call.World).Write() is { } start) call.Reply("preregister", start);
    }
}
