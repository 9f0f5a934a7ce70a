using System.Text;

namespace KestroGames.PracticeWorld;

sealed class AccountLogin : Command
{
    public const string WrongPassword = "wrong pass";

    public override bool NeedsSession => false;

    public override void Run(Call call)
    {
        string name = call.Text(0);
        string hash = call.Text(1);
        long count = call.Long(2);
        var hero = call.Realm.Find(call.World, name);
        call.Refuse(hero == null || !Proves(hero.Character, hash, count), WrongPassword);
        Enter(call, hero, device: call.Text(3));
    }

    /// <summary>Whether a hash, made with the login count that the client sent along, comes from the character's password.</summary>
    public static bool Proves(Character character, string hash, long count) =>
        hash == RequestHelper.GetSha1Hash(character.PasswordHash + count.ToString(CultureInfo.InvariantCulture), Encoding.ASCII);

    /// <summary>Begins the character's session, which tells the client everything. Whoever plays him again has thought better of deleting him.</summary>
    public static void Enter(Call call, Hero hero, string device)
    {
        if (hero.Account?.Characters.Find(character => character.Is(hero)) is { } listed) listed.DeleteAt = 0;
        hero.Achievements.NoteLogin(device);
        hero.Character.LoginCount++;
        hero.Character.LastLogin = call.Now;
        hero.Settle();
        if (hero.Vacation.End(call.Now) is { Length: > 0 } reward) call.Reply("reward", Wire.Numbers(reward));

        var session = call.Session = call.Server.Open(hero);
        call.Reply("sessionid", ":" + session.ID);
        call.Reply("cryptoid", ":" + session.CryptoID);
        call.Reply("cryptokey", ":" + session.CryptoKey);
        call.Reply("playerid", Wire.Number(hero.ID));
        if (hero.Character.NeedsNewName) call.Reply("need", ":usernameUpdate");
        call.Reply("logincount", Wire.Number(hero.Character.LoginCount));
    }
}
