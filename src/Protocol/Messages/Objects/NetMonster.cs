/*
 * Adds boss and leader flags, a group and its condition ids to a character, and keeps
 * SpawnPosition apart from the inherited position.
 */
using System.Numerics;

namespace MultiGame;

/// <summary>A monster.</summary>
[Wire(0xE551F222)]
public partial class NetMonster : NetCharacter
{
    public bool is_boss;
    public bool is_leader;
    public int GroupID;
    public Vector3 SpawnPosition;
    public List<int> MonsterGroupConditionIdList;
}
