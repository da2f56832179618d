using Engine.UI;

namespace Game;

/// <summary>A place for a zone on the picture of a chapter; zones take them in their order.</summary>
public sealed partial class UIChapterMapSpotPanel : UIComponent;
