/*
 * Sends a whisper to a player, with the name in lower case and the text without bad tags, and
 * shows a refusal in the chat.
 */
namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Says something to one player only.</summary>
public sealed class SendWhisperMessageCommand(string playerName, string text) : AGameAction
{
    protected override void DoExecute() =>
        Send(new PlayerWhisperRequest(playerName.ToLowerInvariant(), TagStripper.StripBadTags(text)) { ResponseAction = OnAnswer });

    static void OnAnswer(Response response)
    {
        if (response.Success) return;
        string error = response.ErrorMessage.Replace(' ', '_');
        string textID = $"error_send_pm_{error}";
        // The whisper's own wording wins over the general one: "not found" tries
        // error_send_pm_not_found first, then error_not_found_text.
        ChatErrors.Show(response, LocaProvider.HasLoca(textID) ? textID : $"error_{error}_text");
    }
}
