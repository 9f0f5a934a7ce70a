namespace KestroGames.Varnquist.View.UIActions;

/// <summary>The day's fight of the guild's pet with the hydra.</summary>
public sealed class EnterGuildPetsCommand : AGuildFightCommand
{
    protected override void DoExecute() => new GuildPetBattleCommand(Replay(FightType.GuildPet)).Execute();
}
