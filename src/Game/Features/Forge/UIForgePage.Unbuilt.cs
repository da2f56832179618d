namespace Game;

/// <summary>Where equipment is made and improved.</summary>
public partial class UIForgePage : UIScene
{
    public static void OpenContent(string content) => Unbuilt.Tell();
}
