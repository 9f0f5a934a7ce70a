/*
 * Opens the sample templates beside the tests and checks the objects, bound fields and error
 * messages that Templates makes of them. SampleContent reads the files from the samples folder,
 * and Open puts a template on a new canvas, demands that there are no errors and runs one frame so
 * that sizes are laid out. Many tests run twice, for landscape and portrait; they set
 * Templates.Portrait before Open, because both the canvas and the template depend on it. Data
 * files and a deliberately broken template are read without Open.
 */
using System.Globalization;
using System.Numerics;
using KestroGames.Tests;
using SkiaSharp;

namespace KestroGames.Engine.Tests;

public class TemplateTests : Fresh
{
    public TemplateTests() => ContentSource.Current = new SampleContent();

    /// <summary>The templates beside these tests; it knows every picture but one.</summary>
    sealed class SampleContent : IContentSource
    {
        /// <summary>
        /// All known pictures share one size, so no expected value depends on real art.
        /// </summary>
        public PictureInfo? PictureInfo(string name) => name == "ui/nothing" ? null : new(new(64), new(0.5f));
        public SKImage? Pictures(string name, float scale) => null;
        public SoundData? Sounds(string name) => null;
        public byte[]? Fonts(string name) => null;
        /// <summary>
        /// A missing file gives null instead of an exception; "is var file" only names the path so
        /// that it can be used twice.
        /// </summary>
        public byte[]? Package(string path) =>
            Path.Combine(AppContext.BaseDirectory, "samples", path) is var file && File.Exists(file) ? File.ReadAllBytes(file) : null;
    }

    static T Open<T>(string name) where T : Component
    {
        var canvas = new SceneObject("canvas", Main.Root.Rect).Add<Canvas>();
        // In portrait the canvas gets a tall reference size, which has to be set before the
        // template is opened on it.
        if (Templates.Portrait) canvas.ReferenceSize = new(1242, 2200);
        var screen = Templates.Open(name, canvas.Rect)!;
        Assert.Empty(Templates.Errors);
        Main.Frame(0.04);
        return screen.Get<T>()!;
    }

    [Theory, InlineData(false, 260, 1000), InlineData(true, 400, 1100)]
    public void A_plain_dialog_is_bound_and_answers_clicks(bool portrait, float buttonWidth, float dialogWidth)
    {
        Templates.Portrait = portrait;
        var dialog = Open<BeerDialog>("BeerDialog");
        // Sizes are right only because Open has already run a frame.
        Assert.Equal(buttonWidth, dialog.buyButton.Rect.Size.X);
        Assert.Equal("ui/primary", dialog.buyButton.Get<Image>()!.Picture);
        Assert.Equal(portrait ? 56 : 36, dialog.buyButton.Object.GetBelow<RichText>()!.FontSize);
        Assert.Equal(dialogWidth, dialog.Object.GetBelow<Column>()!.Rect.Size.X);

        dialog.buyButton.Click.Invoke();
        Assert.False(dialog.buyButton.Interactable);
        // The last button in tree order is the one that closes the dialog.
        dialog.Object.GetAllBelow<Button>().Last().Click.Invoke();
        Assert.False(dialog.Object.Active);
    }

    [Theory, InlineData(false, 92), InlineData(true, 130)]
    public void Rows_are_copies_of_the_inactive_row_and_call_their_own_methods(bool portrait, float height)
    {
        Templates.Portrait = portrait;
        var inbox = Open<InboxDialog>("InboxDialog");
        Assert.False(inbox.mails.row.Object.ActiveInHierarchy);
        // Show makes one copy of the row for each entry. The new rows need a frame before their
        // height can be read.
        var rows = inbox.mails.Show(["Tib", "Wenzel"]);
        Main.Frame(0.04);

        Assert.Equal(["Tib", "Wenzel"], rows.Select(r => r.sender.Markup));
        // The row that serves as the pattern must stay empty; text in it would mean that it was
        // filled instead of a copy.
        Assert.Equal("", inbox.mails.row.sender.Markup);
        Assert.Equal(height, rows[1].Rect.Size.Y);
        Assert.Equal(40, rows[1].subject.MaxSize);
        // Clicks the second row itself and then the last button inside it. Both calls must land on
        // that copy, hence 0 for the first row and 2 for the second.
        rows[1].Get<Button>()!.Click.Invoke();
        rows[1].Object.GetAllBelow<Button>().Last().Click.Invoke();
        Assert.Equal([0, 2], rows.Select(r => r.Calls));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Lists_records_and_references_are_filled_in_order(bool portrait)
    {
        Templates.Portrait = portrait;
        var town = Open<TownView>("Town");
        Assert.Equal(["town/slice0", "town/slice1"], town.backgroundParts.Select(p => p.Picture));
        Assert.Equal([TownSection.Tavern, TownSection.Arena], town.buildings.Select(b => b.Section));
        Assert.Equal([TownSection.Tavern, TownSection.Arena], town.places.Select(p => p.Section));
        Assert.Equal(new Vector2(-1500, 200), town.places[0].Place.AnchoredPosition);
        // A reference in a record must lead to the very object in the tree, not to a copy.
        Assert.Same(town.buildings[1].Rect, town.places[1].Place);
        Assert.Equal(new Vector2(420), town.buildings[0].Rect.Size);
        Assert.False(town.buildings[0].doorLight.Object.Active);
        // Holds for a list that is null as well as for an empty one, since null > 0 is false.
        Assert.False(town.shops?.Count > 0);
    }

    /// <summary>
    /// Each box is written as wanted width x height, fill amount and the text of its last child.
    /// The second box is 90x20 in landscape and 95x25 in portrait.
    /// </summary>
    [Theory]
    [InlineData(false, "10x20 0.5 none! | 90x20 0.5 none! | 30x40 0.5 own! | 0x0 0.5 none! | 10x20 0.5 inner!")]
    [InlineData(true, "10x20 0.25 none! | 95x25 0.25 none! | 50x60 0.25 own! | 0x0 0.25 none! | 10x20 0.25 inner!")]
    public void The_outermost_wish_wins_and_portrait_within_each(bool portrait, string expected)
    {
        Templates.Portrait = portrait;
        var boxes = Open<Column>("Layers").Object.GetAllBelow<Image>();
        // The invariant culture keeps the decimal point, whatever the machine's language.
        Assert.Equal(expected, string.Join(" | ", boxes.Select(b =>
            $"{b.Rect.WantedSize.X}x{b.Rect.WantedSize.Y} {b.FillAmount.ToString(CultureInfo.InvariantCulture)} "
            + b.Rect.Children[^1].Object.Get<RichText>()!.Markup)));
    }

    [Theory, InlineData(false, "n1|n2|a b|c|wide|shown|middle|foot"), InlineData(true, "n1|n2|x|y|shown|middle|foot")]
    public void Elements_are_repeated_left_out_and_put_into_their_slots(bool portrait, string expected)
    {
        Templates.Portrait = portrait;
        var texts = Open<Column>("Rounds").Object.GetAllBelow<RichText>();
        // Texts come in tree order, so this checks position as well as presence: "wide" is there
        // only in landscape, and "a b" and "c" give way to "x" and "y" in portrait.
        Assert.Equal(expected, string.Join('|', texts.Select(t => t.Markup)));
    }

    [Fact]
    public void Roles_add_up_over_the_common_one_and_the_last_wins()
    {
        // Single also fails if the text were put in twice.
        var text = Open<Column>("Rounds").Object.GetAllBelow<RichText>().Single(t => t.Markup == "middle");
        Assert.Equal((21, Color.Parse("#FF0000")), (text.MinSize, text.Color));
    }

    public sealed class Dish
    {
        public string Name = "";
        public Vector2 Size;
        public List<Dish>? Extras;
    }

    /// <summary>
    /// Mixes properties, a field, an array and a read-only list, and Dish nests a list of its own
    /// type, so that each of these kinds has to be filled.
    /// </summary>
    public sealed class Menu
    {
        public string Name { get; set; } = "";
        public double Price;
        public TownSection[] Sections = [];
        public IReadOnlyList<Dish> Dishes { get; set; } = [];
    }

    [Fact]
    public void Data_is_read_like_screens()
    {
        var menu = Templates.Data<Menu>("Menu")!;
        Assert.Equal(("Lunch", 2.5, 2, 2), (menu.Name, menu.Price, menu.Sections.Length, menu.Dishes.Count));
        // Butter is an extra of the second dish, which shows that nested lists are read too.
        Assert.Equal((new Vector2(3, 4), "Butter"), (menu.Dishes[0].Size, menu.Dishes[1].Extras![0].Name));
        Assert.Empty(Templates.Errors);
    }

    [Fact]
    public void Everything_wrong_is_told_at_once()
    {
        Templates.KnowsText = id => id != "barkeeper_title";
        Templates.KnowsPicture = name => name != "ui/nothing";
        Templates.Open("Broken", Main.Root.Rect);
        Assert.Equal(string.Join('\n',
            "Broken.xml(1,2): no element fills BeerDialog.buyButton (Button)",
            "Broken.xml(2,4): <Labl> is neither a part nor a component",
            "Broken.xml(3,8): <Row> has no \"gapp\"; did you mean \"Gap\"?",
            "Broken.xml(4,13): BeerDialog has no [Bound] field \"buyButon\" (what needs none is named by id); did you mean \"buyButton\"?",
            "Broken.xml(4,49): <Button> has no role \"primry\"; did you mean \"primary\"?",
            "Broken.xml(4,63): BeerDialog has no method OnBuyClick(); did you mean \"OnBuyClicked\"?",
            "Broken.xml(5,11): BeerDialog.buyButton wants a Button, \"buyButton\" is a RichText",
            "Broken.xml(5,50): \"middel\" is no TextAlign for RichText.Align",
            "Broken.xml(7,10): no picture \"ui/nothing\"",
            "Broken.xml(7,31): \"much\" is no number for Image.FillAmount",
            "Broken.xml(7,49): <Image> has no \"sprites\"; did you mean \"Sprite\"?",
            "Broken.xml(8,4): Image has no \"things\""), string.Join('\n', Templates.Errors));
    }
}
