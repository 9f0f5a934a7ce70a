/*
 * Builds a help page from the data that InfoScreenHelper finds for the properties. OnOpenScreen
 * takes the last page apart, fills the header, creates the tabs and stacks their elements from top
 * to bottom. Texts and images come from pools, while complex pieces are kept for each place.
 * Pictures load later and are counted, so that a waiting tutorial can be told once all are there.
 * OnAfterOpenedScreen closes the screen if no data was found, and a burrow below the list takes
 * what room is left.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The help: a headline with a picture, and below it tabs with what there is to know.</summary>
public sealed class InfoScreen : AVQScreen<InfoScreenProperties>
{
    const float TabTop = 10, TabBottom = 30, LowestHeader = 372, HighestHeader = 420, HeaderGap = 5;

    /// <summary>With less room the bookworm stays away: nobody would know what peeps out.</summary>
    const float LeastBurrow = 90;

    /// <summary>Of an opened tab below the upper edge.</summary>
    static readonly Vector2 tabDistance = new(0, -40);

    [Bound] RectTransform header = null!;
    [Bound] Image headerImage = null!;
    [Bound] KestroText titleText = null!;
    [Bound] KestroText headerText = null!;
    [Bound] KestroScrollRect scrollRect = null!;
    [Bound] PoolingAccordionMenu accordion = null!;
    [Bound] RectTransform burrow = null!;
    [Bound] RectTransform poolParent = null!;
    [Bound] KestroText titleTemplate = null!;
    [Bound] KestroText textTemplate = null!;
    [Bound] KestroText linkTextTemplate = null!;
    [Bound] InfoScreenToolTipText toolTipTextTemplate = null!;
    [Bound] Image imageTemplate = null!;

    /// <summary>
    /// Keyed by page type, tab and element. Pieces outlive the page they were made for and are
    /// filled anew when it opens again.
    /// </summary>
    readonly Dictionary<InfoTabContentID, AComplexInfoScreenContent> complexObjects = [];
    /// <summary>
    /// The height from the layout, the most the burrow may take.
    /// </summary>
    float highestBurrow;
    /// <summary>
    /// Callbacks since the last page was built, compared with the images in use.
    /// </summary>
    int imagesLoaded;
    Action? onAllLoaded;
    double openTimestamp;

    /// <summary>
    /// None if the last opening found no data; OnAfterOpenedScreen goes by this.
    /// </summary>
    public InfoType InfoProviderType { get; private set; }

    /// <summary>
    /// True at once for a page without images, but never while the screen is inactive.
    /// </summary>
    public bool IsAllLoaded => Object.ActiveInHierarchy && imagesLoaded >= Images.GetInstancesInUse().Count;

    public override ScreenType Type => ScreenType.Info;
    public override ContentIdentifier[] PreloadList => [ContentIdentifierHelper.GetIdentifier(typeof(PlayerIconSprites))];
    public override bool ScaleUpInPortraitMode => true;
    public override Vector3 ScaleUpPortraitFactor => new(1.4f, 1.4f, 1);

    /// <summary>The help of the daily tasks lies over them and leads back.</summary>
    public override ACommand? AfterCloseClickedAction => InfoProviderType == InfoType.DailyTasks ? new OpenDailyTaskAction(PopupType.UserTriggered) : null;

    /// <summary>The first page has been filled by now.</summary>
    protected override void OnWake()
    {
        // Must be read before MakeRoomForBookworm changes the size, or the reduced height would
        // become the limit.
        highestBurrow = burrow.Size.Y;
        accordion.OnChangeSize += MakeRoomForBookworm;
        // The list grew before anyone listened to its event, so this makes up for the missed call.
        MakeRoomForBookworm(accordion.Rect.Size.Y);
    }

    public override void OnOpenScreen()
    {
        // Comes before the lookup, so that a page without data does not show the last one's
        // content.
        ReleaseAllContent();
        var provider = InfoScreenHelper.GetInfoScreenData(Properties);
        InfoProviderType = provider == null ? InfoType.None : Properties.Type;
        if (provider == null) return;
        SetUpHeader(provider.HeaderDefinition);
        // Tab numbers start at 0 in each batch; only the batch's type keeps the IDs of different
        // batches apart.
        foreach (var batch in provider.TabBatches)
            for (int tab = 0; tab < batch.Tabs.Count; tab++) SetUpTab(batch, tab);
        // Needs all tabs in place, because it may open one and scroll to it.
        SetInitialTabState();
        if (InfoProviderType != InfoType.Events) return;
        // Real time, from which OnCloseScreen reports how long the page was open.
        openTimestamp = Time.Real;
        VQAnalytics.NewDesignEvent("event_info_open");
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        if (InfoProviderType == InfoType.None)
        {
            Log.Error($"No info screen configuration for {Properties.Type}");
            screenManager.CloseCurrentDialog(callRefocus: true, isOpeningNewDialog: false);
            return;
        }
        if (InfoProviderType == InfoType.Expeditions
            && PanelManager.Instance?.Panel<FtaPanel>() is { FtaType: FtaType.Expeditions, Object.ActiveInHierarchy: true } tutorial)
            onAllLoaded = tutorial.OnContinueInteraction;
        // The images may have finished before there was anyone to tell, and then no further
        // callback comes.
        TellAllLoaded();
    }

    public override void OnCloseScreen()
    {
        if (InfoProviderType == InfoType.Events) VQAnalytics.NewDesignEvent("event_info_close", (float)(Time.Real - openTimestamp));
    }

    // ---- a page

    void SetUpHeader(InfoHeaderDefinition definition)
    {
        // The header counts as a tab of its own, with the title as element 0 and the text as
        // element 1.
        Fill(new(definition.Type, InfoTabContentID.Header, 0), definition.TitleID, titleText);
        Fill(new(definition.Type, InfoTabContentID.Header, 1), definition.TextID, headerText);
        float top = headerText.Rect.AnchoredPosition.Y;
        // The text hangs below the upper edge, so top is negative. With top -60 and a text 350
        // high, the header gets 350 + 60 + 5 = 415, and the text below gets back 415 - 60 - 5 =
        // 350. A text 300 high would give 365, which is raised to 372.
        float height = Math.Clamp(HeightOf(headerText) - top + HeaderGap, LowestHeader, HighestHeader);
        // Axis 1 is the height, axis 0 the width.
        header.SetSize(1, height);
        headerText.Rect.SetSize(1, height + top - HeaderGap);
        scrollRect.Rect.SetTopPadding(height + HeaderGap);
        InfoScreenHelper.SetSprite(definition.HeaderImage, headerImage);
    }

    void SetUpTab(InfoTabBatch batch, int index)
    {
        var tab = accordion.CreateTab();
        var info = batch.Tabs[index];
        Fill(new(batch.Type, index, InfoTabContentID.Title), info.TabNameID, tab.Title);
        InfoScreenHelper.SetSprite(info.Icon, tab.Icon);
        // Runs downwards into the negative. One element 50 high with padding 5 and 5 takes it from
        // -10 to -70, and the tab becomes 30 + 70 = 100 high.
        float y = -TabTop;
        for (int element = 0; element < info.Contents.Count; element++)
        {
            var content = info.Contents[element];
            y -= content.TopBottomPadding.X;
            y -= Place(new(batch.Type, index, element), content, tab.Content, y);
            y -= content.TopBottomPadding.Y;
        }
        tab.Content.SetSize(1, TabBottom - y);
    }

    /// <summary>Puts an element of a tab in its place and answers how high it is.</summary>
    float Place(InfoTabContentID id, InfoTabContent content, RectTransform tab, float y)
    {
        switch (content.Type)
        {
            case InfoElementType.Title:
                // Titles keep the height of their template instead of fitting their text.
                return PlaceText(Titles.Get(), hugs: false);
            case InfoElementType.Text:
                return PlaceText(Texts.Get());
            case InfoElementType.LinkText:
                return PlaceText(LinkTexts.Get());
            case InfoElementType.TooltipText:
                var explained = ToolTipTexts.Get();
                float height = PlaceText(explained.Text, explained.ToolTip);
                // Only the words themselves answer the pointer.
                explained.Text.Rect.SetSize(0, MathF.Min(explained.Text.PreferredSize().X, explained.Text.Rect.Size.X));
                // Measured before the width was cut, while the text still had its full width.
                return height;
            case InfoElementType.Image:
                var image = Images.Get();
                Put(image.Rect);
                InfoScreenHelper.SetSpriteAndResize(content.Image, image, OnImageLoaded);
                // The picture may come later, so its room is reserved from the declared height and
                // the elements below need not move.
                return content.Image.Height;
            case InfoElementType.Complex:
                // Without a piece only the padding takes up room.
                if (GetComplexObject(id, content, tab) is not { } piece) return 0;
                Put(piece.Rect);
                piece.UpdateValues(GameModel, Properties.AttributeHolder ?? GameModel.Players.Own, Properties.Player ?? GameModel.Players.Own);
                if (ScreenManager.IsPortrait) piece.SetTextFontSize(textTemplate.FontSize);
                // Read last, after values and font size are set, as both can change it.
                return piece.GetHeight;
            default:
                return 0;
        }

        float PlaceText(KestroText text, ToolTip? toolTip = null, bool hugs = true)
        {
            // The order matters: first the parent, then the text, then the height, which is
            // measured from the filled text at the width it has in the tab.
            Put(text.Rect);
            InfoScreenHelper.SetText(new(id, content, GameModel, Properties, text, toolTip));
            if (hugs) text.Rect.SetSize(1, HeightOf(text));
            return text.Rect.Size.Y;
        }

        void Put(RectTransform rect)
        {
            rect.SetParent(tab, keepWorldPosition: false);
            rect.SetY(y);
        }
    }

    /// <summary>Made once for each place, and kept.</summary>
    AComplexInfoScreenContent? GetComplexObject(InfoTabContentID id, InfoTabContent content, RectTransform tab)
    {
        // A known place gets its old piece back, whatever the content now says. If the template
        // cannot be opened or lacks the component, nothing is stored and the next opening tries
        // again.
        if (!complexObjects.TryGetValue(id, out var piece) && Templates.Open(content.ComplexContent, tab)?.Get<AComplexInfoScreenContent>() is { } made)
            piece = complexObjects[id] = made;
        return piece;
    }

    void Fill(InfoTabContentID id, string textID, KestroText text) =>
        InfoScreenHelper.SetText(new(id, new(InfoElementType.Text, textID, ""), GameModel, Properties, text));

    /// <summary>
    /// Keeps the present width and leaves the height open, so that wrapped lines count in full.
    /// </summary>
    static float HeightOf(KestroText text) => text.PreferredSize(text.Rect.Size with { Y = float.MaxValue }).Y;

    /// <summary>He ducks below a list that grows.</summary>
    void MakeRoomForBookworm(float listHeight)
    {
        // In a viewport 600 high, a list of 450 leaves 150, if the layout's height allows as much.
        // A list of 520 leaves 80, less than 90, and the burrow disappears.
        float room = MathF.Min(highestBurrow, scrollRect.Viewport.Size.Y - listHeight);
        burrow.Object.Active = room >= LeastBurrow;
        burrow.SetSize(1, room);
    }

    void SetInitialTabState()
    {
        int tab = Properties.ExpandedTab;
        // A single tab is opened only if the state is NoneOpen and the number is not negative;
        // otherwise the state applies to the whole list.
        if (Properties.AccordionState != AccordionState.NoneOpen || tab < 0)
        {
            accordion.SetAccordionState(Properties.AccordionState);
            return;
        }
        // Opened before the sizes are compared, because its content may be what makes the list too
        // long for the viewport.
        accordion.OpenOneTabCloseAllOthers(tab);
        if (scrollRect.Content.Size.Y <= scrollRect.Viewport.Size.Y) return;
        scrollRect.Content.SetY(scrollRect.GetContentScrollGoal(accordion.GetTab(tab).Rect, tabDistance, ScrollRectExtension.ScrollAlignment.Top).Y);
    }

    // ---- pictures that come later

    void OnImageLoaded()
    {
        imagesLoaded++;
        TellAllLoaded();
    }

    void TellAllLoaded()
    {
        if (onAllLoaded is not { } tell || !IsAllLoaded) return;
        // Cleared before the call, so that it is told only once, even if the call leads back here.
        onAllLoaded = null;
        tell();
    }

    // ---- elements are used again

    Pool<KestroText> Titles => field ??= PoolOf(titleTemplate);
    /// <summary>
    /// Pools are made on first use, because a field initializer could not reach the bound
    /// templates.
    /// </summary>
    Pool<KestroText> Texts => field ??= PoolOf(textTemplate);
    Pool<KestroText> LinkTexts => field ??= PoolOf(linkTextTemplate);
    Pool<InfoScreenToolTipText> ToolTipTexts => field ??= PoolOf(toolTipTextTemplate);
    Pool<Image> Images => field ??= PoolOf(imageTemplate);

    void ReleaseAllContent()
    {
        imagesLoaded = 0;
        onAllLoaded = null;
        Titles.ReturnAll();
        Texts.ReturnAll();
        LinkTexts.ReturnAll();
        ToolTipTexts.ReturnAll();
        // Otherwise a reused image would show its last picture until the new one has loaded.
        foreach (var image in Images.GetInstancesInUse()) image.Sprite = SpriteProvider.DefaultSprite;
        Images.ReturnAll();
        // The pieces leave their tabs before the accordion releases those, and wait in the
        // dictionary for their next use.
        foreach (var piece in complexObjects.Values) piece.Rect.SetParent(poolParent, keepWorldPosition: false);
        accordion.ReleaseAll();
        scrollRect.ToTop();
    }

    /// <summary>
    /// The three functions create an element, hand it out and take it back. Taking back also moves
    /// it out of its tab and restores the template's offsets, which placing and sizing have
    /// changed.
    /// </summary>
    Pool<T> PoolOf<T>(T template) where T : Component => new(
        () => Templates.Instantiate(template, poolParent),
        element => element.Object.Active = true,
        element =>
        {
            element.Object.Active = false;
            element.Rect.SetParent(poolParent, keepWorldPosition: false);
            // A tool tip's text was cut to its words.
            element.Rect.OffsetMin = template.Rect.OffsetMin;
            element.Rect.OffsetMax = template.Rect.OffsetMax;
        });
}
