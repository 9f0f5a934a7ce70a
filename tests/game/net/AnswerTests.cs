/*
 * Checks how the text of an answer becomes typed values and records. Response.Parse splits the
 * text at & into named messages, and the slash-separated entries of a message become a number, a
 * text, an array or a record, depending on its name and suffix. A full record takes its entries by
 * position, while a delta takes pairs of index and value and leaves the rest null. Some tests call
 * AComplexDataType directly to skip the message around a record, and the last one sends the record
 * classes through RecordWriter and back.
 */
namespace KestroGames.Tests;

public class AnswerTests : Fresh
{
    /// <summary>
    /// The suffix picks the type: .s keeps text, .d allows a fraction, and neither gives whole
    /// numbers, where a word or an empty entry counts as 0. So the slash at the end of "level:1/2/"
    /// adds a third value, 0. Some names have their own rule: sessionid stays one text in spite of
    /// its (2), and usersettings is split without any count. Only the first colon separates, and of
    /// two messages with one name the later wins.
    /// </summary>
    [Theory]
    [InlineData("level:12", "level", "12")]
    [InlineData("level(3):1/2/3", "level", "[1 2 3 ]")]
    [InlineData("newachievement(1):12", "newachievement", "[12 ]")]
    [InlineData("level:1/2/", "level", "[1 2 0 ]")]
    [InlineData("level.d:1.5", "level", "1.5")]
    [InlineData("Name.S:a:b/c", "name", "a:b/c")]
    [InlineData("names.s(2):a//c", "names", "[a  c ]")]
    [InlineData("sessionid.s(2):a/b", "sessionid", "a/b")]
    [InlineData("usersettings:a/b", "usersettings", "[a b ]")]
    [InlineData("#level:3/4", "level", "0")]
    [InlineData("level:1&&level:2", "level", "2")]
    [InlineData("level:word", "level", "0")]
    public void Parts_become_typed_values(string answer, string name, string value)
    {
        var response = Response.Parse(answer, "");
        Assert.True(response.Success);
        Assert.Equal(value, Assert.Single(response.Messages, message => message.Key == name).Value!.ToString());
    }

    /// <summary>
    /// A bad count, an empty name or a missing colon costs only the part itself. The neighbours on
    /// both sides prove that parsing goes on behind it.
    /// </summary>
    [Theory]
    [InlineData("level(0):1")]
    [InlineData("level(x):1")]
    [InlineData("level)3(:1")]
    [InlineData("level.s(0):1")]
    [InlineData(":1")]
    [InlineData("level")]
    public void Void_parts_are_skipped(string part) =>
        Assert.Equal(["before", "after"], Response.Parse($"before:1&{part}&after:2", "").Messages.Keys);

    [Fact]
    public void A_refusal_keeps_its_text_and_its_messages()
    {
        var response = Response.Parse("error:need more gold&timestamp:1767225600", "dungeon");
        Assert.False(response.Success);
        Assert.Equal(("need more gold", 1767225600, "dungeon"), (response.ErrorMessage, response.TimeStamp, response.Group));
        Assert.True(Response.Parse("error:x&success:", "").Success);
    }

    [Fact]
    public void Fields_lie_where_their_table_says()
    {
        string[] entries = Enumerable.Repeat("0", 750).ToArray();
        // One entry can pack several fields. The low 16 bits hold 130 for level, the next 16 hold
        // 5 for pvpbattlewithexpcount.
        entries[7] = (65536 * 5 + 130).ToString();
        entries[8] = "12k";
        // A short and two bytes share this entry: 2 + 256 * 7 = 1794 is the short, 9 the third
        // byte, and the top byte stays 0.
        entries[445] = (2 + 256 * 7 + 65536 * 9).ToString();
        entries[604] = (1 + 256 * 2 + 65536 * 3).ToString();
        entries[749] = "77";
        var save = (playersaveDataType)Response.Parse($"ownplayersave.playersave:{string.Join('/', entries)}/", "").Messages["ownplayersave"]!;

        Assert.Equal(((short)130, (short)5, 12000L), (save.level!.Value, save.pvpbattlewithexpcount!.Value, save.exp!.Value));
        Assert.Equal(((short)1794, (byte)9, (byte)0), (save.coinsgekauftseitletztemlogin!.Value, save.damagebonusgroup!.Value, save.lifebonussingle!.Value));
        Assert.Equal(new byte?[] { 1, 2, 3, 0 }, [save.shadowdungeon1, save.shadowdungeon2, save.shadowdungeon3, save.shadowdungeon4]);
        Assert.Equal(77, save.free![41]);
    }

    [Fact]
    public void Changes_fill_only_what_they_name()
    {
        // The pairs are 27 to 3 and 230 to 9. The pair with x as its index is dropped, and so is
        // the last 27, which has no value. Entry 27 is packed, so naming it sets race to 3 and its
        // other half, lastdevilrefreshday, to 0 rather than null.
        var save = (playersaveDataType)Response.Parse("#ownplayersave:27/3/230/9/x/1/27", "").Messages["ownplayersave"]!;
        Assert.True(save.IsDelta);
        Assert.Equal(((short)3, (short)0), (save.race!.Value, save.lastdevilrefreshday!.Value));
        Assert.Equal([null, 9, null], save.questoffer_level);
        Assert.Equal(3, save.GetQuestOfferLength());
        Assert.Null(save.level);
        Assert.Null(save.questoffer_gold);
    }

    /// <summary>Entry 151 is the level of the second companion, 170 its armour.</summary>
    [Fact]
    public void Changes_of_nested_records_are_relative_to_them()
    {
        // Read as pairs: 0 is 5, 151 is 60, 170 is 900 and 447 is 3.
        var tower = AComplexDataType.CreateComplexDataType<towersaveDataType>("0/5/151/60/170/900/447/3", isDelta: true);
        Assert.Null(tower.companion![0]);
        Assert.Equal((60L, 900L, null), (tower.companion[1]!.level, tower.companion[1]!.armor, tower.companion[1]!.price));
        Assert.Equal((5L, 3L), (tower.playerid, tower.lasttrydate));
    }

    [Fact]
    public void Several_records_share_the_entries()
    {
        var prices = (ComplexDataTypeArray<fortresspriceDataType>)Response.Parse("fortressprice.fortressprice(2):1/2/3/4/5/6/7/8/9/",
            "").Messages["fortressprice"]!;
        // A record takes four entries and stone is the fourth, hence 4 and 8; the ninth is left
        // over. The count is not believed beyond the entries there are: two do not fill even one
        // record, so a million announced records give none.
        Assert.Equal([4, 8], prices.DataTypes.Select(price => price.stone));
        Assert.Empty(AComplexDataType.CreateComplexDataTypeArray<fortresspriceDataType>("1/2", 1_000_000).DataTypes);
    }

    /// <summary>An answer that breaks off must not turn what it lacks into zeros.</summary>
    [Fact]
    public void A_record_cut_short_lacks_the_rest()
    {
        var save = AComplexDataType.CreateComplexDataType<playersaveDataType>("1/2/3/4/5/6/7/8/9/10", isDelta: false);
        Assert.Equal((10L, null, null), (save.expnext, save.honor, save.face));
    }

    /// <summary>Every class of records, filled with numbers that differ, survives writing and reading.</summary>
    [Fact]
    public void What_is_written_is_read_back()
    {
        var classes = typeof(AComplexDataType).Assembly.GetTypes().Where(type => !type.IsAbstract && type.IsSubclassOf(typeof(AComplexDataType))).ToArray();
        Assert.Equal(23, classes.Length);
        foreach (var type in classes)
        {
            var record = (AComplexDataType)Activator.CreateInstance(type)!;
            // The save is given its full 750 entries here instead of its LongSize. Numbers from a
            // million up need more than 16 bits, so the upper half of a packed entry is not 0 and
            // a lost half would show.
            int length = type == typeof(playersaveDataType) ? 750 : record.LongSize;
            record.ParseFromString(string.Join('/', Enumerable.Range(1_000_000, length)), isDelta: false);
            var copy = (AComplexDataType)Activator.CreateInstance(type)!;
            copy.ParseFromString(RecordWriter.Write(record), isDelta: false);
            Assert.Equal(record.ToString(), copy.ToString());
            // Two records that both lack a field would still be equal, so a null has to be ruled
            // out separately.
            Assert.DoesNotContain("null", record.ToString());
        }
    }
}
