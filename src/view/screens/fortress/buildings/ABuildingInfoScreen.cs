namespace KestroGames.Varnquist.View.Screens;

/// <summary>Base of the dialogs about one building: what it does, the estimate for its next level, and the orders to build, stop and finish.</summary>
public abstract class ABuildingInfoScreen<T> : AVQScreen<T> where T : class, IScreenProperties
{
    const string Confirm = "button_confirm";

    /// <summary>Of the view's width, that a building may take; and how far a small one is enlarged for it.</summary>
    const float WidestBuilding = 0.96f, LargestZoom = 1.4f;

    [Bound] LocaText titleText = null!;
    [Bound] LocaText descriptionText = null!;
    [Bound] LocaText capabilitiesText = null!;
    [Bound] LocaText costsText = null!;
    [Bound] LocaText hindranceText = null!;
    [Bound] SceneObject hindranceContainer = null!;
    [Bound] Image buildingImage = null!;
    [Bound] Image speakerImage = null!;
    [Bound] KestroButton buildButton = null!;
    [Bound] LocaText buildButtonText = null!;
    [Bound] KestroButton finishButton = null!;
    [Bound] LocaText finishButtonText = null!;
    [Bound] KestroButton cancelButton = null!;
    [Bound] KestroButton doneButton = null!;

    /// <summary>Whoever made the estimate, when all is well and when something is in the way.</summary>
    public Sprite? ContentSprite { get; set; }

    public Sprite? DoubtfulSprite { get; set; }

    public override ContentIdentifier[] PreloadList => [Picture];

    /// <summary>The level that the caller saw.</summary>
    protected abstract int Level { get; }

    protected abstract string NameTextID { get; }
    protected abstract string DescriptionTextID { get; }
    protected abstract ContentIdentifier Picture { get; }
    protected abstract Vector2 PictureSize { get; }
    protected abstract bool IsMaxedOut { get; }

    /// <summary>Work on this building has been ordered, and neither finished nor called off.</summary>
    protected abstract bool IsOrdered { get; }

    /// <summary>When the work on this building ends; null while none runs.</summary>
    protected abstract long? FinishTime { get; }

    protected abstract int SkipCost { get; }
    protected abstract string CostText { get; }
    protected abstract string BuildTimeText { get; }
    protected abstract ACommand BuildCommand { get; }
    protected abstract ACommand StopCommand { get; }
    protected abstract ACommand FinishCommand { get; }

    public override void OnOpenScreen()
    {
        string name = LocaProvider.Localize(NameTextID);
        titleText.ShowAsItIs(Level == 0 ? name : LocaProvider.Localize("fort_building_title", name, $"{Level}"));
        SetImage();
        SetText();
    }

    public override void OnRefocusScreen() => SetText();

    public void OnBuildClicked() => Order(BuildCommand, "start");

    public void OnStopBuildClicked()
    {
        var stop = StopCommand;
        OnCloseClicked();
        if (!IsOrdered) return;
        new OpenDialogAction(new()
        {
            TitelTextID = "build_cancel_confirmation_title",
            ContentTextID = "build_cancel_confirmation_text",
            ForceShowCancelButton = true,
            OKAction = CancelBuild,
        }).Execute();

        // What is finished by now stays.
        void CancelBuild()
        {
            if (FinishTime != null) Give(stop, "cancel");
        }
    }

    /// <summary>What costs mushrooms takes a second click. The screen behind the dialog may have finished the building meanwhile.</summary>
    public void OnFinishBuildClicked()
    {
        if (!IsOrdered) OnCloseClicked();
        else if (finishButtonText.TextID == Confirm || SkipCost == 0) Order(FinishCommand, "finish");
        else AskToConfirm();
    }

    /// <summary>Why the next level cannot be built; empty where it can, and at the last.</summary>
    protected abstract string GetHindranceReason();

    protected abstract string GetCapabilities();

    /// <summary>Shows the buttons that only some buildings have.</summary>
    protected abstract void HandleSecondaryButtons();

    protected static string Reason(string name, params string[] values) => LocaProvider.Localize($"fort_building_hindrance_{name}", values);

    void AskToConfirm()
    {
        string price = ResourceLocaHelper.LocalizeMushrooms(SkipCost);
        finishButtonText.PostProcess = text => $"{text} ({price})";
        finishButtonText.TextID = Confirm;
    }

    void SetImage()
    {
        var view = buildingImage.Rect.Parent!.Size;
        buildingImage.Sprite = ContentManager.GetContent<Sprite>(Picture) ?? SpriteProvider.DefaultSprite;
        buildingImage.Rect.SetSize(PictureSize * Math.Min(LargestZoom, WidestBuilding * Math.Min(view.X / PictureSize.X, view.Y / PictureSize.Y)));
    }

    void SetText()
    {
        string hindrance = GetHindranceReason();
        bool isUnderWay = FinishTime != null, canBuild = hindrance == "" && !IsMaxedOut;
        descriptionText.TextID = DescriptionTextID;
        capabilitiesText.ShowAsItIs(GetCapabilities().Trim());
        costsText.ShowAsItIs(GetCosts());
        // That the workers are busy with this very building is no news.
        hindranceContainer.Active = hindrance != "" && !isUnderWay;
        hindranceText.ShowAsItIs(hindrance);
        speakerImage.Sprite = hindranceContainer.Active ? DoubtfulSprite : ContentSprite;
        buildButton.Object.Active = canBuild;
        buildButtonText.TextID = Level > 0 ? "improve" : "build";
        cancelButton.Object.Active = finishButton.Object.Active = isUnderWay;
        finishButtonText.PostProcess = null;
        finishButton.OfferToFinish(SkipCost, GameModel);
        doneButton.Object.Active = IsMaxedOut;
        HandleSecondaryButtons();
        Layout.Rebuild(Rect);
    }

    string GetCosts()
    {
        if (IsMaxedOut) return LocaProvider.Localize("maximum_level_reached");
        string time = FinishTime is { } end
            ? $"{LocaProvider.Localize("push_title_fortress_building_finished").WithColon()} "
                + $"{TimeLocaHelper.LocalizeFortressTime(GameModel.Server.ToLocalDateTime(end))}"
            : LocaProvider.Localize("duration_label", BuildTimeText);
        return $"{LocaProvider.Localize("costs").WithColon()} {Prices.InOneLine(CostText)}\n{time}";
    }

    void Order(ACommand command, string sound)
    {
        OnCloseClicked();
        Give(command, sound);
    }

    static void Give(ACommand command, string sound)
    {
        SoundPlayer.LoadAndPlay($"sounds/building/building_{sound}", restartExisting: true);
        command.Execute();
    }
}
