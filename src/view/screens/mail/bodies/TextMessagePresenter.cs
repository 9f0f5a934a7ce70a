/*
 * Puts the words from TextOf, which subclasses may override, into the scroll view, then stops any
 * leftover movement and resets the position, so a new letter does not open where the last one was
 * left.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A body that is words and nothing else.</summary>
public class TextMessagePresenter : MessagePresenter
{
    [Bound] KestroScrollRect scrollRect = null!;
    [Bound] KestroText messageText = null!;

    protected override int[] SystemIdResponsibilities => [0, MailLocaHelper.GuildKick];

    protected virtual string TextOf(Message message) => MailLocaHelper.LocalizeBody(message);

    protected override void Fill(Message message)
    {
        messageText.Markup = TextOf(message);
        scrollRect.StopMovement();
        scrollRect.Content.AnchoredPosition = default;
    }
}
