namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Buys a point of an attribute. Several may be bought before the first is confirmed.</summary>
/// <param name="effectTransform">The pressed button.</param>
/// <param name="errorAction">Gets a refusal. One that it says it has explained is shown nowhere else.</param>
public sealed class PlayerIncreaseAttributeCommand(AttributeType attribute, RectTransform? effectTransform, Predicate<string>? errorAction) : AGameAction
{
    const int MostAtOnce = 5, Sparkles = 2;
    const float Spread = 0.2f;

    protected override void DoExecute()
    {
        var request = new PlayerAttributeIncreaseRequest((int)attribute + 1);
        if (ARequest.GetRequestCount(request.RequestName) >= MostAtOnce) return;
        if (effectTransform != null)
            for (int i = 0; i < Sparkles; i++)
                UIParticleManager.SpawnRisingSparkle(effectTransform, effectTransform.Position + new Vector3(Scatter(), Scatter(), 0));
        request.ResponseAction = response =>
        {
            if (!response.Success && errorAction?.Invoke(response.ErrorMessage) == true) response.ErrorHandled = true;
        };
        Send(request);
    }

    static float Scatter() => (Random.Shared.NextSingle() * 2 - 1) * Spread;
}
