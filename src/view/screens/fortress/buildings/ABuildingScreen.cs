namespace KestroGames.Varnquist.View.Screens;

/// <summary>Base of the fortress and the underworld: a wide picture with buildings that work, grow and finish by themselves.</summary>
public abstract class ABuildingScreen : AVQScreen<BuildingScreenProperties>
{
    /// <summary>Seconds from one request to finish a building to the next.</summary>
    const double FinishPause = 5;

    const int DebugLevels = 21;

    [Bound] protected List<ABuildingComponent> buildings = [];

    double lastFinishRequest = -FinishPause;

    /// <summary>The level at which the developers want to see every building; -1 for the true ones.</summary>
    public int DebugForceLevel { get; private set; } = -1;

    public override ContentIdentifier[] PreloadList =>
    [
        ContentIdentifierHelper.GetIdentifier(typeof(ToolSprites)), Background,
        .. buildings.Select(building => building.GetPicture(building.ModelLevel)),
    ];

    protected abstract ContentIdentifier Background { get; }

    /// <summary>The dialogs that close with it.</summary>
    protected abstract ScreenType[] OwnDialogs { get; }

    /// <summary>The fortress for the underworld and the other way round: between the two the picture fades over black.</summary>
    protected abstract ScreenType OtherEnd { get; }

    public override ScreenTransition Transition => screenManager.PreviousScreenType == OtherEnd ? ScreenTransition.FadeOverBlack : ScreenTransition.None;

    public override void OnOpenScreen()
    {
        foreach (var building in buildings) building.InfoBox.ResetEmptyBarAnimationValues();
    }

    public override void OnCloseScreen()
    {
        if (OwnDialogs.Contains(screenManager.CurrentDialogType)) screenManager.CloseCurrentDialog(callRefocus: false, isOpeningNewDialog: false);
    }

    public void ShowNextDebugLevel()
    {
        DebugForceLevel = (DebugForceLevel + 1) % DebugLevels;
        SetBuildings();
    }

    public void SetBuildings()
    {
        foreach (var building in buildings) building.Show(DebugForceLevel >= 0 ? DebugForceLevel : building.ModelLevel);
    }

    protected virtual void SetBuildingInfo()
    {
        foreach (var building in buildings) building.SetBuildingInfo();
    }

    /// <summary>Asks to finish a building whose time is up, and again after a while if that has not helped.</summary>
    protected void RequestFinish(string requestName, Func<ACommand> command)
    {
        if (Time.Real - lastFinishRequest < FinishPause || ARequest.IsRequestInProgress(requestName)) return;
        lastFinishRequest = Time.Real;
        command().Execute();
    }
}
