/*
 * Charges the guild's catapult for mushrooms that the caller pays, and tells the guild.
 */
namespace KestroGames.PracticeWorld;

sealed class GroupLoadCatapult : GuildCommand
{
    protected override void Run(Call call, Club guild, Seat own)
    {
        int loads = call.Int(0, 1, Guild.CatapultMushroomsMax);
        int price = loads * Guild.CatapultChargeCost;
        // An order that would pass the maximum is refused whole, not cut to what still fits.
        call.Refuse(guild.CatapultLoads + loads > Guild.CatapultMushroomsMax, "building maxed");
        call.Pay(mushrooms: price);

        guild.CatapultLoads += loads;
        guild.Tell("dm", $"{Clock.Local:HH:mm} {call.Me.Character.Name}", price);
    }
}
