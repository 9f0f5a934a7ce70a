/*
 * Sends a blessing as word and amount; an action is first turned into its word.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class BlessRequest(string word, long value) : ARequest("Bless", word, value)
{
    public BlessRequest(BlessAction action, long value) : this(RequestHelper.AsString(action), value) { }
}
