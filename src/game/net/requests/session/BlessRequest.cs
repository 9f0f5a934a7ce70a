namespace KestroGames.Varnquist.Network.Requests;

public sealed class BlessRequest(string word, long value) : ARequest("Bless", word, value);
