/*
 * Holds camera settings as plain data; Do stays the empty one of OperateItem, so calling it
 * changes nothing.
 */
namespace Game;

public partial class Operate
{
    /// <summary>Says how the camera might look.</summary>
    [Authored]
    public sealed partial class OperateSetPlayCamera : OperateItem
    {
        public Transform? CameraYaw;
        public Transform? CameraTargetHeight;
        public Transform? CameraLookAtPitch;
        public float duration;
    }
}
