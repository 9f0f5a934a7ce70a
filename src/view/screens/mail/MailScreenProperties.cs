namespace KestroGames.Varnquist.View.Screens;

/// <param name="Message">The one to read or to answer, or the draft to go on with.</param>
public sealed record MailScreenProperties(MailScreenMode Mode, Message? Message) : IScreenProperties;
