namespace Game;

/// <summary>Marks operations that an animation starts.</summary>
public sealed partial class OperateByAnimation : Operate;
