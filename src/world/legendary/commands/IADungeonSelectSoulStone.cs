namespace KestroGames.PracticeWorld;

/// <summary>Keeps one of a boss's three gems of fate, which ends his room. The same choice again, as after a lost answer, changes nothing.</summary>
sealed class IADungeonSelectSoulStone : RunCommand
{
    protected override void Play(Call call, Run run)
    {
        var gem = call.Enum<DungeonGemOfFate>(0);
        var gems = run.Descent.Gems;
        call.Refuse(!gems.Offered.Contains(gem));
        if (gems.Kept.Contains(gem)) return;
        call.Refuse(run.Descent.Step?.Kind != DungeonStep.LootGemOfFate);
        gems.Kept.Add(gem);
        run.Descent.GoOn();
    }
}
