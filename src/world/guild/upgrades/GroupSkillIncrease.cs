namespace KestroGames.PracticeWorld;

/// <summary>Buys the next level of an own skill. The level named must be the present one, so that nothing is bought twice.</summary>
sealed class GroupSkillIncrease : GuildCommand
{
    protected override void Run(Call call, Club guild, Seat own)
    {
        var skill = call.Enum<GroupSkill>(0);
        var membership = call.Me.Membership;
        var (coins, mushrooms) = membership.PriceOf(skill);
        call.Refuse(call.Int(1) != membership.Skills[(int)skill] || coins == 0);
        call.Refuse(skill == GroupSkill.Pet && !guild.HasPet);
        call.Pay(coins, mushrooms);

        membership.Skills[(int)skill]++;
        guild.Tell("dg", $"{Clock.Local:HH:mm} {call.Me.Character.Name}", coins);
        call.Me.Report(TaskType.GroupUpgrade);
    }
}
