/*
 * Changes race, gender and face together for one mushroom. All three are read and checked before
 * the payment, so a refused choice costs nothing.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerSetFace : Command
{
    public override void Run(Call call) => Change(call);

    public static void Change(Call call)
    {
        var race = call.Enum<Race>(0);
        var gender = call.Enum<Gender>(1);
        long[] face = Birth.ReadFace(call.Text(2));
        call.Refuse(race == Race.None || gender == Gender.None);
        call.Pay(mushrooms: 1);
        call.Me.Character.Race = race;
        call.Me.Character.Gender = gender;
        call.Me.Character.Face = face;
    }
}
