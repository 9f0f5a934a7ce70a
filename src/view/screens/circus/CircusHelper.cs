namespace KestroGames.Varnquist.View.Screens;

/// <summary>The way to a monster of the circus, and what its levels mean in percent.</summary>
public static class CircusHelper
{
    public const int MonsterLevelStep = 5, LootLevelStep = 25, HighestLootLevel = 4;
    public const string Ambient = "circus_ambient";
    public const float AmbientVolume = 1.2f;

    /// <summary>The rank of a monster whose round is over.</summary>
    const int NoRank = -1;

    /// <summary>The shares of the boss's life that win his rewards. The last one is his defeat.</summary>
    public static IReadOnlyList<int> BossPercentages { get; } = [15, 20, 25, 30, 40, 50, 75, 100];

    /// <summary>In landscape the ranking opens, with the monster beside it.</summary>
    public static void OpenCircus(CircusScreenState state) => OpenCircus(state, GameModelManager.CurrentGameModel.Circus.Joined);

    public static void OpenCircus(CircusScreenState state, bool isJoined)
    {
        var monster = state == CircusScreenState.Trash ? CircusScreenState.Trash : CircusScreenState.Boss;
        if (ScreenManager.IsPortrait) new ShowCircusScreenCommand(state, isJoined).Execute();
        else new ShowCircusScreenCommand(CircusScreenState.Ranking, isJoined, new(monster)).Execute();
    }

    /// <summary>Whose next way has to be chosen; null for nobody's.</summary>
    public static CircusScreenState? AwaitsChoice(Circus circus) =>
        circus.CurrentCircusTrashEnemy?.EnemyCurrentRank == NoRank ? CircusScreenState.Trash
        : circus.CurrentCircusBossEnemy?.EnemyCurrentRank == NoRank ? CircusScreenState.Boss
        : null;

    public static NavigationSection SectionOf(CircusScreenState state) =>
        state == CircusScreenState.Boss ? NavigationSection.CircusBoss : NavigationSection.CircusTrash;

    /// <summary>One for each of <see cref="BossPercentages"/>, if the server sent as many.</summary>
    public static Reward[] GetBossRewards(Circus circus) => [.. circus.BossRewards.Select(step => new Reward(step.Key[0], step.Value))];

    public static int GetMonsterMultiplierLevelValue(int level) => level * MonsterLevelStep;

    public static int GetLootLevelValue(int level) => Math.Abs(level) <= HighestLootLevel ? level * LootLevelStep : 0;

    public static string GetCircusHeaderTrashTitleTextID(CircusType type) => type == CircusType.None ? "" : $"circus_trash_interaction_title_0{(int)type}";

    public static string LocalizeCircusMonsterTextIcon(string value) => $"{TextIcons.IconCircusMonster}{ResourceLocaHelper.Spacing} {value}";

    public static string LocalizeCircusRewardTextIcon(string value) => $"{TextIcons.IconCircusReward}{ResourceLocaHelper.Spacing} {value}";

    /// <summary>With a plus before what is more than nothing.</summary>
    public static string Signed(int value) => value > 0 ? value.ToSignedNumberString() : value.ToNumberString();

    public static void SetRewardTooltip(ToolTip tooltip, Reward reward)
    {
        RewardHelper.GetRewardTooltip(GameModelManager.CurrentGameModel, reward.Type, reward.Amount, out string text, RewardBoni.None);
        tooltip.Enabled = true;
        tooltip.GetText = () => text;
    }

    public static void PlaySound(string name) => SoundPlayer.LoadAndPlay($"sounds/circus/{name}", volume: 0.5f, singleInstance: true, restartExisting: true);
}
