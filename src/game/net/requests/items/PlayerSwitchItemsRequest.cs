namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerSwitchItemsRequest(DragDropArea area) : ARequest("PlayerDummySwap", area, 1);
