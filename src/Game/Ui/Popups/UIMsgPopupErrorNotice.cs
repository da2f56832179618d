namespace Game;

/// <summary>A line that tells what went wrong.</summary>
public sealed partial class UIMsgPopupErrorNotice : UIMsgPopupBase;
