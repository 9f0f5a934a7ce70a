/*
 * Puts the pictures of the dungeon screens, their overview cards, the elemental arch, the tower
 * and the two world maps into a bundle each, and adds the training camp's map.
 */
namespace KestroGames.Content;

sealed class DungeonShelf : Shelf
{
    public override void Fill()
    {
        Put($"dungeonsprites{Q}", Rest("dungeon"));
        // Covers and closed overlays both take CardCount, so each card has one of either.
        Put($"dungeonsoverviewsprites{Q}", Rest("dungeoncard", new
        {
            cardCovers = Arts("dungeoncard/covers", DungeonPictures.CardCount),
            cardClosedOverlays = Arts("dungeoncard/closed", DungeonPictures.CardCount)
        }));
        Put($"elementalarch{Q}", $"ElementalArch{Q}", Rest("elemental", new
        {
            FireFrame = Arts("elementalarch/fire", 2), IceFrame = Arts("elementalarch/ice", 2),
            LightningFrame = Arts("elementalarch/lightning", 2)
        }));
        Put($"towersprites{Q}", Rest("towerpart"));
        // The world's name is lower-cased for the bundle only; asset and art path keep the
        // capital.
        foreach (string world in new[] { "Light", "Shadow" })
            Put($"dungeon{world.ToLowerInvariant()}worldsprites{Q}", $"Dungeon{world}WorldSprites{Q}",
                Rest($"dungeonmap/{world}", new { backgroundSprites = Arts($"dungeonmap/{world}", DungeonMap.Parts) }));
        Put($"dungeontrainingcampsprites{Q}", $"training_camp_map{Q}", Art("dungeonmap/training"));
    }
}
