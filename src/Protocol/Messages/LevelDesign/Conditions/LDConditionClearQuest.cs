namespace LevelDesign;

/// <summary>A task of a quest is done.</summary>
[Wire(0x5E707E7C)]
public partial class LDConditionClearQuest : LDConditionBase
{
    public int _questTaskID;
}
