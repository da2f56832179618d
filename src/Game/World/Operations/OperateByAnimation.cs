namespace Game;

/// <summary>Marks operations that an animation starts.</summary>
[Waiting("For scenes; none needs it yet.")]
public sealed partial class OperateByAnimation : Operate;
