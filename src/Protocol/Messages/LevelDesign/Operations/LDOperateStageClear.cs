/*
 * Carries a StageResult, so the outcome travels with the operation and does not follow from its
 * type.
 */
namespace LevelDesign;

/// <summary>Ends the stage.</summary>
[Wire(0x3F82283E)]
public partial class LDOperateStageClear : LDOperateBase
{
    public StageResult _result;
}
