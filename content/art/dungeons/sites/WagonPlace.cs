namespace KestroGames.Content;

/// <summary>The fight ground of the traveling dungeon.</summary>
sealed class WagonPlace : Place
{
    public override IEnumerable<string> Names => ["travelingdungeon"];

    public override SKSizeI Size => new(DungeonSite.Width, DungeonSite.Height);

    public override void Draw(Pen pen, string name) => new WagonSite(pen).DrawGround();
}
