/*
 * Fills the info texts with floor and room counts, which come from the game model as soon as it
 * lists a floor.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class DotInfoHelper : AInfoHelper
{
    public override InfoType Type => InfoType.Dot;

    public override bool SetText(InfoTextSlot slot)
    {
        var (floors, rooms) = GetFloorAndRoomStrings(slot.GameModel);
        // The header takes rooms before floors and tab 0 the reverse, so the order of arguments
        // matters; an unlisted tab fills nothing and returns false.
        return slot.Tab switch
        {
            InfoTabContentID.Header => Fill(slot, rooms, floors),
            0 => Fill(slot, floors, rooms),
            2 => Fill(slot, "20", "24"),
            _ => false,
        };
    }

    /// <summary>The usual ones, as long as the world has told of none.</summary>
    static (string Floors, string Rooms) GetFloorAndRoomStrings(GameModel gameModel) => gameModel.Dungeons is { Floors.Count: > 0 } dungeons
        ? (dungeons.Floors.Count.ToString(CultureInfo.InvariantCulture), dungeons.RoomsTotal.ToString(CultureInfo.InvariantCulture))
        : ("4", "100");
}
