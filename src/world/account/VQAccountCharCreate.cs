namespace KestroGames.PracticeWorld;

sealed class VQAccountCharCreate : AccountCommand
{
    public override bool NeedsSession => false;

    protected override void Run(Call call, Account account)
    {
        var (name, gender, race, ownClass) = (call.Text(1), call.Enum<Gender>(2), call.Enum<Race>(3), call.Enum<Class>(4));
        var (face, language) = (call.Text(5), call.Text(7));
        Add(call, account, Birth.Create(call, name, gender, race, ownClass, face, language));
    }
}
