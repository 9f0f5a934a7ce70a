namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerPollScrapbookRequest() : ARequest("PlayerPollScrapbook");
