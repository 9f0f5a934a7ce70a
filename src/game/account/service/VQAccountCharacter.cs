using System.Text.Json.Nodes;

namespace KestroGames.Varnquist.Sso;

/// <summary>A character of the account. The fields are the record's keys.</summary>
public sealed class VQAccountCharacter
{
    public string id = "";
    public string name = "";
    public int char_class;
    public int race;
    public int gender;
    public int level;

    /// <summary>The face as numbers, divided by commas.</summary>
    public string facedata = "";

    public int active_frame;
    public int server_id;

    /// <summary>The place in the account's own order.</summary>
    public int order;

    public int connected_since;

    /// <summary>The world before a merge.</summary>
    public int server_id_original;

    /// <summary>Seconds since 1970; 0 for never.</summary>
    public int delete_at;

    public int vacation_till;
    public int is_favorite;

    /// <summary>The character of an answer, or none.</summary>
    public static VQAccountCharacter? CreateFromJSON(string json) => Read(JsonReading.ParseObject(json).Object("data").Object("character"));

    internal static VQAccountCharacter? Read(JsonObject? json) => json == null ? null : new()
    {
        id = json.Text("id"),
        name = json.Text("name"),
        char_class = json.Int("char_class"),
        race = json.Int("race"),
        gender = json.Int("gender"),
        level = json.Int("level"),
        facedata = json.Text("facedata"),
        active_frame = json.Int("active_frame"),
        server_id = json.Int("server_id"),
        order = json.Int("order"),
        connected_since = json.Int("connected_since"),
        server_id_original = json.Int("server_id_original"),
        delete_at = json.Int("delete_at"),
        vacation_till = json.Int("vacation_till"),
        is_favorite = json.Int("is_favorite"),
    };
}
