namespace KestroGames.Varnquist.View.Components;

/// <summary>Finds the pages of the help, and fills what they are made of.</summary>
public static class InfoScreenHelper
{
    static readonly Lazy<AInfoHelper[]> infoHelpers = new(() =>
        [
            .. typeof(AInfoHelper).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(AInfoHelper)) && !type.IsAbstract)
                .Select(type => (AInfoHelper)Activator.CreateInstance(type)!)
        ]);

    /// <summary>None for a page that nobody wrote.</summary>
    public static IInfoScreenDataProvider? GetInfoScreenData(InfoScreenProperties properties) => properties.Type switch
    {
        InfoType.Events when SpecialEventProvider.GetCurrentEvent() is { } current =>
            EventsInfoBuilder.GetDataProvider(GameModelManager.CurrentGameModel.Tavern, current),
        InfoType.Character =>
            CharacterInfoBuilder.GetDataProvider(properties.Player ?? GameModelManager.CurrentGameModel.Players.Own, properties.CompanionType),
        var type => GameDataProvider.InfoConfigs.GetConfig(type),
    };

    /// <summary>The picture at the head of a page.</summary>
    public static ImageDefinition? GetHeaderImage(InfoType type) => GetInfoScreenData(new() { Type = type })?.HeaderDefinition.HeaderImage;

    public static AInfoHelper? GetInfoHelper(InfoTabContentID id) => Array.Find(infoHelpers.Value, helper => helper.Serves(id.Type));

    public static void SetText(InfoTextSlot slot)
    {
        if (GetInfoHelper(slot.ID)?.SetText(slot) != true) SetTextNormally(slot);
    }

    public static void SetTextNormally(InfoTextSlot slot)
    {
        slot.Text.Text = LocaProvider.Localize(slot.Content.TextID);
        SetTooltip(slot, slot.Content.TooltipHeaderTextID, useTextHeader: false, slot.Content.TooltipTextID, useText: false);
    }

    public static void SetTooltip(InfoTextSlot slot, string headerText, bool useTextHeader, string text, bool useText) =>
        SetTooltip(slot.ToolTip, headerText, useTextHeader, text, useText, slot.Properties.Player);

    /// <summary>What it says of another player begins with that player's name.</summary>
    /// <param name="useTextHeader">The header is a text and not the ID of one; so with <paramref name="useText"/>.</param>
    public static void SetTooltip(ToolTip? toolTip, string headerText, bool useTextHeader, string text, bool useText, Player? player)
    {
        if (toolTip == null) return;
        if (player is not (null or OwnPlayer))
        {
            headerText = $"{RichText.Escape(player.Name).WithColon()}<br>{(useTextHeader ? headerText : LocaProvider.Localize(headerText))}";
            useTextHeader = true;
        }
        toolTip.Type = headerText == "" ? ToolTipType.Plain : ToolTipType.Header;
        toolTip.UseText = useText;
        toolTip.UseTextHeader = useTextHeader;
        toolTip.UpdateHeaderAndTextID(headerText, text);
    }

    /// <param name="postLoadAction">Once the picture is there. Never, when the image was to show another one meanwhile.</param>
    public static void SetSprite(ImageDefinition definition, Image image, Action? postLoadAction = null)
    {
        image.Sprite = definition.Sprite ?? SpriteProvider.DefaultSprite;
        if (definition.Sprite != null)
        {
            postLoadAction?.Invoke();
            return;
        }
        if (definition.AssetBundlePath == "")
        {
            Log.Error("No sprite and no asset bundle set. Can't load sprite!");
            return;
        }
        string bundle = definition.AssetBundlePath + (definition.NoSdVariant ? "" : ContentIdentifierHelper.Suffix);
        int turn = image.TakeTurn();
        if (definition.SubAssetName == "") AssetBundleManager.LoadAsset<Sprite>(bundle, definition.AssetName, Show);
        else AssetBundleManager.LoadSubSprites(bundle, sprites => Show(sprites.FirstOrDefault(sprite => sprite.Name == definition.SubAssetName)));

        void Show(Sprite? sprite)
        {
            if (sprite == null || !image.IsAlive() || image.Turn != turn) return;
            image.Sprite = sprite;
            postLoadAction?.Invoke();
        }
    }

    public static void SetSpriteAndResize(SizeableImageDefinition definition, Image image, Action? postLoadAction = null) => SetSprite(definition, image, () =>
    {
        SetImageSize(definition, image);
        postLoadAction?.Invoke();
    });

    /// <summary>As high as the page wants it, and as wide as its picture then is.</summary>
    public static void SetImageSize(SizeableImageDefinition definition, Image image)
    {
        if (image.Sprite is { } sprite) image.Rect.SetSize(new Vector2(sprite.Size.X / sprite.Size.Y * definition.Height, definition.Height));
    }
}
