/*
 * Brings a whisper to the one named: a hero hears it through his own Talk, which drops it if he
 * ignores the sender, while a stranger answers through SmallTalk.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerWhisper : Command
{
    public const int Longest = 500;

    public override void Run(Call call)
    {
        var me = call.Me;
        string name = call.Text(0);
        string text = call.Text(1);
        call.Refuse(text.Trim() == "");
        call.Refuse(text.Length > Longest, "message too long");
        call.Refuse(name.Equals(me.Character.Name, StringComparison.OrdinalIgnoreCase), "talking to yourself");
        // Heroes are looked up first, so a stranger of the same name is reached only if no hero
        // bears it.
        if (call.Realm.Find(call.World, name) is { } hero) hero.Talk.Hear(me.ID, me.Character.Name, text, call.Now);
        else
        {
            var stranger = call.Realm.Population(call.World).Find(name);
            call.Refuse(stranger == null, "player not found");
            // Nothing is stored for the stranger; the answer lands among the sender's own
            // whispers, due some seconds later.
            SmallTalk.Answer(me, stranger, text);
        }
    }
}
