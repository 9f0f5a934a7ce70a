/*
 * Holds one inbox entry as plain data; Status and IsRead are virtual so that a reward message can
 * derive both from its claim state.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>An entry of the inbox.</summary>
public class Message
{
    public virtual MessageStatus Status { get; set; }
    /// <summary>
    /// Replied and Delete count as read too.
    /// </summary>
    public virtual bool IsRead => Status != MessageStatus.Unread;
    public string Sender { get; set; } = "";
    public string Subject { get; set; } = "";
    public int Date { get; set; }
    public int DeleteDate { get; set; }
    public long ID { get; set; }

    /// <summary>Empty until the message was opened.</summary>
    public string Text { get; set; } = "";

    public string IconPath { get; set; } = "";
    public FightType FightType { get; set; }
    public MessageType Type { get; set; }
    public GuildFightBlameMessage.BattleModes BattleMode { get; set; }
}
