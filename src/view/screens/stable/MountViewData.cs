/*
 * Shows a mount as a reward, taking name, description and picture from MountIndex and the attitude
 * of the player's own character. The amount counts days and affects only the amount text.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A mount as reward, for as many days as the amount says.</summary>
public sealed class MountViewData : ResourceIconViewData
{
    /// <summary>From 1.</summary>
    public short MountIndex { get; init; }

    static Attitude OwnAttitude => CharacterHelper.GetAttitude(GameModelManager.CurrentGameModel.Players.Own.Character);

    public override string GetLocalizedName(long amount) => LocaProvider.Localize(CharacterLocaHelper.GetMountNameID(OwnAttitude, MountIndex));
    public override string GetLocalizedDescription(long amount) => LocaProvider.Localize(CharacterLocaHelper.GetMountFlavorTextID(OwnAttitude, MountIndex));

    public override void SetRewardIcon(long amount, Image image, float scaleFactor)
    {
        // MountIndex counts from 1 and the sprites from 0, so mount 1 asks for sprite 0. If the
        // content or the sprite is absent, the default sprite is used.
        image.Sprite = ContentManager.GetContent<PlayerIconSprites>()?.GetMountSprite(OwnAttitude, MountIndex - 1) ?? SpriteProvider.DefaultSprite;
        image.Rect.LocalScale = new(scaleFactor);
    }

    public override string GetRewardAmountText(long amount, bool shorten) =>
        LocaProvider.Localize(amount == 1 ? "days_singular" : "days_plural", amount.ToNumberString());
}
