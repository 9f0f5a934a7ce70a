namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Changes a text of the own guild, which shows it at once. A text that is the same is sent only if no answer has come to it.</summary>
public abstract class AGuildTextCommand(string text, int longest) : AGameAction
{
    protected string Text { get; } = TagStripper.StripBadTags(text, longest);

    protected abstract string Current(Guild guild);
    protected abstract ARequest Change(Guild guild);

    public override bool CanExecute => base.CanExecute && GameModel.Guilds.Own is { } guild && (Text != Current(guild) || guild.Drafts.ContainsKey(GetType()));

    protected override void DoExecute()
    {
        var guild = GameModel.Guilds.Own!;
        guild.Drafts[GetType()] = (Text, [.. guild.Drafts.GetValueOrDefault(GetType()).Before ?? [], Current(guild)]);
        var request = Change(guild);
        request.IsShared = true;
        request.Ended = response =>
        {
            if (response != null && guild.Drafts.GetValueOrDefault(GetType()).Text == Text) guild.Drafts.Remove(GetType());
        };
        Send(request);
    }
}
