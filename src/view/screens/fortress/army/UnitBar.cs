namespace KestroGames.Varnquist.View.Components;

/// <summary>How many soldiers, mages or archers there are, and how far the next recruit has come. A click takes on more.</summary>
public sealed class UnitBar : KestroButton
{
    /// <summary>The grey of an icon whose recruit is in training, and how much and how fast it pulses.</summary>
    const float TrainingGrey = 0.6f, Pulse = 0.1f, PulseSpeed = 5;

    [Bound] Image iconImage = null!;
    [Bound] Image progressImage = null!;
    [Bound] Image fillImage = null!;
    [Bound] KestroText amountText = null!;

    public UnitType UnitType { get; set; }
    public List<Sprite> LevelSprites { get; set; } = [];

    /// <summary>For a full house, for room that can be paid for, and for anything else.</summary>
    public Sprite? BarGreenSprite { get; set; }

    public Sprite? BarRedSprite { get; set; }
    public Sprite? BarYellowSprite { get; set; }

    /// <summary>A recruit should be ready by now, and the server has not said so.</summary>
    public bool IsOverdue => Queue > 0 && SecondsLeft < 0;

    static GameModel GameModel => GameModelManager.CurrentGameModel;
    static OwnFortress Fortress => GameModel.Fortresses.Own;

    int Index => (int)UnitType - 1;
    long Queue => Fortress.UnitsInQueue(UnitType);
    double SecondsLeft => Fortress.UnitsBuildFinishTime.ElementAtOrDefault(Index) - GameModel.Server.EstimatedServerTime;
    FortressPrice Price => Fortress.UnitPrices.ElementAtOrDefault(Index);

    /// <summary>Who is trained in a building; none in most.</summary>
    public static UnitType UnitOf(BuildingType building) => building switch
    {
        BuildingType.Barracks => UnitType.Soldier,
        BuildingType.MagesTower => UnitType.Mage,
        BuildingType.Archery => UnitType.Archer,
        _ => UnitType.None,
    };

    public void SetUnits()
    {
        long units = Fortress.Units(UnitType);
        long capacity = Fortress.MaxUnits(UnitType);
        Object.Active = capacity > 0;
        if (capacity == 0) return;
        Interactable = Fortress.TrainableUnits(UnitType) > 0;
        bool canOrder = Interactable && GameModel.Ressources.Wood >= Price.Wood && GameModel.Ressources.Stone >= Price.Stone;
        iconImage.Sprite = progressImage.Sprite = LevelSprites[FortressContentHelper.GetLevelImageIndex(GameModel, UnitType)];
        amountText.Text = units.ToNumberString();
        fillImage.Sprite = units >= capacity ? BarGreenSprite : canOrder ? BarRedSprite : BarYellowSprite;
        fillImage.FillAmount = Math.Min(1, (float)units / capacity);
    }

    public void OnTrainClicked() => new OpenDialogAction<FortressTrainUnitsScreenProperties>(ScreenType.FortressTrainUnitsDialog, new(UnitType)).Execute();

    protected override void OnWake()
    {
        base.OnWake();
        var toolTip = Get<ToolTip>()!;
        toolTip.Type = ToolTipType.Header;
        toolTip.HeaderTextID = UnitLocaHelper.GetNameTextID(UnitType);
        toolTip.GetText = GetToolTipText;
    }

    protected override void OnUpdate()
    {
        long duration = Fortress.UnitsBuildFinishTime.ElementAtOrDefault(Index) - Fortress.UnitsBuildStartTime.ElementAtOrDefault(Index);
        float grey = Queue > 0 ? TrainingGrey + Pulse * (float)Math.Sin(PulseSpeed * Time.Real) : 1;
        iconImage.Color = new(grey, grey, grey);
        progressImage.FillAmount = Queue > 0 && duration > 0 ? (float)Math.Clamp(1 - SecondsLeft / duration, 0, 1) : 0;
    }

    string GetToolTipText()
    {
        string head = $"{Fortress.Units(UnitType)}/{Fortress.MaxUnits(UnitType)}, {LocaProvider.Localize("level", $"{Fortress.GetUnitLevel(UnitType)}")}\n";
        if (Queue == 0) return head + LocaProvider.Localize("fortress_unit_tooltip", UnitLocaHelper.GetName(UnitType));
        long first = Math.Max(0, (long)SecondsLeft);
        var times = new[] { Price.Time, first, first + Price.Time * (Queue - 1) }.Select(seconds => TimeLocaHelper.LocalizeDuration(seconds));
        return head + LocaProvider.Localize("fortress_unit_tooltip_creating", [$"{Queue}", .. times]);
    }
}
