/*
 * Narrows the general dungeon screen to the training camp: the overrides fix the card, the
 * selected button and an empty set of unlocks, and entering goes through the base's
 * OnDungeonClicked.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The map with the one dungeon that needs no key.</summary>
public sealed class TrainingCampDungeonsScreen : ADungeonsScreen
{
    [Bound] Image backgroundImage = null!;
    [Bound] KestroButton? enterButton;

    public override ScreenType Type => ScreenType.TrainingCampDungeons;

    protected override DungeonCardType CardType => DungeonCardType.TrainingCamp;
    protected override HashSet<DungeonType> RecentlyUnlockedDungeons { get; } = [];
    /// <summary>
    /// The selection is fixed, so the setter discards what it is given.
    /// </summary>
    protected override int LastSelectedButtonIndex { get => 1; set { } }

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        backgroundImage.Sprite = ContentManager.GetContent<Sprite>(MapIdentifier);
        enterButton?.Object.Active = dungeonButtons[0].Interactable;
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        if (!GameModel.Dungeons.ShowTrainingCampComic) return;
        // Cleared before the comic opens, so the check above stops it at the next opening.
        GameModel.Dungeons.ShowTrainingCampComic = false;
        new OpenComicCommand(ComicType.Training, debugOpen: false).Execute();
    }

    public void OnEnterClicked() => OnDungeonClicked(DungeonType.TrainingCamp);
}
