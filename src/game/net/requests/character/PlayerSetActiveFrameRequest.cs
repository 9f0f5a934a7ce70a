namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerSetActiveFrameRequest(FrameType type) : ARequest("PlayerSetActiveFrame", type);
