namespace LevelDesign;

/// <summary>A task of a quest is to be done.</summary>
[Wire(0xA16055F7)]
public partial class LDConditionExistQuest : LDConditionBase
{
    public int _questTaskID;
}
