namespace Game;

/// <summary>Base of the pages of cut scenes.</summary>
public abstract partial class UIBaseCutScene : UIScene;
