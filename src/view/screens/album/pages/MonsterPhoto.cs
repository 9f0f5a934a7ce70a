namespace KestroGames.Varnquist.View.Components;

/// <summary>A monster glued into the album, or the stain where he will be.</summary>
public sealed class MonsterPhoto : Component
{
    /// <summary>Seconds within which a picture must come to be shown without fading in.</summary>
    const float InstantShowThreshold = 0.2f;

    const float FadeSeconds = 0.1f;

    static readonly Color stain = new(1, 1, 1, 0.3f);

    [Bound] Image picture = null!;
    [Bound] SceneObject photo = null!;
    [Bound] SceneObject corners = null!;
    [Bound] KestroText nameText = null!;

    double openTime;
    bool isAwaited;

    public void SetMonster(bool found, int id)
    {
        photo.Active = corners.Active = found;
        picture.Sprite = SpriteProvider.DefaultSprite;
        picture.Color = found ? Color.White : stain;
        openTime = Time.Now;
        MonsterSprites.Load(picture, found ? id : MonsterSprites.DefaultMonsterID);
        ShowIfLoaded();
        string name = LocaProvider.Localize(QuestLocaHelper.MonsterTextID(id), LocaSettings.FirstPart);
        nameText.Text = DebugPanel.IsEnabled ? $"{id.ToString(CultureInfo.InvariantCulture).MakeRed()} {name}" : found ? name : "";
    }

    /// <summary>What came while the page was not seen does not fade in.</summary>
    protected override void OnEnabled() => ShowIfLoaded();

    protected override void OnLateUpdate()
    {
        if (!isAwaited || picture.Sprite == SpriteProvider.DefaultSprite) return;
        isAwaited = false;
        if (Time.Now - openTime < InstantShowThreshold) picture.RenderAlpha = 1;
        else picture.FadeTo(1, FadeSeconds);
    }

    void ShowIfLoaded()
    {
        isAwaited = picture.Sprite == SpriteProvider.DefaultSprite;
        picture.RenderAlpha = isAwaited ? 0 : 1;
    }
}
