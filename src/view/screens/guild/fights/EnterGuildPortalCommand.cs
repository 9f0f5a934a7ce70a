namespace KestroGames.Varnquist.View.UIActions;

/// <summary>The day's fight with the demon behind the guild's portal.</summary>
public sealed class EnterGuildPortalCommand : AGuildFightCommand
{
    protected override void DoExecute() => new GuildPortalBattleCommand(Replay(FightType.GuildPortal)).Execute();
}
