namespace Game;

public partial class Operate
{
    /// <summary>Says whether the camera follows.</summary>
    [Authored]
    public sealed partial class OperateSetCameraMode : OperateItem
    {
        public bool Enable;
    }
}
