namespace Game;

/// <summary>A line about the game that goes on.</summary>
public sealed partial class UIMsgPopupGameNotice : UIMsgPopupBase;
