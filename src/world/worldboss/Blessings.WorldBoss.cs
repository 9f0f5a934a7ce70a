namespace KestroGames.PracticeWorld;

partial class Blessings
{
    const int MostSiegeGoods = 9999;

    [Word] void Banners(Hero me, long number) => me.Siege.Banners = (int)Math.Clamp(number, 0, MostSiegeGoods);

    [Word] void Catalysts(Hero me, long number) => me.Siege.Catalysts = Math.Clamp(number, 0, MostSiegeGoods);

    /// <summary>A whole giant of that level takes the place of the present one.</summary>
    [Word]
    void Giant(Hero me, long level)
    {
        var siege = me.Siege;
        if (siege.IsOpen) siege.Giant = PracticeWorld.Giant.Arrive((int)Math.Clamp(level, 1, MostSiegeGoods), siege.Giant.PartLife, realm.Now);
    }

    /// <summary>Of the part that the character shoots at, in percent; at 0 he has broken it.</summary>
    [Word]
    void GiantLife(Hero me, long percent)
    {
        if (me.Siege is not { IsOpen: true, Shift.Level: var level, Giant: var giant }) return;
        if (percent > 0) giant.PartAt(level).Life = Math.Max(1, giant.PartLife * Math.Min(percent, 100) / 100);
        else new Bombardment(me.Siege).Hurt(level, giant.PartLife, realm.Now, isOwnShot: true);
    }

    /// <summary>So many of each of the giants' chests are ready to be opened.</summary>
    [Word] void GiantChests(Hero me, long number) => Array.Fill(me.Siege.Chests.Ready, (int)Math.Clamp(number, 0, Mail.Capacity));

    /// <summary>Fills all slots of the catapult, which is lent if need be, up to that step.</summary>
    [Word]
    void GiantCatapult(Hero me, long step)
    {
        if (!me.Siege.IsOpen) return;
        var catapult = me.Siege.Catapult ??= Catapult.Rent(me.Siege);
        foreach (var kind in CatapultUpgrade.Kinds.OrderBy(_ => realm.Random.Next()).Where(catapult.HasRoomFor)) catapult.Fit(kind);
        catapult.Slots = catapult.Slots.ConvertAll(slot => slot with { Step = (int)Math.Clamp(step, 1, Varnquist.Models.WorldBoss.UpgradeMaxLevel) });
        catapult.Restock(realm.Random);
    }
}
