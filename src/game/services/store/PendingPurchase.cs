using System.Text.Json;
using System.Text.Json.Serialization;

namespace KestroGames.Varnquist.Services;

/// <summary>What a purchase is for, and for whom. It is kept on the device under its tag until the game server has credited it.</summary>
sealed record PendingPurchase(
    [property: JsonPropertyName("checkoutID")] string CheckoutID,
    [property: JsonPropertyName("uuid")] string UUID,
    [property: JsonPropertyName("playerID")] long PlayerID,
    [property: JsonPropertyName("paymentID")] long PaymentID,
    [property: JsonPropertyName("worldID")] int WorldID)
{
    /// <summary>For the character that is logged in.</summary>
    public static PendingPurchase Of(GameModel model, string checkoutID, string tag) =>
        new(checkoutID, tag, model.Players.Own.ID, model.Server.PaymentID, Config.GetServerID(model.Server.CurrentServerDomain));

    public static PendingPurchase? Load(string tag) => Preferences.GetText(tag) is { Length: > 0 } text ? ServerJson.Read<PendingPurchase>(text) : null;

    public static void Delete(string tag)
    {
        Preferences.Delete(tag);
        Preferences.Save();
    }

    public bool BelongsTo(GameModel model) => this == Of(model, CheckoutID, UUID);

    /// <summary>On the disk at once. The first record of a tag stays.</summary>
    public void Save()
    {
        if (Preferences.Has(UUID)) return;
        Preferences.SetText(UUID, JsonSerializer.Serialize(this));
        Preferences.Save();
    }
}
