/*
 * Feeds a pet if the model allows it and plays a sound to match the pet's size; otherwise it runs
 * the failure command and sends nothing.
 */
namespace KestroGames.Varnquist.Network.Actions;

/// <param name="failedFollowCommand">For a pet that cannot grow any more.</param>
public sealed class FeedPetAction(int petIndex, ACommand<GameModel>? failedFollowCommand) : AGameAction(null, failedFollowCommand)
{
    const float Volume = 0.5f;
    const int FirstMedium = 14, FirstBig = 18;

    protected override void DoExecute()
    {
        // Comparing with true also sends missing pet data down the failure path.
        if (GameModel.Pets.Own?.CanFeed(petIndex) != true)
        {
            failedFollowCommand?.Execute();
            return;
        }
        Send(new PlayerPetFeedRequest(petIndex, GameModel.Ressources.TotalFruitCount, GameModel.Settings.PetsMultiFeedActive) { ResponseAction = OnAnswer });
    }

    /// <summary>
    /// A refused feeding makes no sound.
    /// </summary>
    void OnAnswer(Response response)
    {
        if (response.Success) SoundPlayer.LoadAndPlay($"sounds/pets/feed_{SizeOf(petIndex)}", volume: Volume, restartExisting: true);
    }

    /// <summary>Later pets of an element are larger.</summary>
    static string SizeOf(int petIndex) => ((petIndex - 1) % Pet.PetsPerElement) switch
    {
        >= FirstBig => "big",
        >= FirstMedium => "medium",
        _ => "small",
    };
}
