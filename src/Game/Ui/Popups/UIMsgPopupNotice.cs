namespace Game;

/// <summary>A line that tells something in passing.</summary>
public sealed partial class UIMsgPopupNotice : UIMsgPopupBase;
