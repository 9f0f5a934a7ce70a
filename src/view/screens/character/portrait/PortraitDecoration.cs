namespace KestroGames.Varnquist.View.Components;

/// <summary>What a player has earned around his face: the frame that he chose, and the background of those who hold a medal.</summary>
public sealed class PortraitDecoration(Image frame, Image background, FaceLayers face)
{
    const float HighResWidth = 250;

    /// <summary>The share of a portrait's side that lies under the outer half of a frame. Nothing looks out behind it.</summary>
    const float FrameEdge = 0.06f;

    PlayerSpecialFlags backgroundFlags;

    /// <summary>Who is being looked up. What arrives about anybody else comes too late.</summary>
    long? awaited;

    public RectTransform FrameRect => frame.Rect;

    public int SelectedFrame
    {
        get;
        set
        {
            field = value;
            awaited = null;
            frame.Object.Active = value != 0;
            face.Cover(value != 0 ? FrameEdge : 0);
            if (value > 0) FrameSpriteHelper.GetFrameSprite(value, sprite =>
            {
                if (frame.IsAlive() && SelectedFrame == value) frame.Sprite = sprite;
            });
        }
    }

    public void Clear()
    {
        SelectedFrame = 0;
        SetBackground(null);
    }

    public void SetFrameAndBg(Player? player)
    {
        if (player != null) SelectedFrame = (int)player.ActiveFrame;
        SetBackground(player);
    }

    /// <summary>For a player who may have to be looked up first.</summary>
    public void TrySetFrameAndBgAsync(GameModel model, long playerID, bool useUpToDatePlayerData)
    {
        bool isThere = model.Players.TryGetPlayer(playerID, SetIfAwaited, out var known, dontShowErrors: true, useUpToDatePlayerData: useUpToDatePlayerData);
        if (known != null) SetFrameAndBg(known);
        else Clear();
        if (!isThere) awaited = playerID;

        void SetIfAwaited(Player? found)
        {
            if (awaited == playerID && frame.IsAlive()) SetFrameAndBg(found);
        }
    }

    void SetBackground(Player? player)
    {
        awaited = null;
        var flags = backgroundFlags = player?.SpecialFlags ?? PlayerSpecialFlags.None;
        background.Enabled = false;
        if (!PortraitBgSprites.HasSpecial(flags)) return;
        string suffix = face.Rect.Size.X < HighResWidth ? "_small" : GameModelManager.CurrentGameModel.Settings.SdGraphics ? "_sd" : "";
        var identifier = new ContentIdentifier(typeof(PortraitBgSprites), "portraits/bg/portraitbg" + suffix, "portraitbg" + suffix);
        ContentManager.LoadContent(identifier, () =>
        {
            if (!background.IsAlive() || backgroundFlags != flags) return;
            background.Sprite = ContentManager.GetContent<PortraitBgSprites>(identifier)?.GetFromFlags(flags);
            background.Enabled = background.Sprite != null;
        });
    }
}
