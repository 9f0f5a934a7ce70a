namespace KestroGames.Varnquist.View.Screens;

/// <summary>A monster before its background, or the hero's own face the wrong way round.</summary>
public class DungeonEnemyPicture : Component
{
    /// <summary>The face of the enemy who is the hero's mirror image.</summary>
    public const int Mirror = -1;

    [Bound] Image monsterPortrait = null!;
    [Bound] Image monsterBackground = null!;
    [Bound] PortraitComponent characterPortrait = null!;

    /// <summary>What has to be loaded to show these monsters.</summary>
    public static IEnumerable<ContentIdentifier> ContentOf(IEnumerable<int> faces) => faces.Where(face => face != Mirror)
        .SelectMany(face => new[] { MonsterSprites.GetIdentifier(face), MonsterBackgroundSprites.GetIdentifier(face) })
        .Where(identifier => identifier.AssetName != "").Distinct();

    /// <param name="dungeon">None for one whose monsters all have the general background.</param>
    public void Show(int face, DungeonType dungeon, bool isShadow)
    {
        monsterPortrait.Object.Active = face != Mirror;
        characterPortrait.Object.Active = face == Mirror;
        if (face == Mirror) characterPortrait.SetPlayer(GameModelManager.CurrentGameModel.Players.Own, ScreenType.Dungeon);
        else MonsterSprites.Load(monsterPortrait, face);

        if (face == Mirror || dungeon == DungeonType.None) MonsterBackgroundSprites.LoadGeneralMonsterBackground(monsterBackground);
        else MonsterBackgroundSprites.LoadDungeonBackground(monsterBackground, face, dungeon, isShadow);
    }
}
