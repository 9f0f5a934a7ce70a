namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerSetActiveFrameRequest(FrameType frame) : ARequest("PlayerSetActiveFrame", frame);
