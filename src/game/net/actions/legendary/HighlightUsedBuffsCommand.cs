namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Lets the screens show which blessings and curses the last step used.</summary>
public sealed class HighlightUsedBuffsCommand : AGameAction
{
    protected override void DoExecute() => EventBus.Instance.OnHighlightUsedBuffs(GameModel.Dungeons.UsedBuffs, GameModel.Dungeons.UsedDebuffs);
}
