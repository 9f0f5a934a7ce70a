/*
 * Puts on a frame that the hero has; None needs no owning and leaves the portrait bare.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerSetActiveFrame : Command
{
    public override void Run(Call call)
    {
        var frame = call.Enum<FrameType>(0);
        call.Refuse(frame != FrameType.None && !call.Me.Settings.Frames.ContainsKey(frame));
        call.Me.Settings.Frame = frame;
    }
}
