namespace Game;

/// <summary>Runs dungeons, raids and hunting fields.</summary>
public partial class DungeonGameManager : BattleGameManager
{
    public static void SetAutoRepeatOn(bool isOn, bool save) => Unbuilt.Tell();
}
