namespace KestroGames.PracticeWorld;

/// <summary>The player's choice before two doors or in a room.</summary>
sealed class IADungeonInteract : RunCommand
{
    protected override void Play(Call call, Run run)
    {
        if (new RunChoices(call.Me).Take(call.Enum<DungeonInteractionType>(0)) is { } prize)
            call.Reply("reward", Wire.Numbers([(long)RewardSource.LegendaryDungeon, .. Wire.Pairs([prize])]));
    }
}
