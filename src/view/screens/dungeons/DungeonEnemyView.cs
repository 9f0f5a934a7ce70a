/*
 * Fills the arch of the current enemy: the overload inherited from DungeonEnemyPicture draws face
 * and background, then element, class and name are added. The sprites for element and class come
 * from the bundles in Content, which a screen preloads before it calls Show.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The enemy in his arch, with element, class, name and level.</summary>
public sealed class DungeonEnemyView : DungeonEnemyPicture
{
    [Bound] KestroText monsterNameText = null!;
    [Bound] Image elementalIcon = null!;
    [Bound] List<Image> frameElementalIcons = null!;
    [Bound] Image classIcon = null!;

    public static ContentIdentifier[] Content => [ElementalSprites.ForArch, ContentIdentifierHelper.GetIdentifier(typeof(PlayerIconSprites))];

    public void Show(DungeonCurrentEnemyData enemy, bool isShadow)
    {
        Show(enemy.FaceId, enemy.DungeonId, isShadow);
        ShowElement(enemy.Element);
        // Without the loaded bundle the icon is left with no sprite.
        classIcon.Sprite = ContentManager.GetContent<PlayerIconSprites>()?.GetClassIconSprite(enemy.Class, large: true);
        classIcon.Get<ToolTip>()!.ToolTipTextID = CharacterLocaHelper.GetClassNameTextID(enemy.Class);

        bool isMirror = enemy.FaceId == Mirror;
        string name = isMirror
            ? GameModelManager.CurrentGameModel.Players.Own.Name
            : LocaProvider.Localize(QuestLocaHelper.MonsterTextID(enemy.FaceId), LocaSettings.FirstPart);
        monsterNameText.Text = $"{name}<br>({LocaProvider.Localize("level", enemy.Level.ToNumberString())})";
        // The hero's mirror image bears the player's own name, flipped by -1 on the x axis; any
        // other face sets this back to 1, since the view is used for one enemy after another.
        monsterNameText.Rect.LocalScale = new(isMirror ? -1 : 1, 1, 1);
    }

    void ShowElement(ElementalType element)
    {
        ContentManager.GetContent<ElementalSprites>(ElementalSprites.ForArch)
            ?.SetElementalInfos(element, elementalIcon, frameElementalIcons, elementalIcon.Object);
        elementalIcon.Get<ToolTip>()!.GetText = () => DungeonLocaHelper.GetMonsterElementalTooltip(element);
    }
}
