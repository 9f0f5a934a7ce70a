namespace KestroGames.Varnquist.Loca;

public static class CharacterLocaHelper
{
    public static string GetClassNameTextID(Class characterClass) => "class_name_" + characterClass.ToIndex();
    public static string LocalizeClassName(Class characterClass) => LocaProvider.Localize(GetClassNameTextID(characterClass));
}
