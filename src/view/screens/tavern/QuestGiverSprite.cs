/*
 * Holds one quest giver's pictures; the tavern shows a default where the body is missing.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Somebody who hands out quests.</summary>
public sealed class QuestGiverSprite
{
    public Sprite? BodySprite { get; set; }
    public Sprite? HoverSprite { get; set; }
    public Sprite? HeadSprite { get; set; }
}
