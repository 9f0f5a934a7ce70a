namespace KestroGames.Varnquist.View.Components;

/// <summary>Below a decided battle: what came of it, whether to keep it, and the way on.</summary>
public sealed class FightResultSheet : Component
{
    const float LiftOverFullSheet = 210;

    [Bound] LocaText resultDescription = null!;
    [Bound] FightResultStats resultStats = null!;
    [Bound] SceneObject okContainer = null!;
    [Bound] KestroButton okButton = null!;
    [Bound] KestroToggle saveFightToggle = null!;

    public bool IsShown => okContainer.Active;

    /// <summary>Upright a full sheet would hide the fighters, unless they step back.</summary>
    public float Lift => ScreenManager.IsPortrait && resultStats.IsCrowded ? LiftOverFullSheet : 0;
    public bool WantsToSave => saveFightToggle.Object.Active && saveFightToggle.IsOn;
    public bool CanLeave { set => okButton.Interactable = value; }

    public void Prepare(Battle battle, bool isReplay)
    {
        Object.Active = resultStats.Object.Active = okContainer.Active = false;
        saveFightToggle.Object.Active = !isReplay && !battle.IsTimeMachineBattle
            && battle.FightType is not (FightType.PVP or FightType.GuildPortal or FightType.FortAttack
            or FightType.FortDefend or FightType.Underworld or FightType.GuildPet or FightType.FortDefendNoRevenge or FightType.Expeditions);
        saveFightToggle.IsOn = !isReplay && battle.Won && battle.FightType.IsDungeonFight();
    }

    public void Show(Battle battle, GameModel model, FightScreenProperties opening)
    {
        okContainer.Active = Object.Active = true;
        resultDescription.TextID = QuestLocaHelper.FightResultTextID(battle.LastFight?.FightType ?? opening.FightType, RemainingShare(battle), battle.Won);
        resultStats.SetStats(battle, model, opening.IsReplay,
            opening.FightType == FightType.Expeditions ? model.Expeditions.RewardItems : battle.RewardItems);
        resultStats.Object.Active = true;
        CanLeave = true;
    }

    public void ShowFruitsWon(long[] before, long[] now) => resultStats.ShowFruitsWon(before, now);

    /// <summary>How clearly it was decided: the winner's life, and the fighters on his side who never had to fight.</summary>
    static float RemainingShare(Battle battle)
    {
        var side = battle.Won ? battle.LeftFighters : battle.RightFighters;
        float left = battle.LastFight?.RemainingLifeWinner ?? 0;
        return side.Count == 0 ? left : (left + side.Count(fighter => fighter.IsAdditional)) / side.Count;
    }
}
