namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Changes a text of the own guild, which shows it at once. A text that is the same is not sent, unless it has not arrived before.</summary>
public abstract class AGuildTextCommand(string text, int longest) : AGameAction
{
    protected string Text { get; } = TagStripper.StripBadTags(text, longest);

    protected abstract string Current(Guild guild);
    protected abstract ARequest Change(Guild guild);

    public override bool CanExecute => base.CanExecute && GameModel.Guilds.Own is { } guild
        && (Text != Current(guild) || guild.Drafts.GetValueOrDefault(GetType()) is { Text: not null, IsUnderWay: false });

    protected override void DoExecute()
    {
        var guild = GameModel.Guilds.Own!;
        guild.Drafts[GetType()] = (Text, true);
        var request = Change(guild);
        request.Ended = response =>
        {
            if (guild.Drafts.GetValueOrDefault(GetType()) != (Text, true)) return;
            if (response is { Success: true }) guild.Drafts.Remove(GetType());
            else guild.Drafts[GetType()] = (Text, false);
        };
        Send(request);
    }
}
