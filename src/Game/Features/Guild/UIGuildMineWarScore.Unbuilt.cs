namespace Game;

/// <summary>How a mine war stands.</summary>
public partial class UIGuildMineWarScore : UIWidget;
