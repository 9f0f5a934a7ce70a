namespace KestroGames.PracticeWorld;

sealed class PlayerSetFace : Command
{
    public override void Run(Call call) => Change(call);

    public static void Change(Call call)
    {
        var (race, gender) = ((Race)call.Int(0), (Gender)call.Int(1));
        call.Refuse(race == Race.None || gender == Gender.None || !Enum.IsDefined(race) || !Enum.IsDefined(gender));
        call.Pay(mushrooms: 1);
        (call.Me.Character.Race, call.Me.Character.Gender, call.Me.Character.Face) = (race, gender, Birth.ReadFace(call.Text(2)));
    }
}
