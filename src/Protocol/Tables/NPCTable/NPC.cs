namespace TBL.NPCTable;

/// <summary>A character to talk to.</summary>
[Sheet]
public sealed partial class NPC
{
    [Key] public readonly int NPCID; // the character's table id (its table index in the world)
    public readonly int Name; // text id of the name
    public readonly int Title; // text id of the subtitle under the name
    public readonly float Scale;
    public readonly int Resource_Path_ID; // id of the TBL.PathInfoTable.CharacterPath row with the body's assets
    public readonly short ResponseType;
    public readonly string DisplayIconSpriteName;
    public readonly short NormalScriptGroup; // ID of the ScriptGroup row with the idle speech-bubble lines
    public readonly short NearScriptGroup;
    public readonly int MonsterID; // Monster_ID of the Monster row applied to the character at level 1 (battle values, scale, AI)
    public readonly string HeadFunctionPrefab; // name of the marker shown above the name plate
    // Asset-bundle key of a marker object placed at the character's feet, 0.05 above its origin.
    public readonly string GroundFunctionPrefab;
    public readonly string MapIconName; // sprite name of the map icon in the "AT_HUD" atlas
    public readonly int NPCType;
    public readonly short InteractRange; // radius of the interaction trigger around the character
    public readonly bool IsMinimapList; // the character is listed on the zone map's object list
    public readonly eNPCRoamingType RoamingType; // how the character moves when idle
    public readonly short RoamingRadius; // radius of the sphere in which a roaming character picks its next point
    public readonly short RoamingRouteID; // id of the level-design roaming route that a patrolling character walks
    public readonly int ReactionGroup;
    // Ids of the TBL.Reaction.ReactionGroup rows offered as interactions, one action button per positive id.
    [Length(4)] public readonly int[] ReactionID;
}
