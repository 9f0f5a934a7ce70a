/*
 * Keeps a tank that fills with mana from sacrificed items, and the commands that use it. A key or
 * a waiting unlock raises the aura from 0 to 1, which the other commands require. Loading destroys
 * an item for its mana until the tank is full; flushing then empties it, raises the aura and gives
 * a new item. Washing exchanges an item for another and needs no mana.
 */
using System.Text.Json.Serialization;

namespace KestroGames.PracticeWorld;

/// <summary>The solemn one, with its aura.</summary>
sealed class Toilet : Part
{
    const int FullEfficiency = 100, SacrificesADay = 1;

    /// <summary>0 until the key has been found.</summary>
    public int Aura { get; set; }

    public int Mana { get; set; }
    public int SacrificesLeft { get; set; } = SacrificesADay;
    public long LastUse { get; set; }

    /// <summary>What the tank holds.</summary>
    [JsonIgnore] public int Tank => 100 + 20 * Math.Min(Aura, Varnquist.Models.Tavern.AuraMaxLevel);

    [JsonIgnore] public string State => Wire.Numbers(FullEfficiency, 0, SacrificesLeft);

    /// <summary>
    /// Keeps an aura that is already higher, so opening again can't set it back.
    /// </summary>
    public void Open() => Aura = Math.Max(1, Aura);

    /// <summary>
    /// The day's sacrifices are set anew, not added up, so unused ones are lost.
    /// </summary>
    public override void NewDay() => SacrificesLeft = SacrificesADay * Me.Times(SpecialSubEvent.CleaningDay);

    public override void Write(playersaveDataType save) =>
        (save.arcanetoilett, save.arcaneexp, save.toilettexpnext, save.lasttoilettdate) = (Aura, Mana, Tank, LastUse);
}

partial class Hero
{
    public Toilet Toilet => Part<Toilet>();
}

sealed class ToiletSheets : Sheets
{
    protected override IEnumerable<Sheet> List => [new("toiletstate", me => me.Toilet.State)];
}

sealed class PlayerToilettOpenWithKey : Command
{
    const int Key = 20;

    public override void Run(Call call)
    {
        // FindIndex gives -1 when the backpack holds no such key.
        var key = Array.FindIndex(call.Me.Bags.Backpack, item => item is { Type: ItemType.Key, Index: Key });
        // The order matters, since Take is reached only with the aura at 0 and no key in the
        // backpack. A key is thus used before a waiting unlock.
        call.Refuse(call.Me.Toilet.Aura > 0 || (key < 0 && !call.Me.Unlocks.Take(UnlockType.Toilet, 1)));
        if (key >= 0) call.Me.Bags.Backpack[key] = null;
        call.Me.Toilet.Open();
    }
}

sealed class PlayerToilettLoad : Command
{
    public override void Run(Call call)
    {
        var toilet = call.Me.Toilet;
        var place = Slot.Own(call, call.Int(0), call.Int(1));
        call.Refuse(toilet.Aura == 0);
        call.Refuse(toilet.Mana >= toilet.Tank, "toilett is full");
        call.Refuse(toilet.SacrificesLeft < 1, "toilett has been used today");
        call.Refuse(!Varnquist.Models.Tavern.TryGetItemManaValue(place.Item!, 1, out var mana));
        // Mana beyond the tank is lost: at aura 1 the tank holds 120, so 110 and 30 more make 120.
        toilet.Mana = Math.Min(toilet.Tank, toilet.Mana + mana);
        toilet.SacrificesLeft--;
        toilet.LastUse = call.Now;
        // The item goes only after all refusals, so a refused load costs nothing.
        place.Item = null;
    }
}

sealed class PlayerToilettFlush : Command
{
    public override void Run(Call call)
    {
        var (me, toilet) = (call.Me, call.Me.Toilet);
        // The tank grows with the aura, so the next filling takes more, 140 after 120, until the
        // aura reaches the level that caps it.
        call.Refuse(toilet.Aura == 0 || toilet.Mana < toilet.Tank, "toilett is not full");
        (toilet.Aura, toilet.Mana) = (toilet.Aura + 1, 0);
        var item = Forge.Any(call.Random, me.Character.Class, me.Character.Level);
        me.Bags.Store(item);
        // The client counts backpack slots from 1. The item must be stored before its place can be
        // looked up.
        call.Reply("toilettspawnslot", Wire.Number(1 + Array.IndexOf(me.Bags.Backpack, item)));
    }
}

sealed class PlayerToilettWash : Command
{
    public override void Run(Call call)
    {
        var (me, place) = (call.Me, Slot.Own(call, call.Int(0), call.Int(1)));
        var old = place.Item!;
        call.Refuse(me.Toilet.Aura == 0 || !old.Type.IsEquippable());
        // The new item carries this tag, so each can be exchanged only once.
        call.Refuse(old.Tags.HasFlag(ItemTags.Washed), "items cannot be flushed twice");
        // What comes out is as good, but something else.
        var clean = Forge.Make(call.Random, old.Type, me.Character.Class, me.Character.Level, Math.Max(1, old.ItemQualityLevel));
        (clean.Tags, clean.Coins) = (ItemTags.Washed, old.Coins);
        // The new item takes the old one's slot, so no free place is needed.
        place.Item = clean;
    }
}
