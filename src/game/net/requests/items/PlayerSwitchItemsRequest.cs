namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerSwitchItemsRequest(DragDropArea dummyArea) : ARequest("PlayerDummySwap", dummyArea, 1);
