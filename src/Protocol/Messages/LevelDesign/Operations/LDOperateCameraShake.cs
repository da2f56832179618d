/*
 * Names the shake by a table id alone and carries no strength or duration.
 */
namespace LevelDesign;

/// <summary>Shakes the camera.</summary>
[Wire(0x127E44C7)]
public partial class LDOperateCameraShake : LDOperateBase
{
    public int _tblID;
}
