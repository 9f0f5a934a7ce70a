using KestroGames.Varnquist.App;

namespace KestroGames.Varnquist.Stage;

/// <summary>Shows one template by itself, with no game behind it: a page of the gallery, or a screen as its file describes it.</summary>
public static class BarePage
{
    /// <summary>Sets up what every template needs: content, wiring, texts and the orientation.</summary>
    public static void Prepare(string name, bool portrait = false, string language = "en")
    {
        ContentSource.Current = new GalleryContent(StageContent.Create());
        Wiring.Fill();
        PreviewAssetsHelper.ShouldUseMockAsset = true;
        PreviewTexts.Use(language, strict: !name.HasPrefix("gallery/"));
        Templates.Portrait = portrait;
        Device.IsPhone = portrait;
        ScreenManager.Mode = portrait ? ScreenManagerMode.Portrait : ScreenManagerMode.Landscape;
    }

    /// <summary>Builds the template, once there is a host; null when there is no such template.</summary>
    public static SceneObject? Open(string name)
    {
        var canvas = new SceneObject("canvas", Main.Root.Rect).Add<Canvas>();
        canvas.ReferenceSize = Templates.Portrait ? new(1242, 2200) : new(2560, 1440);
        // Scenes bring their own canvases.
        return Templates.Open(name, name.HasSuffix("Scene") ? Main.Root.Rect : canvas.Rect);
    }
}
