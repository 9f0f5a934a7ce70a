/*
 * Brings chat messages into the chat model and announces them on the event bus. ChatWhisper cuts
 * its raw text at "/" and passes each piece through SplitChatMessage to Whisper, except those that
 * begin with "#", which are announced whole. ChatTime works out how many lines are new from the
 * count stored last.
 */
namespace KestroGames.Varnquist.Network.Responses;

public static class ChatResponseHandler
{
    const string TextStart = ":§";

    /// <summary>Whispers, the newest first. Their pieces are taken apart before their "$" codes are turned back.</summary>
    public static void ChatWhisper(GameModel model, Response response, string type)
    {
        if (response.Raw(type) is not { Length: > 0 } text) return;
        foreach (string piece in text.Split('/').Reverse().Select(piece => piece.UnescapeString()))
            if (piece.StartsWith('#')) EventBus.Instance.OnWhisperMessage("", "", piece);
            else if (SplitChatMessage(piece, out string? time, out string? player, out string? content)) Whisper(model, time, player, content);
        response.AddDirtyModel(model.Chat);
    }

    static void Whisper(GameModel model, string time, string player, string content)
    {
        EventBus.Instance.OnWhisperMessage(time, player, content);
        model.Chat.AddAutoCompleteName(player);
        if (model.Settings.ChatAlertSettings > ChatAlertLevel.NoAlerts && ConsoleController.Instance is { } console) console.HasUnreadMessage = true;
    }

    /// <summary>Takes a line like "12:30 Ann:§ Hello" apart.</summary>
    public static bool SplitChatMessage(string msg, out string timeStamp, out string playerName, out string messageContent)
    {
        timeStamp = "";
        playerName = "";
        messageContent = "";
        int blank = msg.IndexOf(' ');
        int start = msg.IndexOf(TextStart, StringComparison.Ordinal);
        // Also catches the -1 of a missing blank or marker. A marker before the blank would make
        // the range for the name invalid.
        if (blank < 1 || start <= blank) return false;
        timeStamp = msg[..blank];
        playerName = msg[(blank + 1)..start];
        // In "12:30 Ann:§ Hello" the marker is at 9, so the text starts at 12, after the blank. A
        // line ending with the marker gives an empty text.
        messageContent = msg[Math.Min(start + TextStart.Length + 1, msg.Length)..];
        return true;
    }

    /// <summary>How many lines the chat ever had. The first answer also lets out the whispers held back since the login.</summary>
    public static void ChatTime(GameModel model, Response response, string type)
    {
        long old = model.Chat.ChatTime;
        long now = response.Number(type);
        model.Chat.ChatTime = now;
        // With 120 stored and 123 sent, 3 lines are new. A stored 0 counts as the first answer.
        EventBus.Instance.OnChatMessagesReceived(old == 0, (int)(now - old));
        model.PostponedResponses.RemovePostponedMessageType("chatwhisper", true);
        response.AddDirtyModel(model.Chat);
    }

    public static void ChatHistory(GameModel model, Response response, string type)
    {
        model.Chat.ChatHistory = response.TryGetMessage(type, out var message) ? ResponseHelper.AsStringArray(message) ?? [] : [];
        response.AddDirtyModel(model.Chat);
    }
}
