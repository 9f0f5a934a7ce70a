/*
 * Hands a word and number to the realm's Blessings, refusing when Give returns false.
 */
namespace KestroGames.PracticeWorld;

sealed class Bless : Command
{
    public override void Run(Call call)
    {
        string word = call.Text(0);
        long number = call.Long(1);
        call.Refuse(!call.Realm.Blessings.Give(call.Me, word, number), "unknown command");
    }
}
