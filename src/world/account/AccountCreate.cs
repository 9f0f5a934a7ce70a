namespace KestroGames.PracticeWorld;

sealed class AccountCreate : Command
{
    public override bool NeedsSession => false;

    public override void Run(Call call)
    {
        var (name, password, mail) = (call.Text(0), call.Text(1), call.Text(2));
        var (gender, race, ownClass, face, language) = (call.Enum<Gender>(3), call.Enum<Race>(4), call.Enum<Class>(5), call.Text(6), call.Text(9));
        var hero = Birth.Create(call, name, gender, race, ownClass, face, language);
        hero.Character.PasswordHash = RequestHelper.HashPasswordSaltOnly(password);
        hero.Character.Mail = mail;
    }
}
