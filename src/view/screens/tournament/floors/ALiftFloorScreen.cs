namespace KestroGames.Varnquist.View.Screens;

/// <summary>What the lift's doors open on. The lift loads its pictures, plays its sound and hands it the keys.</summary>
public abstract class ALiftFloorScreen : AVQScreen<GuildTournamentScreenProperties>
{
    [Bound] protected ActiveSnackView activeSnack = null!;

    protected ALiftFloorScreen() => AutoPlayAmbientSound = false;

    /// <summary>The cabin is enlarged as a whole, so a floor keeps the size of the doorway.</summary>
    public override bool ScaleUpInPortraitMode => true;
    public override Vector2 ScaleUpInPortraitModeTo => Rect.Parent!.Size;
    public override Vector3 ScaleUpPortraitFactor => Vector3.One;

    protected GuildTournament Tournament => GameModel.GuildTournament;

    public override void RegisterEvents()
    {
        Follow(Tournament, UpdateData);
        Follow(GameModel.Ressources, UpdateData);
    }

    protected abstract void UpdateData();
}
