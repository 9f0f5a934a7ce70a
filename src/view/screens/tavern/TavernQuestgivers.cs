namespace KestroGames.Varnquist.View.Components;

/// <summary>The tavern's table, where one of ten offers quests, or nobody.</summary>
public sealed class TavernQuestgivers : Component
{
    public const int NoQuestgiverIndex = -1;

    const string QuestgiverBundleRoot = "tavern/questgivers/";

    [Bound] List<Image> questgiverImages = null!;

    readonly HashSet<int> requestedQuestgivers = [];
    int questGiverIndex = NoQuestgiverIndex;

    /// <summary>Who sits there, or <see cref="NoQuestgiverIndex"/>.</summary>
    public int QuestGiverIndex
    {
        get => questGiverIndex;
        private set
        {
            questGiverIndex = value;
            for (int i = 0; i < questgiverImages.Count; i++) questgiverImages[i].Object.Active = i == value;
        }
    }

    public QuestGiverType QuestGiverType => (QuestGiverType)questGiverIndex;
    public bool IsAnybodyThere => questGiverIndex != NoQuestgiverIndex;

    /// <summary>Whoever sits there can be seen.</summary>
    public bool IsLoaded => !IsAnybodyThere || questgiverImages[questGiverIndex].Sprite != null;

    /// <summary>How far to the right of the table's middle he sits.</summary>
    public float Place => questgiverImages[questGiverIndex].Rect.LocalPosition.X;

    /// <summary>Shows who offers quests now; nobody while the character is busy, or has neither thirst nor beer left.</summary>
    /// <param name="arrived">Runs when a new picture is there, or will never be.</param>
    public void LoadQuestgiverImages(GameModel model, Action arrived)
    {
        var tavern = model.Tavern;
        bool isNobodyNeeded = model.GameStateMachine.ActionStatus != ActionStatus.None
            || (!tavern.AdventureTimeLeft && tavern.BeerBought >= tavern.MaxBeerAvailable);
        QuestGiverIndex = isNobodyNeeded ? NoQuestgiverIndex : QuestLocaHelper.QuestGiverIndex(model);
        if (!IsAnybodyThere || !requestedQuestgivers.Add(QuestGiverIndex)) return;
        int index = QuestGiverIndex;
        string name = QuestGiverType.ToBundleString() + ContentIdentifierHelper.Suffix;
        AssetBundleManager.LoadAsset<QuestGiverSprite>(QuestgiverBundleRoot + name, name, Show, failed: () =>
        {
            requestedQuestgivers.Remove(index);
            Show(null);
        });

        void Show(QuestGiverSprite? sprites)
        {
            var image = questgiverImages[index];
            image.Sprite = sprites?.BodySprite ?? SpriteProvider.DefaultSprite;
            if (image.Get<KestroButton>() is { } button) TavernRoom.Light(button, sprites?.HoverSprite);
            arrived();
        }
    }
}
