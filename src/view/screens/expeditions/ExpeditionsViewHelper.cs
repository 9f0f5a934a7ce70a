/*
 * Gives the expedition screens common ways to fill their images, texts, tool tips and reward
 * grids, and to open a tutorial step. It keeps no state and writes only into the objects it is
 * handed. Encounter pictures are set in a load callback, which may run after the method has
 * returned, whereas the monster config is read at once and replaced by default values when it is
 * not there.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>What the screens of expeditions share: the encounters' pictures, points, tool tips and the tutorial's steps.</summary>
public static class ExpeditionsViewHelper
{
    const string EncounterSpritePrefix = "encounter";

    /// <summary>The set of pictures that holds an encounter.</summary>
    public static ContentIdentifier GetEncounterCycleContentIdentifier(EncounterID encounter)
    {
        // General encounters share the set EncounterBasics; others take one by number, such as
        // EncounterCycle3 for cycle 3, with the suffix added. The bundle path is put in lower case
        // while the asset name keeps its capitals.
        var cycle = ExpeditionsHelper.EncounterToAssetBundleCycleID(encounter);
        string name = (cycle.BelongsToGeneralAssets() ? "EncounterBasics" : $"EncounterCycle{(int)cycle}") + ContentIdentifierHelper.Suffix;
        return new(typeof(SpriteArray), $"expeditions/{name.ToLowerInvariant()}", name);
    }

    public static void SetEncounterImage(EncounterID encounter, Image image) => Show(encounter, image, isRound: false);
    public static void SetRoundEncounterImage(EncounterID encounter, Image image) => Show(encounter, image, isRound: true);

    /// <summary>A picture that was not preloaded is shown when it arrives.</summary>
    static void Show(EncounterID encounter, Image image, bool isRound)
    {
        // The default picture goes in first, so that a reused image does not show the previous
        // encounter while the set loads. It also stays for None and when no sprite is found.
        image.Sprite = SpriteProvider.DefaultSprite;
        if (encounter == EncounterID.None) return;
        var set = GetEncounterCycleContentIdentifier(encounter);
        var show = image.ShowLater();
        string name = $"{EncounterSpritePrefix}{(int)encounter}";
        ContentManager.LoadContent(set, () =>
        {
            // For encounter 5 the flat picture must be named exactly encounter5, the round one
            // must begin with encounter5_. The underscore keeps encounter51_ from matching. Of
            // several matches the last is taken.
            var sprite = ContentManager.GetContent<SpriteArray>(set)?.Sprites.FindLast(each => isRound ? each.Name.HasPrefix($"{name}_") : each.Name == name);
            if (sprite == null) Log.Error($"Image for id {encounter} could not be loaded");
            else show(sprite);
        });
    }

    public static (Vector2 Size, Vector2 Position) GetMonsterShadowSize(int monsterId)
    {
        var config = ContentManager.GetContent<ExpeditionsMonsterConfig>();
        var entry = config?.Get(monsterId);
        // The warning is only for a config that lacks this monster. A config that is not loaded
        // leads to the same default entry without a message.
        if (config != null && entry == null)
            Log.Warning($"Expeditions - No shadow size defined for monster with id '{monsterId}'. Fallback to using medium size.");
        entry ??= new();
        return (entry.Size, entry.Position);
    }

    /// <summary>White, and red below 0.</summary>
    public static void SetScore(KestroText text, int score, bool signed = false)
    {
        text.Text = signed ? score.ToSignedNumberString() : score.ToString(CultureInfo.InvariantCulture);
        text.Color = score < 0 ? ColorProvider.FontColors.Red : ColorProvider.FontColors.White;
    }

    public static void SetExpeditionsRewardTooltip(ToolTip toolTip, Reward reward)
    {
        toolTip.UseText = true;
        toolTip.ToolTipTextID = RewardHelper.GetExpeditionsRewardTooltip(GameModelManager.CurrentGameModel, reward.Type, reward.Amount);
    }

    /// <summary>What the chest or the whole expedition has brought.</summary>
    public static void ShowRewards(RewardGrid grid, Expeditions expeditions)
    {
        grid.TooltipSetAction = SetExpeditionsRewardTooltip;
        grid.ShowRewards(expeditions.Rewards, RewardBoni.Expeditions, showText: true);
    }

    /// <summary>The tutorial's step for a screen, while the tutorial of expeditions runs.</summary>
    public static OpenFtaPanelCommand? GetOpenExpeditionsFtaCommand(ScreenType screen, GameModel model) =>
        model.Expeditions.ShowTutorial && ExpeditionsTutorial.FirstStep(screen, model.Expeditions.CrossroadNumber) is { } step
            ? new(FtaType.Expeditions, step)
            : null;

    /// <summary>
    /// False when the tutorial is not running or has no step for this screen and crossroad, because
    /// the command is null then, and also when the command itself does not succeed.
    /// </summary>
    public static bool TryOpenExpeditionsFta(ScreenType screen, GameModel model) => GetOpenExpeditionsFtaCommand(screen, model)?.TryExecute() == true;
}
