/*
 * Rolls the shop's shutter up or down and dresses it for the reason it is closed. Close sets
 * picture and signs before it hands over to Roll, so they are right while the shutter comes down;
 * Open only rolls. The shop screen decides which of the two is called.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The roller shutter before the counter. On it stands the offer of a catapult, or that all is sold.</summary>
public sealed class WbShopShutter : Component
{
    const float ClosedY = 4, OpenY = 344;
    const double RollSeconds = 1;

    [Bound] SceneObject catapultBuyState = null!;
    [Bound] LocaText catapultBuyIntroTextPart2 = null!;
    [Bound] SceneObject catapultSoldOutState = null!;

    /// <param name="closed">Runs once it is down.</param>
    public void Close(bool isSoldOut, bool animate, Action closed)
    {
        Get<Image>()!.Sprite = isSoldOut ? WbShopStuffSprites.Loaded.ShopEmpty : WbShopStuffSprites.Loaded.ShopClosed;
        catapultBuyState.Active = !isSoldOut;
        catapultSoldOutState.Active = isSoldOut;
        catapultBuyIntroTextPart2.TextID = "durability";
        catapultBuyIntroTextPart2.SetValues(TimeLocaHelper.LocalizeCompactHours(WorldBoss.MaxCatapultDurationHours).MakeYellow());
        Roll(ClosedY, animate, closed);
    }

    public void Open(bool animate) => Roll(OpenY, animate);

    void Roll(float y, bool animate, Action? ended = null)
    {
        // Stops a roll still under way, so that two tweens do not pull the shutter to different
        // places.
        Tween.KillAll(this);
        if (!animate)
        {
            Rect.SetY(y);
            // Without animation the callback runs before Roll returns, so a caller must be ready
            // for it at once.
            ended?.Invoke();
            return;
        }
        Rect.MoveAnchoredTo(new(0, y), RollSeconds).SetEase(Ease.InOutQuad).SetTarget(this).OnComplete(() => ended?.Invoke());
        SoundPlayer.LoadAndPlay("sounds/worldboss/wb_shop_open_close", volume: 0.5f, singleInstance: true, restartExisting: true);
    }
}
