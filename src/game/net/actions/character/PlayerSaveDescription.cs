namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Sets what other players read about the own character.</summary>
public sealed class PlayerSaveDescription(string text) : AGameAction
{
    const int LongestText = 1500;

    readonly string text = TagStripper.StripBadTags(text, LongestText);

    protected override void DoExecute() => Send(new PlayerSetDescriptionRequest(text));
}
