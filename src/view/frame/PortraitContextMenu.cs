/*
 * Fills a column with one button per entry and shows it, with a title and picture where the layout
 * has them. Open does nothing while there is no Instance. Show hides the menu first and activates
 * the box last, once its content is set.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The context menu of the portrait layout: a column of buttons.</summary>
public sealed class PortraitContextMenu : AContextMenu<PortraitContextMenu>
{
    [Bound] SceneObject contextMenuBox = null!;
    [Bound] RectTransform buttonContainer = null!;
    [Bound] ContextMenuButton buttonTemplate = null!;
    [Bound] KestroText? titleText;
    [Bound] Image? petImage;

    readonly List<ContextMenuButton> buttonInstances = [];

    protected override SceneObject Box => contextMenuBox;
    protected override IEnumerable<ContextMenuButton> Buttons => buttonInstances;

    public static void Open(IReadOnlyList<ContextEntry> entries, Sprite? sprite = null, string title = "") => Instance?.Show(entries, sprite, title);

    void Show(IReadOnlyList<ContextEntry> entries, Sprite? sprite, string title)
    {
        Hide();
        if (titleText != null)
        {
            titleText.Text = title;
            titleText.Object.Active = title != "";
        }
        if (petImage != null)
        {
            petImage.Sprite = sprite;
            petImage.Object.Active = sprite != null;
        }
        for (int i = 0; i < entries.Count; i++) ButtonAt(i).Setup(entries[i]);
        contextMenuBox.Active = true;
    }

    /// <summary>
    /// Buttons are kept and reused: after a menu of 3 entries, one of 5 creates only two more. The
    /// index may be at most one past the list's end, which Show ensures by counting up from 0.
    /// </summary>
    ContextMenuButton ButtonAt(int index)
    {
        if (index < buttonInstances.Count) return buttonInstances[index];
        var button = Templates.Instantiate(buttonTemplate, buttonContainer);
        button.Initialize(Close);
        buttonInstances.Add(button);
        return button;
    }
}
