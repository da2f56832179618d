namespace TBL.NPCTable;

/// <summary>A character to talk to.</summary>
[Sheet]
public sealed partial class NPC
{
    [Key] public readonly int NPCID;
    public readonly int Name;
    public readonly int Title;
    public readonly float Scale;
    public readonly int Resource_Path_ID;
    public readonly short ResponseType;
    public readonly string DisplayIconSpriteName;
    public readonly short NormalScriptGroup;
    public readonly short NearScriptGroup;
    public readonly int MonsterID;
    public readonly string HeadFunctionPrefab;
    public readonly string GroundFunctionPrefab;
    public readonly string MapIconName;
    public readonly int NPCType;
    public readonly short InteractRange;
    public readonly bool IsMinimapList;
    public readonly eNPCRoamingType RoamingType;
    public readonly short RoamingRadius;
    public readonly short RoamingRouteID;
    public readonly int ReactionGroup;
    [Length(4)] public readonly int[] ReactionID;
}
