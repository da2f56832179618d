using TBL.DungeonTable;

namespace Game;

/// <summary>Tells of the dungeon to which a party calls, and lets the player join it.</summary>
public partial class UIDungeonPartyEnterPopup : UIPopup
{
    public void SetData(string leaderName, DungeonInfo tblDungeonInfo, int dungeon_level, Action partyEnterCallback) => Unbuilt.Tell();
}
