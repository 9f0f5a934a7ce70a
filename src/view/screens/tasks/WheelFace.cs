namespace KestroGames.Varnquist.View.Components;

/// <summary>The prizes on the wheel of fortune. Those that a special day raises glint and show their factor.</summary>
public sealed class WheelFace : Component
{
    [Bound] Image wheelImage = null!;
    /// <summary>Clockwise, and so against the order of the fields.</summary>
    [Bound] List<Image> wheelIcons = [];
    [Bound] List<KestroText> eventBonusLabels = [];

    bool anyEventActive;

    public void Show(WheelSprites sprites, WheelType type, SpecialSubEvent events)
    {
        wheelImage.Sprite = sprites.Wheel;
        anyEventActive = false;
        for (int i = 0; i < wheelIcons.Count; i++)
        {
            var field = WheelField.Of(type, (WheelField.Count - i) % WheelField.Count)!;
            bool isRaised = (events & field.RaisedBy) != 0;
            anyEventActive |= isRaised;
            wheelIcons[i].Sprite = field.Icon(sprites);
            wheelIcons[i].Material = isRaised ? MaterialProvider.Glint : MaterialProvider.DefaultUI;
            eventBonusLabels[i].Object.Active = isRaised && field.RaisedBy != SpecialSubEvent.EpicGamble;
            if (isRaised) eventBonusLabels[i].Text = $"{SpecialEventProvider.GetSubEventMultiplicator(field.RaisedBy)}x";
        }
    }

    protected override void OnUpdate()
    {
        if (anyEventActive) GlintHelper.UpdateGlint(MaterialProvider.Glint);
    }
}
