namespace KestroGames.Varnquist.View.Screens;

/// <summary>Base of the siege's ranking and of the screens beside it. When the days of claiming are over, they lead to the town.</summary>
public abstract class AWbScreen : AVQScreen<NullScreenProperties>
{
    double lastPerSecondUpdate;

    public override float AmbientVolumeFactor => 1.2f;

    protected WorldBoss WorldBoss => GameModel.WorldBoss;

    protected virtual void UpdatePerSecond() { }

    protected override void OnUpdate()
    {
        if (Time.Now < lastPerSecondUpdate + 1) return;
        lastPerSecondUpdate = Time.Now;
        if (WorldBoss.IsActive || WorldBoss.IsInClaimPhase) UpdatePerSecond();
        else if (!IsSubscreen && GameModel.Server.AllowsGameplay) new OpenTownCommand().Execute();
    }
}
