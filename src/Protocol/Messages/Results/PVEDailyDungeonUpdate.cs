namespace MultiGame;

/// <summary>How far a daily dungeon has come.</summary>
[Wire(0x7D8C771D)]
public partial class PVEDailyDungeonUpdate : GameUpdateBase
{
    public int RemainObjectiveQuantity;
}
