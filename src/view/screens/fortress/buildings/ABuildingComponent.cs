namespace KestroGames.Varnquist.View.Components;

/// <summary>A building that can be clicked. One that does not stand yet shows as a ghost under the pointer.</summary>
public abstract class ABuildingComponent : Button
{
    const float GhostAlpha = 0.5f;

    /// <summary>A new level grows from this size to its own, in so many seconds.</summary>
    const float PopScale = 0.85f, PopSeconds = 0.3f;

    [Bound] protected HighlightedImage imageComponent = null!;
    [Bound] BuildingInfoComponent infoBox = null!;
    [Bound] RectTransform body = null!;

    /// <summary>What stands there before the building.</summary>
    [Bound] Image? vacancy;

    bool isPointedAt;

    /// <summary>The level that is shown; -1 before the first.</summary>
    public int Level { get; private set; } = -1;

    public BuildingInfoComponent InfoBox => infoBox;

    public abstract int ModelLevel { get; }
    public abstract bool IsBuilding { get; }

    protected static GameModel GameModel => GameModelManager.CurrentGameModel;

    protected abstract Vector2 OriginalSpriteSize { get; }
    protected abstract string NameTextID { get; }

    bool Stands => Level > 0 || IsBuilding;

    public abstract ContentIdentifier GetPicture(int level);

    /// <summary>Tells the box beside it what the building is doing.</summary>
    public abstract void SetBuildingInfo();

    public virtual void Show(int level)
    {
        if (Level >= 0 && level > Level && Running) Run(Pop());
        Level = level;
        imageComponent.Rect.SetSize(OriginalSpriteSize);
        imageComponent.Load(GetPicture(level));
        ShowPresence();
    }

    public void OnBuildingClicked()
    {
        VQScreenScroller.Stop(Object);
        Use();
    }

    public override void OnPointerEnter(PointerEvent e)
    {
        isPointedAt = true;
        ShowPresence();
        CursorManager.SetHand();
        base.OnPointerEnter(e);
    }

    public override void OnPointerExit(PointerEvent e)
    {
        isPointedAt = false;
        ShowPresence();
        CursorManager.SetDefault();
        base.OnPointerExit(e);
    }

    /// <summary>Gathers, or opens a dialog.</summary>
    protected abstract void Use();

    protected abstract string GetToolTipText();

    protected override void OnWake()
    {
        base.OnWake();
        Get<ToolTip>()!.GetText = GetToolTipText;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        isPointedAt = false;
        body.LocalScale = Vector3.One;
    }

    /// <summary>A text with the building's name and level.</summary>
    protected string Tell(string textID) => LocaProvider.Localize(textID, LocaProvider.Localize(NameTextID), $"{Level}");

    /// <summary>The tool tip of a building without a store.</summary>
    protected string TellState() => Tell((IsBuilding, Level) switch
    {
        (true, < 1) => "fort_building_popup_building",
        (true, _) => "fort_building_popup_improving",
        (false, < 1) => "fort_building_popup_not_built",
        _ => "fort_building_popup_built",
    });

    protected string TellStore(string textID, string icon, long amount, long max) =>
        $"{Tell(textID)}\n{icon} {amount.ToNumberString()} / {max.ToNumberString()}";

    protected void DisplayStorageFull() => FloatingTextManager.Create(body, LocaProvider.Localize("floating_text_storage_full").MakeRed());

    /// <summary>Fetches what the building has made. Further clicks do nothing until the answer is there.</summary>
    /// <returns>Whether it was asked for.</returns>
    protected bool Harvest(ACommand command, string sound, string amount)
    {
        if (!this.Send(command)) return false;
        SoundPlayer.LoadAndPlay(sound, restartExisting: true);
        FloatingTextManager.Create(body, amount);
        infoBox.IsWorking = true;
        return true;
    }

    void ShowPresence()
    {
        imageComponent.HideImage = !Stands && !isPointedAt;
        imageComponent.Highlighted = Stands && isPointedAt;
        imageComponent.SetAlpha(Stands ? 1 : GhostAlpha);
        vacancy?.Object.Active = imageComponent.HideImage;
    }

    IEnumerable<Wait> Pop()
    {
        for (float passed = 0; passed < PopSeconds; passed += Time.Delta)
        {
            body.LocalScale = new(float.Lerp(PopScale, 1, MathF.Sin(passed / PopSeconds * MathF.PI / 2)));
            yield return Wait.Frame;
        }
        body.LocalScale = Vector3.One;
    }
}
