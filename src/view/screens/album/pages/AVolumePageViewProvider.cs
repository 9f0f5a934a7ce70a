namespace KestroGames.Varnquist.View.Components;

/// <summary>Makes the pages of one volume from templates.</summary>
public abstract class AVolumePageViewProvider<TPage>(AScrapbookVolume<TPage> volume, RectTransform parent) : APageViewProvider
{
    public override int ContentPages => volume.Pages.Count;

    protected abstract AAlbumPageView<TPage> TemplateFor(TPage page);

    protected override SceneObject CreatePage(int pageNumber, int contentNumber)
    {
        var view = Templates.Instantiate(TemplateFor(Content()), parent);
        view.SetPage(Content, pageNumber);
        return view.Object;

        // The volume lays its pages out anew with every answer.
        TPage Content() => volume.Pages.ElementAtOrDefault(contentNumber) ?? volume.GetEmptyPage();
    }
}
