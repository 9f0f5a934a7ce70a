namespace KestroGames.PracticeWorld;

/// <summary>Gives the character to the account, and him the reward for it. Whoever asks again, because the answer got lost, only hears it again.</summary>
sealed class VQAccountCharAdd : AccountCommand
{
    protected override void Run(Call call, Account account)
    {
        var me = call.Me;
        if (account.Characters.Find(character => character.Is(me)) is { } added)
        {
            Tell(call, account, added);
            return;
        }
        if (me.Character.Account != "") throw new AccountError(VQAccountErrorCodes.CHARACTER_CONNECTED_OTHER);
        Add(call, account, me);
        bool waits = me.WorldStart.Opens > call.Now;
        me.Give(new Reward(RewardType.Mushrooms, waits ? SsoManager.PreLaunchCharacterConnectReward : SsoManager.VQAccountCharacterConnectReward));
    }
}
