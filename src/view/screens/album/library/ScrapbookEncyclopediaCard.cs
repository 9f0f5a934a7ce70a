/*
 * Draws one book in two places. On its lectern UpdateContent fills a bonus text and a few counted
 * lines chosen by Type, and the highlighted book pulses. EnterContentViewMode hangs the same Card
 * into the contents, mirrored as its back, and LeaveContentViewMode undoes this. The parent of
 * Card is the only record of which state holds, and both Highlighted and OnUpdate look at it
 * before they touch the scale.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>One of the three books, on a lectern that tells how full it is and what that brings.</summary>
public sealed class ScrapbookEncyclopediaCard : ASelectableOverviewCard
{
    const float TurnSeconds = 0.3f, PulseScale = 1.15f, PulseDepth = 0.01f, PulseSpeed = 3;

    static readonly ScrapbookVolumeType[] collectionVolumes =
        [ScrapbookVolumeType.Weapons, ScrapbookVolumeType.Armors, ScrapbookVolumeType.Accessories, ScrapbookVolumeType.Monster];

    [Bound] Image background = null!;
    [Bound] Image banner = null!;
    [Bound] Image glowBorder = null!;
    [Bound] Image infoBoxBackground = null!;
    [Bound] RectTransform stand = null!;
    [Bound] KestroText description = null!;
    [Bound] List<SceneObject> lines = [];
    [Bound] List<KestroText> labels = [];
    [Bound] List<KestroText> values = [];

    Sequence? enterContentViewSequence;

    public Action? Clicked { get; set; }
    /// <summary>
    /// The card's place is the book's enum value, so the order of the cards and of the enum must
    /// agree.
    /// </summary>
    public ScrapbookEncyclopediaType Type => (ScrapbookEncyclopediaType)CardIndex;
    public override bool Enterable => true;

    public override bool Highlighted
    {
        get => glowBorder.Object.Active;
        set
        {
            glowBorder.Object.Active = value;
            // In the contents the scale holds the turned book's size and must not be reset.
            if (!value && !ContentViewMode) Card.LocalScale = Vector3.One;
        }
    }

    /// <summary>The book has left its lectern, to lie behind its table of contents.</summary>
    bool ContentViewMode => Card.Parent != stand;

    public override void OnCardClicked() => Clicked?.Invoke();

    public void SetSprites(ScrapbookLibrarySprites sprites)
    {
        background.Sprite = sprites.Book;
        banner.Sprite = sprites.GetBanner(Type);
        glowBorder.Sprite = sprites.BookGlow;
        infoBoxBackground.Sprite = sprites.BookInfoBox;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // Swings between 1.14 and 1.16, about once in 2.1 seconds.
        if (Highlighted && !ContentViewMode) Card.LocalScale = new(PulseScale + PulseDepth * (float)Math.Sin(PulseSpeed * Time.Now));
    }

    // ---- the lectern

    public void UpdateContent(GameModel model)
    {
        SetAreaNameText(ScrapbookLocaHelper.GetEncyclopediaTitle(model, Type));
        switch (Type)
        {
            case ScrapbookEncyclopediaType.Achievements: ShowAchievements(model.Achievements); break;
            case ScrapbookEncyclopediaType.Collection: ShowCollection(model.Scrapbooks); break;
            default: ShowLegendaries(model.Scrapbooks); break;
        }
    }

    void ShowAchievements(Achievements achievements)
    {
        int total = achievements.AmountOfAchievements();
        var lockedChapters = ScrapbookHelper.ChapterPreConditions.Keys.Where(chapter => ScrapbookViewHelper.LockOf(chapter) != null);
        // Counts the achievements of chapters still locked. With 30 of 100 locked, 70 are
        // reachable, the completed ones of open chapters among them.
        int locked = ScrapbookHelper.GetFoundAndTotal(lockedChapters).Total;
        Show(LocaProvider.Localize("achievements_attribute_bonus", achievements.AttributeBonus.ToNumberString()),
            Share("achievements_completed", achievements.Completed, total),
            Share("achievements_reachable", total - locked, total),
            Share("achievements_unreachable", locked, total));
    }

    void ShowCollection(Scrapbooks album)
    {
        Show(LocaProvider.Localize("collection_xp_bonus", album.CollectionPercentage.ToPercentString(signed: false)), [.. collectionVolumes.Select(Line)]);

        (string, string) Line(ScrapbookVolumeType type)
        {
            IScrapbookVolume?[] editions = [album.GetBook(type, isEpic: false), album.GetBook(type, isEpic: true)];
            // Both editions count together: 30 of 120 and 10 of 40 give 40 of 160, so 25. A
            // missing book adds nothing, and the 1 keeps an empty volume at 0 instead of dividing
            // by zero.
            float percent = 100f * editions.Sum(book => book?.Found ?? 0) / Math.Max(1, editions.Sum(book => book?.Total ?? 0));
            return (LocaProvider.Localize(ScrapbookLocaHelper.GetVolumeTitleID(type)).WithColon(), percent.ToPercentString(signed: false));
        }
    }

    void ShowLegendaries(Scrapbooks album) => Show(
        LocaProvider.Localize("scrapbook_gem_chance", LocaProvider.Localize(ScrapbookLocaHelper.GetLegendaryGemChanceTextID(album.LegendaryFound))),
        Share("scrapbook_found", album.LegendaryFound, album.LegendaryTotal),
        Share("scrapbook_missing", album.LegendaryTotal - album.LegendaryFound, album.LegendaryTotal));

    static (string, string) Share(string labelID, int count, int total) =>
        (LocaProvider.Localize(labelID), $"{count.ToNumberString()} / {total.ToNumberString().Colorize(ColorProvider.FontColors.White)}");

    void Show(string bonus, params (string Label, string Value)[] counts)
    {
        description.Text = bonus;
        // Spare lines are hidden, but each count needs a label and a value of its own: the
        // collection takes four.
        foreach (var (index, line) in lines.Index()) line.Active = index < counts.Length;
        foreach (var (index, count) in counts.Index()) (labels[index].Text, values[index].Text) = count;
    }

    // ---- turning round

    /// <summary>The book flies to the contents and shows its back, on which they unfold.</summary>
    public void EnterContentViewMode(ScrapbookContentView contents, bool immediately)
    {
        var place = contents.BackgroundTransform;
        var table = contents.Table;
        // The negative width mirrors the book. A card 400 wide in a place 800 wide gets -2.
        var turned = new Vector3(-place.Size.X / Card.Size.X, place.Size.Y / Card.Size.Y, 1);
        // From here ContentViewMode is true, so the pulse no longer overwrites the scale.
        Card.SetParent(place);
        // Disabled rather than made inactive, because the object's active state is what
        // Highlighted stores.
        glowBorder.Enabled = false;
        if (immediately)
        {
            Card.AnchoredPosition = Vector2.Zero;
            Card.LocalScale = turned;
            table.LocalScale = Vector3.One;
            banner.Object.Active = false;
            return;
        }
        // Folded to no width at first. The book flies for 0.3 seconds, loses its banner after
        // 0.06, and the table unfolds from 0.15 to 0.3.
        table.LocalScale = new(0, 1, 1);
        enterContentViewSequence = new Sequence()
            .Insert(0, Card.MoveAnchoredTo(Vector2.Zero, TurnSeconds))
            .Insert(0, Card.ScaleTo(turned, TurnSeconds))
            .Call(TurnSeconds / 5, () => banner.Object.Active = false)
            .Insert(TurnSeconds / 2, table.ScaleTo(1, TurnSeconds / 2));
    }

    public void LeaveContentViewMode()
    {
        // Killed first, or a turn still running would go on moving the card and hide the banner
        // again.
        enterContentViewSequence?.Kill();
        Card.SetParent(stand, keepWorldPosition: false);
        Card.AnchoredPosition = Vector2.Zero;
        Card.LocalScale = Vector3.One;
        banner.Object.Active = true;
        glowBorder.Enabled = true;
    }
}
