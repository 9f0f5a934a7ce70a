namespace KestroGames.PracticeWorld;

/// <summary>Commands about a character's own password and mail, which prove the password instead of having a session.</summary>
abstract class ProvedCommand(int nameAt) : Command
{
    public override bool NeedsSession => false;

    public sealed override void Run(Call call)
    {
        string name = call.Text(nameAt);
        string hash = call.Text(nameAt + 1);
        long count = call.Long(nameAt + 2);
        var hero = call.Realm.Find(call.World, name);
        call.Refuse(hero == null || !AccountLogin.Proves(hero.Character, hash, count), AccountLogin.WrongPassword);
        Run(call, hero);
    }

    protected abstract void Run(Call call, Hero hero);
}
