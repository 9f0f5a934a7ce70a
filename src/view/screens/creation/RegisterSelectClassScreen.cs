/*
 * Shows one large figure per class, a row of class signs and an info panel, and keeps them in step
 * with the chosen class. Opening works out the hidden classes, then fills the figures and the
 * signs; after opening, the first class is selected and the curtains part. Clicks, arrow keys and
 * swipes all end in the private SelectClass, which stores the class, fades the figures, recolours
 * the lights, restarts the info panel and scrolls the row. Continue leads to the look step, which
 * finds the class in the registration panel and in the player's own character.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The first step of a new character: its class, chosen on a stage.</summary>
public sealed class RegisterSelectClassScreen : AVQScreen<RegisterScreenProperties>
{
    /// <summary>
    /// The fade speed is alpha per second: at 3, the panel needs a third of a second to appear or
    /// vanish.
    /// </summary>
    const float ButtonPadding = 15, InfoPanelFadeSpeed = 3, InfoPanelFadeInDelay = 0.4f;
    const float FigureFadeSeconds = 0.3f, CurtainSeconds = 0.6f, SwipeDistance = 50;

    /// <summary>At the first opening the splash is still fading away. The curtain waits for its audience.</summary>
    const float SplashSeconds = 0.9f;

    /// <summary>How much of the strip's half is seen before the signs have faded away.</summary>
    const float VisibleShare = 0.95f;
    /// <summary>The glow breathes in steps too small to see, since each new value costs a drawing.</summary>
    const int GlowSteps = 10;
    /// <summary>
    /// The glow's width swings between 0.85 and 1.15 of its normal size.
    /// </summary>
    const float GlowBreath = 0.15f;

    /// <summary>The order of the signs and of the arrow keys.</summary>
    static readonly Class[] displayOrder =
    [
        Class.Warrior, Class.Mage, Class.Scout, Class.Assassin, Class.Warlock, Class.Berserker,
        Class.Druid, Class.DemonHunter, Class.Bard, Class.Necromancer, Class.Paladin,
    ];

    /// <summary>
    /// Outlives the single screen. It decides the delay of the curtains and whether the class
    /// chosen before is kept.
    /// </summary>
    static bool screenWasOpenedBefore;

    [Bound] Image backgroundImage = null!;
    [Bound] KestroButton continueButton = null!;
    [Bound] Image charGlowImage = null!;
    [Bound] Image platformRing = null!;
    [Bound] SelectClassButton classButton = null!;
    [Bound] InfiniteScroller classIconScroller = null!;
    [Bound] RectTransform classContainer = null!;
    [Bound] CanvasGroup infoCanvas = null!;
    [Bound] Image infoClassIconImage = null!;
    [Bound] LocaText infoClassTitleText = null!;
    [Bound] KestroText infoMainAttributeText = null!;
    [Bound] LocaText infoClassDescriptionText = null!;
    [Bound] ScrollRect scroller = null!;
    [Bound] RectTransform leftCloth = null!;
    [Bound] RectTransform rightCloth = null!;

    /// <summary>
    /// Filled in HideClasses, which leaves at least one class of displayOrder out of it; the loop
    /// in ChangeSelectionOffset relies on that to end.
    /// </summary>
    readonly HashSet<Class> hiddenClasses = [];
    /// <summary>
    /// Holds three signs for each class shown, one in each copy of the row.
    /// </summary>
    readonly List<SelectClassButton> buttons = [];
    /// <summary>
    /// The figure at index i belongs to the class with the number i + 1, so the children of
    /// classContainer must lie in that order.
    /// </summary>
    Image[] classImage = [];
    Class infoPanelClass;
    /// <summary>
    /// The scroll position for which the signs' alphas were last worked out.
    /// </summary>
    float renderedScrollX;

    public override ScreenType Type => ScreenType.RegisterSelectClassScreen;
    public override NavigationSection NavigationSection => NavigationSection.Registration;

    static ContentIdentifier Background => ContentIdentifierHelper.GetIdentifier(BackgroundType.ClassSelectBg, 0);

    public override ContentIdentifier[] PreloadList =>
        [Background, ContentIdentifierHelper.GetIdentifier(typeof(PlayerIconSprites)), ContentIdentifierHelper.GetIdentifier(typeof(RegistrationClassSprites))];

    static PlayerIconSprites Icons => ContentManager.GetContent<PlayerIconSprites>()!;

    /// <summary>
    /// The registration panel has the first word when it exists; otherwise the own character's
    /// class counts. Setting writes to both, so they stay equal.
    /// </summary>
    Class CurrentClass
    {
        get => RegistrationPanel.Instance?.SelectedClass ?? GameModel.Players.Own.Class;
        set
        {
            if (RegistrationPanel.Instance is { } panel) panel.SelectedClass = value;
            GameModel.Players.Own.Character.Class = value;
        }
    }

    public override void OnOpenScreen()
    {
        // Has to run before InitClassButtons, which makes signs only for classes that are not
        // hidden.
        HideClasses();
        PortraitComponent.PreloadAssetBundles();
        if (PanelManager.Instance is { } panels) panels.RegistrationMode = true;
        if (RegistrationPanel.Instance is { } panel) panel.RegistrationStep = 1;
        var sprites = ContentManager.GetContent<RegistrationClassSprites>()!;
        backgroundImage.Sprite = ContentManager.GetContent<Sprite>(Background);
        charGlowImage.Sprite = sprites.HighlightSprite;
        classImage = [.. classContainer.Children.Select(child => child.Object.Get<Image>()!)];
        for (int i = 0; i < classImage.Length; i++)
        {
            classImage[i].Sprite = sprites.GetCharacterSprite((Class)(i + 1));
            // All figures start unseen; SelectClass shows the chosen one.
            classImage[i].RenderAlpha = 0;
        }
        InitClassButtons();
        // No real position equals this value, so the first UpdateButtonAlphas does its work even
        // if the row has not moved.
        renderedScrollX = float.MinValue;
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        // This and PartCurtains read screenWasOpenedBefore, so it may be set only after both.
        SelectInitialClass();
        PartCurtains(screenWasOpenedBefore ? 0 : SplashSeconds);
        screenWasOpenedBefore = true;
        if (BetaHelper.IsBeta) OpenBetaTutorial();
    }

    public override void OnCloseScreen()
    {
        if (PanelManager.Instance is { } panels) panels.RegistrationMode = false;
        // InitClassButtons appends to buttons without clearing the list, so an instance taken from
        // the pool again would get a second set of signs behind the first.
        ScreenManager.ScreenPool.RemoveScreen(this);
        ContentManager.UnloadContent(ContentIdentifierHelper.GetIdentifier(typeof(RegistrationClassSprites)));
    }

    void PartCurtains(float delay)
    {
        // Each cloth moves to an offset of its own width, the left one to the left and the other
        // to the right, and is switched off when it arrives.
        foreach (var cloth in (RectTransform[])[leftCloth, rightCloth])
            cloth.MoveAnchoredTo(new(cloth.Size.X * (cloth == leftCloth ? -1 : 1), cloth.AnchoredPosition.Y),
                CurtainSeconds).SetEase(Ease.OutCubic).SetDelay(delay)
                .OnComplete(() => cloth.Object.Active = false);
    }

    void OpenBetaTutorial()
    {
        // Both ways of ending the dialog, OK and closing it, lead on to the scenario.
        void OpenScenario() => new OpenBetaScenarioDialog().Execute();
        new OpenDialogAction(new()
        {
            Title = GameModel.Config.beta_tutorial_title,
            Message = VQRichTextHelper.CorrectFullRichText(GameModel.Config.beta_tutorial, null),
            OKAction = OpenScenario,
            CloseAction = OpenScenario,
        }, PopupType.Automatic, hideChat: false).Execute();
    }

    // ---- which classes there are

    void HideClasses()
    {
        hiddenClasses.Clear();
        var server = GameModel.Server;
        int available = GameModel.Config.beta_available_classes;
        // The mask counts only on a public beta that is neither dev nor test, and only from 1
        // upwards. The sum binds tighter than the shift, so class number n is read from bit n + 1:
        // a mask of 12, binary 1100, leaves classes 1 and 2 and hides the others.
        if (server.IsPublicBeta && !server.IsDev && !server.IsTest && available >= 1)
            hiddenClasses.UnionWith(displayOrder.Where(c => (available >> (int)c + 1 & 1) == 0));
        // Whoever wrote that mask did not mean to leave nobody.
        if (hiddenClasses.Count == displayOrder.Length) hiddenClasses.Clear();
    }

    /// <summary>Three times the same row, for the endless scroller.</summary>
    void InitClassButtons()
    {
        var shown = displayOrder.Where(c => !hiddenClasses.Contains(c)).ToArray();
        var size = classButton.Rect.Size;
        float step = size.X + ButtonPadding;
        // Room for three rows. With signs 100 wide the step is 115, and eleven classes need 115 ×
        // 33 = 3795.
        classIconScroller.Content.SetSize(0, step * shown.Length * 3);
        classButton.Object.Active = false;
        foreach (var characterClass in shown.Concat(shown).Concat(shown))
        {
            var button = Templates.Instantiate(classButton, classIconScroller.Content);
            button.Object.Active = true;
            // buttons.Count is the number of signs placed so far, so each sign lands one step
            // after the last, also across the three copies.
            button.Rect.AnchoredPosition = new(size.X / 2 + step * buttons.Count, 0);
            button.Setup(characterClass, Icons.GetClassIconSprite(characterClass, large: true), new(0.7f, 0.7f, 0.7f),
                ColorProvider.GetClassColor(characterClass));
            buttons.Add(button);
        }
        // When the row wraps, signs that are not selected go back to their resting state; the
        // selected ones keep theirs.
        classIconScroller.OnWrap = _ => buttons.ForEach(button =>
        {
            if (!button.IsSelected) button.ResetState();
        });
        // Only in landscape do the signs fade towards the ends; elsewhere their alpha is left
        // alone.
        if (ScreenManager.IsLandscape) classIconScroller.OnAfterLateUpdate = UpdateButtonAlphas;
        classIconScroller.Center();
    }

    void SelectInitialClass()
    {
        int preselected = GameModel.Config.preselected_class;
        // The class chosen earlier wins, then the one from the config, then a random one. The
        // result may be a hidden class: SelectClass then moves on to one that is shown.
        var initial = screenWasOpenedBefore && CurrentClass != Class.None ? CurrentClass
            : preselected >= 1 ? (Class)preselected
            : (Class)Rand.Shared.Range(1, classImage.Length + 1);
        SelectClass(initial, 0, null);
        // Sets the row in place at once instead of letting it scroll there. It asks for
        // CurrentClass, not initial, because SelectClass may have picked another.
        classIconScroller.Position = new(classIconScroller.Viewport.Size.X / 2 - NearestButton(CurrentClass).X, 0);
    }

    // ---- choosing

    public void SelectClass(Class characterClass, SelectClassButton clicked) => SelectClass(characterClass, FigureFadeSeconds, clicked);

    void SelectClass(Class characterClass, float fadeSeconds, SelectClassButton? clicked)
    {
        // A class that can't be shown is replaced by the next visible one after CurrentClass, not
        // after the refused one. That class comes from displayOrder and is not hidden, so the
        // second call goes through.
        if (hiddenClasses.Contains(characterClass) || !displayOrder.Contains(characterClass))
        {
            ChangeSelectionOffset(1);
            return;
        }
        CurrentClass = characterClass;
        for (int i = 0; i < classImage.Length; i++) classImage[i].FadeTo((Class)(i + 1) == characterClass ? 1 : 0, fadeSeconds);
        var color = ColorProvider.GetClassColor(characterClass);
        // Only the hue changes; each light keeps its own alpha.
        foreach (var light in (Image[])[charGlowImage, platformRing]) light.ColorTo(color.WithAlpha(light.Color.A), fadeSeconds);
        ShowInfoPanel(characterClass);
        continueButton.Interactable = true;
        // All copies of the class are marked, so the selection still shows after the row wraps.
        // They are drawn last, over their neighbours.
        foreach (var button in buttons)
        {
            if (button.Class == characterClass)
            {
                button.IsSelected = true;
                button.Rect.SetAsLast();
            }
            else if (button.IsSelected) button.IsSelected = false;
        }
        // A clicked sign is centred itself; without a click the copy nearest to the middle is
        // taken, which keeps the way short. The sign is negated because the content moves against
        // it.
        classIconScroller.AutoScrollCenter(-(clicked ?? NearestButton(characterClass)).X);
    }

    SelectClassButton NearestButton(Class characterClass)
    {
        // The middle of the view in the content's own coordinates: with a view 600 wide and the
        // content at -900, it is 300 + 900 = 1200. The class must have a sign, or the result is
        // null.
        float middle = classIconScroller.Viewport.Size.X / 2 - classIconScroller.Content.AnchoredPosition.X;
        return buttons.Where(button => button.Class == characterClass).MinBy(button => MathF.Abs(middle - button.X))!;
    }

    /// <summary>
    /// Steps must be 1 or -1, since the end is recognised only by hitting the length exactly. From
    /// index 0, a step of -1 leads to the last class. A current class outside displayOrder has
    /// index -1, so a step forward begins at the first.
    /// </summary>
    void ChangeSelectionOffset(int step)
    {
        int index = Array.IndexOf(displayOrder, CurrentClass);
        do
        {
            index += step;
            if (index < 0) index = displayOrder.Length - 1;
            else if (index == displayOrder.Length) index = 0;
        }
        while (hiddenClasses.Contains(displayOrder[index]));
        SelectClass(displayOrder[index], FigureFadeSeconds, null);
    }

    /// <summary>The signs fade towards both ends of the row.</summary>
    void UpdateButtonAlphas()
    {
        float x = classIconScroller.Content.AnchoredPosition.X;
        if (x == renderedScrollX) return;
        renderedScrollX = x;
        float half = classIconScroller.Viewport.Size.X / 2;
        // With half a view of 300, alpha falls from 1 in the middle to 0 at a distance of 285; at
        // 142.5 it is 0.5.
        foreach (var button in buttons) button.Alpha = Math.Clamp(1 - MathF.Abs(half - (x + button.X)) / (half * VisibleShare), 0, 1);
    }

    void ShowInfoPanel(Class characterClass)
    {
        // A fade still under way is ended first, or two would pull at the same alpha. The new one
        // goes on from the alpha it finds.
        StopRoutines();
        Run(Steps());

        IEnumerable<Wait> Steps()
        {
            // Choosing the same class again skips the fade out and the pause, and only finishes a
            // fade in that was cut short.
            bool changed = infoPanelClass != characterClass;
            infoPanelClass = characterClass;
            while (changed && infoCanvas.Alpha > 0)
            {
                infoCanvas.Alpha = MathF.Max(0, infoCanvas.Alpha - Time.Delta * InfoPanelFadeSpeed);
                yield return Wait.Frame;
            }
            // After a change this comes when the panel is fully transparent, so the swap of texts
            // is not seen. A full change takes about 0.33 + 0.4 + 0.33 seconds.
            FillInfoPanel(characterClass);
            if (changed) yield return Wait.RealSeconds(InfoPanelFadeInDelay);
            while (infoCanvas.Alpha < 1)
            {
                infoCanvas.Alpha = MathF.Min(1, infoCanvas.Alpha + Time.Delta * InfoPanelFadeSpeed);
                yield return Wait.Frame;
            }
        }
    }

    void FillInfoPanel(Class characterClass)
    {
        infoClassIconImage.Sprite = Icons.GetClassIconSprite(characterClass, large: true);
        infoClassTitleText.TextID = CharacterLocaHelper.GetClassNameTextID(characterClass);
        // Put together here from localized parts, so it does not follow a change of language by
        // itself; OnLocalize fills the panel again for that. The attribute keys count from 1,
        // hence the added 1.
        infoMainAttributeText.Text = $"<b><uppercase>{LocaProvider.Localize("main_attribute")}</uppercase></b>".Colorize("#F0C042FF")
            + " - " + LocaProvider.Localize($"attribute_{(int)Character.GetMainAttribute(characterClass) + 1}");
        infoClassDescriptionText.TextID = $"class_info_{(int)characterClass}";
    }

    public override void OnLocalize()
    {
        // Without a chosen class there is nothing to fill in.
        if (infoPanelClass != Class.None) FillInfoPanel(infoPanelClass);
    }

    // ---- input

    protected override void OnUpdate()
    {
        HandleInput();
        // The sine is rounded to tenths: 0.57 becomes 0.6, and the width 1 + 0.15 × 0.6 = 1.09. So
        // at most 21 different widths occur, and only the width changes.
        charGlowImage.Rect.LocalScale = new(1 + GlowBreath * MathF.Round(MathF.Sin(Time.Wave) * GlowSteps) / GlowSteps, 1, 1);
        if (Pointer.WentUp) FinishSwipe();
    }

    public override void HandleKeyInput()
    {
        if (!InputHandler.ListenToKeys(this)) return;
        if (Input.WentDown(Key.Left)) ChangeSelectionOffset(-1);
        else if (Input.WentDown(Key.Right)) ChangeSelectionOffset(1);
    }

    protected override void OnReturn() => OnContinueClicked();

    public void OnPrevClicked() => ChangeSelectionOffset(-1);
    public void OnNextClicked() => ChangeSelectionOffset(1);

    public void OnContinueClicked()
    {
        VQAnalyticsHelper.OnboardingFirstScreenContinue();
        new OpenRegisterSelectLookAction(isPortraitNameStep: false).Execute();
    }

    /// <summary>A figure that was let go far enough aside makes room for the next one.</summary>
    void FinishSwipe()
    {
        // Dragged to the right, the offset is positive and the previous class follows; to the
        // left, the next one. Up to 50 the swipe does not count, and the position is left to the
        // scroll rect.
        float way = scroller.Content.AnchoredPosition.X;
        if (MathF.Abs(way) <= SwipeDistance) return;
        // Stopped before the content is put back, so that the speed left from the swipe does not
        // carry it away again.
        scroller.StopMovement();
        scroller.Content.AnchoredPosition = Vector2.Zero;
        ChangeSelectionOffset(way > 0 ? -1 : 1);
    }

    static void Forget() => screenWasOpenedBefore = false;
}
