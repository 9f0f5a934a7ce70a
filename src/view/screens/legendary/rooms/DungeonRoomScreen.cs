namespace KestroGames.Varnquist.View.Screens;

public sealed class DungeonRoomScreen // shell
{
    public static readonly Vector2 PortraitContentSizeMultiplier = new(2 / 3f);

    public (bool DeathHandled, bool Unused)? CurrentRoom { get; set; }

    public void SendProceed() => CurrentRoom = null;
    public void SendItemCollect() => CurrentRoom = null;
}
