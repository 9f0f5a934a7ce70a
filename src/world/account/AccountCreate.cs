/*
 * Creates a character in the call's world from the request's parameters, then gives it its mail
 * and password hash. Birth.Create does the refusing, so nothing is set on a hero who was turned
 * down.
 */
namespace KestroGames.PracticeWorld;

sealed class AccountCreate : Command
{
    public override bool NeedsSession => false;

    public override void Run(Call call)
    {
        string name = call.Text(0);
        string password = call.Text(1);
        string mail = call.Text(2);
        var gender = call.Enum<Gender>(3);
        var race = call.Enum<Race>(4);
        var ownClass = call.Enum<Class>(5);
        string face = call.Text(6);
        string language = call.Text(9);
        var hero = Birth.Create(call, name, gender, race, ownClass, face, language);
        // AccountLogin.Proves joins this stored hash with the login count, so both have to keep to
        // the same scheme.
        hero.Character.PasswordHash = RequestHelper.HashPasswordSaltOnly(password);
        hero.Character.Mail = mail;
    }
}
