namespace KestroGames.PracticeWorld;

partial class Blessings
{
    /// <summary>Fills the inbox up to so many letters.</summary>
    [Word]
    void Letters(Hero me, long number)
    {
        for (long missing = Math.Min(number, Mail.Capacity) - me.Mail.LetterCount; missing > 0; missing--)
            me.Correspondence.ReceiveAny(realm.Now - missing * 5 * Balance.Hour);
    }

    /// <summary>So many strangers attack in the arena, now.</summary>
    [Word]
    void Attacked(Hero me, long number)
    {
        for (int i = 0; i < Math.Clamp(number, 1, Mail.Capacity); i++) new ArenaAssault().Strike(me, realm.Now);
    }

    /// <summary>So many entries for the log, of all kinds in turn. Those that it has no other room for are pinned.</summary>
    [Word] void Battles(Hero me, long number) => new SampleMail(me).LogBattles((int)Math.Clamp(number, 1, 2 * Mail.Capacity));

    /// <summary>One message of every kind.</summary>
    [Word] void MailAll(Hero me, long number) => new SampleMail(me).PostAll();
}
