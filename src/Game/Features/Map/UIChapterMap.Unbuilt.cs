namespace Game;

/// <summary>The zones of one chapter.</summary>
public partial class UIChapterMap : UIScene;
