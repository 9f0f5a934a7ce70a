namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerDungeonOpenRequest(bool isShadowDungeon) : ARequest("PlayerDungeonOpen", isShadowDungeon)
{
    protected override bool CanUseParameterless => true;
}
