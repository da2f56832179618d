namespace Game;

/// <summary>What a guild can do together.</summary>
public partial class UIGuildContentsPopup : UIPopup;
