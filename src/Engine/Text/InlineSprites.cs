namespace Engine.Text;

/// <summary>The small pictures that texts hold: emoticons by number, icons by atlas and name.</summary>
public static class InlineSprites
{
    private const string Folder = "UI_New/Atlas/Text/";
    private const string Numbered = "Numbered";

    /// <summary>The sprite with this number; null when there is none.</summary>
    public static Sprite? Find(int number) => Find(Numbered, number.ToString(System.Globalization.CultureInfo.InvariantCulture));

    public static Sprite? Find(string atlas, string name) => Assets.Load<SpriteAtlas>(Folder + atlas)?.Find(name);
}
