namespace KestroGames.Content;

/// <summary>
/// The town in its four looks: "town/tavern", "town/winter/tavern", "town/night/tavern", "town/winternight/tavern". One painting, two
/// switches. Buildings are pictures of their own, the land comes in slices, and what stands before the buildings in overlays.
/// "town/lights/tavern" is laid over a building that is pointed at: its open door, windows and lamps.
/// </summary>
[Draws("town")]
sealed class Town : Painter
{
    const float ShadowEnd = 40;

    /// <summary>Snow gives the moon its light back.</summary>
    static readonly LightTable WinterNight = LightTable.Night with { Name = "winternight", Red = .48, Green = .57, Blue = .84, Lift = .08, HasSnow = true };

    public override IEnumerable<string> Examples => ["town/whole", "town/night/whole", "town/winter/whole", .. TownHouse.All.Select(house => $"town/{house.Name}"),
        .. TownHouse.All.Select(house => $"town/lights/{house.Name}")];

    public override SKSizeI Size(ArtName name) => House(name) is { } house
        ? new((int)(house.Box.Width * house.Place.Size), (int)(house.Box.Height * house.Place.Size))
        : TownMap.Piece(Piece(name)) is { } piece ? new((int)piece.Width, (int)piece.Height) : MissingArt.Painter.Size(name);

    /// <summary>A building's pivot is the place where it stands.</summary>
    public override SKPoint Pivot(ArtName name) => House(name) is { } house
        ? new(-house.Box.Left / house.Box.Width, house.Box.Bottom / house.Box.Height)
        : base.Pivot(name);

    /// <summary>The soft ends of a building's shadow.</summary>
    public override SKRect Overflow(ArtName name) => House(name) == null ? SKRect.Empty : new(ShadowEnd, 0, ShadowEnd, ShadowEnd);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var pen = new Pen(canvas) { Light = Light(name) };
        if (House(name) is { } house)
        {
            canvas.Scale((float)house.Place.Size);
            canvas.Translate(-house.Box.Left, -house.Box.Top);
            if (pen.Light.OpensDoors) DrawLights(pen, house);
            else house.Draw(pen);
        }
        else if (TownMap.Piece(Piece(name)) is { } piece)
        {
            canvas.Translate(-piece.Left, -piece.Top);
            TownMap.Draw(pen, Piece(name), piece);
        }
        else MissingArt.Painter.Paint(canvas, name);
    }

    /// <summary>Paints the building black but for its lights, and keeps of each point as much as it is bright.</summary>
    static void DrawLights(Pen pen, TownHouse house)
    {
        using var brightness = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, .4f, 0, 1, 0, 0, .14f, 0, 0, 1, 0, .05f, .6f, .5f, .1f, 0, -.1f]);
        using var paint = new SKPaint { ColorFilter = brightness };
        pen.Canvas.SaveLayer(paint);
        pen.Canvas.DrawColor(SKColors.Black);
        house.Draw(pen);
        pen.Canvas.Restore();
    }

    static LightTable Light(ArtName name) => Light(look: name[1]);

    /// <summary>For whatever else shows the same hour.</summary>
    public static LightTable Light(string look) => look switch
    {
        "winter" => LightTable.Winter,
        "lights" => LightTable.LightsOnly,
        "night" => LightTable.Night,
        "winternight" => WinterNight,
        _ => LightTable.Day,
    };

    /// <summary>The name without the season.</summary>
    static string Piece(ArtName name) => ReferenceEquals(Light(name), LightTable.Day) ? name.Rest : name.Rest[(name[1].Length + 1)..];

    static TownHouse? House(ArtName name)
    {
        string piece = Piece(name);
        return TownHouse.All.FirstOrDefault(house => house.Name == piece);
    }
}
