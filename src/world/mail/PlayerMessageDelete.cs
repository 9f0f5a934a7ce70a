namespace KestroGames.PracticeWorld;

/// <summary>Throws a message away, or all letters of players. What is gone already is no reason to refuse; a reward not yet claimed is.</summary>
sealed class PlayerMessageDelete : Command
{
    const long AllLetters = -1;

    public override void Run(Call call)
    {
        var mail = call.Me.Mail;
        long id = call.Long(0);
        call.Refuse(mail.FindParcel(id) is { Status: not PendingRewardStatus.ReadClaimed });
        mail.Parcels.RemoveAll(parcel => parcel.ID == id);
        mail.Letters.RemoveAll(letter => id == AllLetters ? letter.Type == MessageType.Player : letter.ID == id);
    }
}
