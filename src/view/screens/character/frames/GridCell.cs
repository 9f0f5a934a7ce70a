/*
 * Shows one frame around the player's portrait and passes a click to the overlay above it.
 * FrameGrid uses cells again for other frames, so Show sets what depends on the frame, while the
 * overlay sets mark and time afterwards.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A portrait frame that can be chosen, with the time that is left of one that is only lent.</summary>
public sealed class GridCell : Component
{
    [Bound] PortraitComponent portrait = null!;
    [Bound] SceneObject selectionMark = null!;
    [Bound] KestroText frameName = null!;
    [Bound] SceneObject timerBackground = null!;
    [Bound] KestroText timerText = null!;

    public Frame Frame { get; private set; }
    public bool IsSelected { set => selectionMark.Active = value; }

    public void Show(Frame frame, Player player)
    {
        Frame = frame;
        portrait.Character = player.Character;
        portrait.Decoration.SelectedFrame = (int)frame.Type;
        // None has a text of its own; the helper is asked only for the other types.
        frameName.Text = LocaProvider.Localize(frame.Type == FrameType.None ? "frame_none" : IAPLocaHelper.GetFrameNameLocaKey(frame.Type));
        timerBackground.Active = !frame.IsOwnedForever;
    }

    public void SetTimer(long secondsRemaining) => timerText.Text = TimeLocaHelper.LocalizeDurationCompact(secondsRemaining);

    /// <summary>
    /// The cell does not mark itself: SelectFrame goes through the cells of both grids, so the
    /// previous mark goes out too.
    /// </summary>
    void OnClicked() => Object.GetAbove<FrameSelectOverlay>()?.SelectFrame(Frame.Type);
}
