namespace KestroGames.Varnquist.Network.Requests;

public sealed class BlessRequest(string word, long value) : ARequest("Bless", word, value)
{
    static readonly string[] words =
        ["", "gold", "mushrooms", "stone", "wood", "luckycoins", "mirrorclear", "mirrorgive", "souls", "dailytaskreload", "dailytaskcomplete", "resetdd"];

    public BlessRequest(BlessAction action, long value) : this(words.ElementAtOrDefault((int)action) ?? "", value) { }
}
