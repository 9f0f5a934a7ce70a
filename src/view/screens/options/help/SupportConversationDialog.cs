/*
 * Shows the exchanges of an ISupportConversation as one text, opened by a greeting. Sending hands
 * the question to the conversation and then runs OnOpenScreen again, which rebuilds the whole text
 * from Exchanges.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The conversation with the support, where the cuckoo answers.</summary>
public sealed class SupportConversationDialog : AVQScreen<ISupportConversation>
{
    [Bound] ScrollRect scrollView = null!;
    [Bound] KestroText conversationText = null!;
    [Bound] KestroInputField questionField = null!;

    public override ScreenType Type => ScreenType.Feedback;

    public override void OnOpenScreen()
    {
        // Each exchange gives two lines, question then answer. The question is escaped because the
        // player typed it, while the answer is looked up by its text ID.
        var lines = Properties.Exchanges.SelectMany(exchange => (string[])
        [
            LocaProvider.Localize("support_desk_you", RichText.Escape(exchange.Question)),
            Answer(exchange.AnswerTextID),
        ]);
        conversationText.Text = string.Join("<br><br>", lines.Prepend(Answer("support_desk_greeting")));
        // The layout has to know the new height before the view is scrolled to its end, where the
        // latest exchange stands.
        Layout.Rebuild(Rect);
        scrollView.VerticalNormalizedPosition = 0;

        static string Answer(string textID) => LocaProvider.Localize("support_desk_cuckoo", LocaProvider.Localize(textID));
    }

    /// <summary>Without a question the button leads to where it is written.</summary>
    public void OnSendClicked()
    {
        // Focus comes before the check, so an empty or blank field still gets the cursor though
        // nothing is sent.
        questionField.Focus();
        if (string.IsNullOrWhiteSpace(questionField.Text)) return;
        Properties.Ask(questionField.Text.Trim());
        questionField.Text = "";
        SoundPlayer.LoadAndPlay("sounds/options/cuckoo", restartExisting: true);
        OnOpenScreen();
    }

    public void OnElsewhereClicked() => Properties.ContinueElsewhere();
}
