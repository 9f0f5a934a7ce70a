namespace KestroGames.PracticeWorld;

/// <summary>Opens all the giants' chests, or all fight chests. Items that find no room go to the mail.</summary>
sealed class WorldBossOpenChest : Command
{
    public override void Run(Call call)
    {
        bool isDaily = call.Flag(0);
        var me = call.Me;
        var chests = call.Me.Siege.Chests;
        call.Refuse(!me.Siege.IsOpen);
        var loot = isDaily ? chests.OpenBossChests(new(me)) : chests.OpenFightChests(new(me));
        me.Give(loot.Rewards);
        foreach (var item in loot.Items)
        {
            if (me.Bags.TryStore(item)) me.Report(new ItemGained(item));
            else me.Mail.Reward(RewardMessageType.WorldBoss, [], [item], SiegeChests.MailName);
        }
        long[] pairs = [.. Wire.Pairs([.. loot.Rewards, new(RewardType.ItemRandom, loot.Items.Count)])];
        call.Reply("wbrewardresources", Wire.Numbers([pairs.Length, .. pairs]));
    }
}
