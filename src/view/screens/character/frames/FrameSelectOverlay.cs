/*
 * Lets the player pick one of his frames and hands it to the callback given to Open. Opening fills
 * both grids and starts a countdown that rewrites the remaining times each second. The grids are
 * filled anew when the player's frames change or one runs out. Cells report clicks to SelectFrame,
 * but only confirming calls the callback; closing in another way drops the choice.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The frames that the player owns, to choose one from: those that stay above, those that run out below.</summary>
public sealed class FrameSelectOverlay : Component
{
    [Bound] KestroScrollRect scrollView = null!;
    [Bound] FrameGrid permanentFramesFrameGrid = null!;
    [Bound] FrameGrid temporaryFramesFrameGrid = null!;

    /// <summary>
    /// Kept here and not in the cells, because a refill may give a cell another frame.
    /// </summary>
    FrameType selectedFrame;
    Action<FrameType>? onConfirmed;

    static OwnPlayer Player => GameModelManager.CurrentGameModel.Players.Own;
    static long Now => (long)GameModelManager.CurrentGameModel.Server.EstimatedServerTime;

    public void Open(Action<FrameType> confirmed)
    {
        // A second call while open keeps the first callback and starts no second countdown.
        if (Object.Active) return;
        onConfirmed = confirmed;
        Object.Active = true;
        CreateFrameScrollList();
        Run(CountDown());
    }

    public void Close() => Object.Active = false;

    public void SelectFrame(FrameType frame)
    {
        selectedFrame = frame;
        foreach (var cell in permanentFramesFrameGrid.GridCells.Concat(temporaryFramesFrameGrid.GridCells)) cell.IsSelected = cell.Frame.Type == frame;
    }

    protected override void OnEnabled()
    {
        Player.PortraitFrames.Register(OnFramesChanged);
        CloseCurrentScreenAction.Overlays.Add(CloseByEscape);
    }

    protected override void OnDisabled()
    {
        Player.PortraitFrames.Unregister(OnFramesChanged);
        CloseCurrentScreenAction.Overlays.Remove(CloseByEscape);
    }

    bool CloseByEscape()
    {
        Close();
        return true;
    }

    void OnConfirmSelectedFrame()
    {
        // Closing only deactivates the object, so the choice is still there for the callback.
        Close();
        onConfirmed?.Invoke(selectedFrame);
    }

    void CreateFrameScrollList()
    {
        // Must be set before the grids are filled, since OnFramesChanged keeps whatever choice it
        // finds.
        selectedFrame = Player.ActiveFrame;
        OnFramesChanged();
        scrollView.VerticalNormalizedPosition = 1;
    }

    /// <summary>The choice stays while its frame does.</summary>
    void OnFramesChanged()
    {
        List<Frame> frames = [];
        FrameSpriteHelper.GetAvailableFrames(Player, frames);
        // The model may still list a frame whose time is over. One owned until 1000 is already
        // gone when Now is 1000.
        frames.RemoveAll(frame => !frame.IsOwnedForever && frame.OwnedUntil <= Now);
        permanentFramesFrameGrid.AddEntries(frames.FindAll(frame => frame.IsOwnedForever), Player);
        temporaryFramesFrameGrid.AddEntries(frames.FindAll(frame => !frame.IsOwnedForever), Player);
        // Has to follow both AddEntries calls: it marks only cells that show a frame, and reused
        // cells still carry their old marks. A choice that has vanished falls back to None.
        SelectFrame(frames.Exists(frame => frame.Type == selectedFrame) ? selectedFrame : FrameType.None);
        UpdateTempFrameTimers();
    }

    IEnumerable<Wait> CountDown()
    {
        while (Running)
        {
            yield return Wait.RealSeconds(1);
            // A frame that has run out needs a refill, which also renews the timers; otherwise new
            // times are enough.
            if (temporaryFramesFrameGrid.GridCells.Any(cell => cell.Frame.OwnedUntil <= Now)) OnFramesChanged();
            else UpdateTempFrameTimers();
        }
    }

    void UpdateTempFrameTimers()
    {
        foreach (var cell in temporaryFramesFrameGrid.GridCells) cell.SetTimer(cell.Frame.OwnedUntil - Now);
    }
}
