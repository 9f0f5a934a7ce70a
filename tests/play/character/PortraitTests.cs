/*
 * Checks how a character's looks become layered images, and how a new face is bought. The
 * constructor starts the client before it opens the portrait template in the screen container, and
 * Show then gives that portrait a character and lets the host run. The tests read the component's
 * numbers and the sprites of its layers, found by object name. The last test enters the game
 * instead and goes through the character editor, comparing the result with the model.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

public class PortraitTests : WithClient
{
    readonly PortraitComponent portrait;

    public PortraitTests()
    {
        client = new PlayedClient();
        portrait = Templates.Open("parts/Portrait", ScreenManager.ScreenContainer)!.Get<PortraitComponent>()!;
    }

    void Show(Race race, Gender gender, FaceData face, Class characterClass = Class.Warrior)
    {
        portrait.Character = new Character { Race = race, Gender = gender, Class = characterClass, Portrait = face };
        client.Host.Run(seconds: 1);
    }

    /// <summary>
    /// Inactive objects are searched too, because tests ask about layers that may be switched off.
    /// Single fails if the name is missing or occurs twice.
    /// </summary>
    Image Layer(string name) => portrait.Object.GetAllBelow<Image>(inactiveToo: true).Single(image => image.Object.Name == name);

    [Theory]
    [InlineData(1, 1)]
    [InlineData(0, 10)]
    [InlineData(-1, 10)]
    [InlineData(17, 7)]
    public void Styles_begin_again_after_the_last(int asked, int shown)
    {
        Show(Race.Human, Gender.Male, new() { Hair = asked, HairColor = 0 });
        // 17 comes out as 7, ten less, while 0 and -1 both land on 10, so numbers below one do not
        // count backwards. Colour 0 is shown as 5 here.
        Assert.Equal((shown, 5, $"face_humanmale_hair_5_{shown}"), (portrait.Hair, portrait.HairColor, Layer("hairImage").Sprite!.Name));
    }

    [Theory]
    [InlineData(Class.Paladin, "face_humanmale_warriorsprite")]
    [InlineData(Class.Necromancer, "face_humanmale_magesprite")]
    [InlineData(Class.Warlock, "face_humanmale_battlemagesprite")]
    [InlineData(Class.None, null)]
    public void Some_classes_share_their_clothes(Class characterClass, string? body)
    {
        Show(Race.Human, Gender.Male, new(), characterClass);
        Assert.Equal(body, Layer("bodyImage").Sprite?.Name);
    }

    /// <summary>A demon's horns travel as the second special: as hair for him, beside the hair for her.</summary>
    [Theory]
    [InlineData(Gender.Male, 3, false)]
    [InlineData(Gender.Female, 2, true)]
    public void Demons_keep_their_horns(Gender gender, int hair, bool showsHorns)
    {
        Show(Race.Demon, gender, new() { Hair = 2, Special2 = 3 });
        // His hair 2 gives way to the horns' 3 and the extra layer is off; hers stays 2 with the
        // layer on.
        Assert.Equal((hair, 3, showsHorns), (portrait.Hair, portrait.Character!.Portrait.Special2, Layer("special2Image").Enabled));
    }

    [Fact]
    public void A_special_portrait_replaces_the_face_until_there_is_one_again()
    {
        // The sprite is picked by the number without its sign, so -7 gives special7.
        Show(Race.Human, Gender.Male, new() { SpecialPortrait = -7 });
        Assert.Equal(("special7", false), (Layer("bodyImage").Sprite!.Name, Layer("eyesImage").Enabled));
        Show(Race.Human, Gender.Male, new());
        Assert.True(Layer("eyesImage").Enabled);
    }

    [Fact]
    public void Another_face_costs_a_mushroom_and_a_refused_one_nothing()
    {
        client.Enter();
        client.Open(ScreenType.CharacterEdit);
        client.Host.Click("femaleButton");
        Suffer("PlayerSetFace", FaultKind.Refused, () => Click("okButton"));
        var own = PlayedClient.Model.Players.Own;
        Assert.Equal((ScreenType.CharacterEdit, Gender.Male), (Screen, own.Character.Gender));

        // Read after the refusal, so the mushroom missing below is the price of the second try,
        // which Return sends.
        long mushrooms = PlayedClient.Model.Ressources.Mushrooms;
        client.Host.Press(Key.Return);
        client.Settle();
        Assert.Equal((Gender.Female, mushrooms - 1), (own.Character.Gender, PlayedClient.Model.Ressources.Mushrooms));

        // The next visit begins with the face that was bought.
        client.Open(ScreenType.CharacterEdit);
        Assert.Equivalent(own.Character.Portrait, OnTop.Object.GetBelow<PortraitComponent>()!.Character!.Portrait);
    }
}
