namespace KestroGames.PracticeWorld;

sealed class PlayerSetFace : Command
{
    public override void Run(Call call) => Change(call);

    public static void Change(Call call)
    {
        var (race, gender, face) = (call.Enum<Race>(0), call.Enum<Gender>(1), Birth.ReadFace(call.Text(2)));
        call.Refuse(race == Race.None || gender == Gender.None);
        call.Pay(mushrooms: 1);
        (call.Me.Character.Race, call.Me.Character.Gender, call.Me.Character.Face) = (race, gender, face);
    }
}
