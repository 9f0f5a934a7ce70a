/*
 * Draws one dungeon's entrance and passes clicks on it to the ADungeonsScreen above. SetLevel
 * derives State from the level, and the State setter repaints picture, size, board and frame;
 * MarkAsNew reads that state, so it has to come after SetLevel. Hover and selection are flags that
 * RefreshFrame turns into a button sprite and a scale. While the state is Open, OnUpdate rocks the
 * swords; the opening animation moves the same StateRect in the other states.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The doorstep of a dungeon on its map: a lock, swords with the floor reached, or a check mark.</summary>
public sealed partial class DungeonButton : Component, IHover, IClick
{
    const string DescriptionColor = "#8888FFFF";
    const float PortraitGrowth = 1.25f, SelectedScale = 1.3f;
    const int KeyIconSize = 180;

    static readonly Color resting = new(0.5f, 0.5f, 0.5f);

    [Bound] SceneObject board = null!;
    [Bound] KestroText floorText = null!;
    [Bound] LocaText levelText = null!;
    [Bound] Image swordAnimation = null!;
    [Bound] Image buttonImage = null!;
    [Bound] Image stateImage = null!;
    [Bound] Image rayImage = null!;

    DungeonState state;
    bool hovered, selected;

    public DungeonType Type { get; set; }
    public RectTransform StateRect => stateImage.Rect;
    public bool Interactable => state is DungeonState.Open or DungeonState.Opening;

    public DungeonState State
    {
        get => state;
        private set
        {
            state = value;
            // The hover frame is dropped with each new state and comes back only when the pointer
            // enters again.
            hovered = false;
            var (sprite, size) = StatePicture;
            stateImage.Sprite = sprite;
            stateImage.Color = state == DungeonState.ClosedForToday ? resting : Color.White;
            StateRect.SetSize(new Vector2(size * (ScreenManager.IsPortrait ? PortraitGrowth : 1)));
            // OnUpdate tilts the picture only while Open, so any other state has to clear the tilt
            // left over from it.
            if (state != DungeonState.Open) StateRect.LocalAngles = default;
            board.Active = state is DungeonState.Open or DungeonState.ClosedForToday;
            RefreshFrame();
        }
    }

    public bool Selected
    {
        get => selected;
        set
        {
            selected = value;
            RefreshFrame();
        }
    }

    (Sprite? Sprite, float Size) StatePicture => state switch
    {
        DungeonState.Open or DungeonState.ClosedForToday => (IconProvider.FightIcon, 96),
        DungeonState.Done => (DungeonSprites.Loaded.DoneSprite, 78),
        DungeonState.Unavailable => (IconProvider.NotAvailable, 110),
        DungeonState.Opening => (IconProvider.LockOpenIcon, 96),
        _ => (IconProvider.LockClosedIcon, 96),
    };

    /// <param name="level">How many floors are won; -1 while it is closed.</param>
    public void SetLevel(int level, bool isShadow, int maxLevel, int monsterLevel)
    {
        // State comes first, because SetToolTip decides from it whether to show the key. Level 3
        // of 10 is then written as 4/10, the floor to be fought next.
        State = DungeonHelper.GetDungeonState(level, maxLevel);
        floorText.Text = FormattableString.Invariant($"{level + 1}/{maxLevel}");
        levelText.SetValues(monsterLevel.ToNumberString());
        SetToolTip(level, maxLevel, isShadow);
    }

    /// <summary>A dungeon that has just opened shines, and its swords throb, until it is chosen.</summary>
    public void MarkAsNew(bool isNew)
    {
        // Only an open dungeon can be new; for any other state this turns rays and moving swords
        // off and the plain picture on.
        isNew &= state == DungeonState.Open;
        rayImage.Object.Active = swordAnimation.Object.Active = isNew;
        stateImage.Object.Active = !isNew;
    }

    void RefreshFrame()
    {
        var sprites = DungeonSprites.Loaded;
        // Selection wins over hover, and hover counts only while the button can be clicked. The
        // scale below is set outright, so a call during the opening undoes the lock's size.
        buttonImage.Sprite = selected ? sprites.ButtonSelectedSprite : hovered && Interactable ? sprites.ButtonHoverSprite : sprites.ButtonSprite;
        StateRect.LocalScale = new(selected ? SelectedScale : 1);
    }

    /// <summary>A closed dungeon shows its key and how to come by it.</summary>
    void SetToolTip(int level, int maxLevel, bool isShadow)
    {
        var toolTip = Get<ToolTip>()!;
        bool showsKey = state == DungeonState.Closed && Type.IsOnLightShadowMap();
        toolTip.Type = showsKey ? ToolTipType.Icon : ToolTipType.Plain;
        toolTip.IconSize = KeyIconSize;
        if (showsKey) ItemSprites.LoadItem(key => toolTip.Icon = key, new(ItemType.Key, DungeonHelper.DungeonTypeToKeyIndex(Type, isShadow)));
        // Built anew whenever the tooltip asks: state is read at that moment, while level and
        // maxLevel stay those of the last SetLevel.
        toolTip.GetText = () =>
        {
            var (title, description) = GetTitleAndDescription();
            return LocaProvider.Localize("dungeon_popup", title, description.RemoveBreaks().Colorize(DescriptionColor), Hint());
        };

        // Level counts floors won, so the hint names the next one: level 3 gives 4, and -1 gives
        // 0, raised to 1. A closed dungeon without an unlock ruleset gets an empty hint.
        string Hint() => state switch
        {
            DungeonState.Closed => DungeonHelper.TryGetUnlockRuleset(Type, isShadow, out var rules) ? ConditionLocaHelper.ConvertCondition(rules) : "",
            DungeonState.Done => LocaProvider.Localize("dungeon_completed_hint"),
            _ => LocaProvider.Localize("dungeon_level_hint_regular", Math.Max(level + 1, 1).ToNumberString(), maxLevel.ToNumberString()),
        };
    }

    /// <summary>The first ten have both in one text.</summary>
    (string Title, string Description) GetTitleAndDescription()
    {
        string titleID = DungeonLocaHelper.BuildTitleLocalizationId(Type);
        string description = Type <= DungeonType.BlackSkullFortress
            ? LocaProvider.Localize(titleID, LocaSettings.SecondPart)
            : LocaProvider.Localize(DungeonLocaHelper.DungeonCommentTextID(Type));
        return (FormattableString.Invariant($"{Type.GetOrderWithinWorld()}. {LocaProvider.Localize(titleID, LocaSettings.FirstPart)}"), description);
    }

    // ---- pointer and motion

    public void OnPointerEnter(PointerEvent e)
    {
        if (Interactable) CursorManager.SetHand();
        else CursorManager.SetNotAllowed();
        hovered = true;
        RefreshFrame();
    }

    public void OnPointerExit(PointerEvent e)
    {
        CursorManager.SetDefault();
        hovered = false;
        RefreshFrame();
    }

    public void OnPointerClick(PointerEvent e)
    {
        if (!Interactable) return;
        SoundPlayer.Play(KestroButton.ClickSound);
        Object.GetAbove<ADungeonsScreen>()!.OnDungeonClicked(Type);
    }

    protected override void OnUpdate()
    {
        if (state != DungeonState.Open) return;
        float beat = Time.Wave * 5;
        // The type shifts the phase, so that the dungeons do not all swing in step. The tilt stays
        // within 3 either way; the moving swords scale from 2 to 2.5 and rest at 2 while their
        // sine is negative.
        StateRect.LocalAngles = swordAnimation.Rect.LocalAngles = new(0, 0, MathF.Sin(beat + (int)Type * 10) * 3);
        if (swordAnimation.Object.Active) swordAnimation.Rect.LocalScale = new(2 + Math.Clamp(MathF.Sin(beat + (int)Type * 5), 0, 1) / 2);
    }

    /// <summary>
    /// Clears what the pointer or an unfinished opening may leave behind, so that the button comes
    /// back without hover and with its lock lowered.
    /// </summary>
    protected override void OnDisabled()
    {
        hovered = false;
        PutLockBack();
    }
}
