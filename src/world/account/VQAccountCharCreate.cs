/*
 * Creates a character for the signed-in account: Birth.Create checks the request and makes the
 * hero, and Add links him to the account and answers with the record.
 */
namespace KestroGames.PracticeWorld;

sealed class VQAccountCharCreate : AccountCommand
{
    public override bool NeedsSession => false;

    protected override void Run(Call call, Account account)
    {
        // Parameter 0 is the account's id, which AccountCommand has already compared.
        string name = call.Text(1);
        var gender = call.Enum<Gender>(2);
        var race = call.Enum<Race>(3);
        var ownClass = call.Enum<Class>(4);
        string face = call.Text(5);
        string language = call.Text(7);
        Add(call, account, Birth.Create(call, name, gender, race, ownClass, face, language));
    }
}
