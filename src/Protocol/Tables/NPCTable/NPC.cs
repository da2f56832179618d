namespace TBL.NPCTable;

/// <summary>A character to talk to.</summary>
[Sheet]
public sealed partial class NPC
{
    /// <summary>The character's table id (its table index in the world).</summary>
    [Key] public readonly int NPCID;
    /// <summary>Text id of the name.</summary>
    public readonly int Name;
    /// <summary>Text id of the subtitle under the name.</summary>
    public readonly int Title;
    public readonly float Scale;
    /// <summary>Id of the TBL.PathInfoTable.CharacterPath row with the body's assets.</summary>
    public readonly int Resource_Path_ID;
    public readonly short ResponseType;
    public readonly string DisplayIconSpriteName;
    /// <summary>ID of the ScriptGroup row with the idle speech-bubble lines.</summary>
    public readonly short NormalScriptGroup;
    public readonly short NearScriptGroup;
    /// <summary>Monster_ID of the Monster row applied to the character at level 1 (battle values, scale, AI).</summary>
    public readonly int MonsterID;
    /// <summary>Name of the marker shown above the name plate.</summary>
    public readonly string HeadFunctionPrefab;
    // Asset-bundle key of a marker object placed at the character's feet, 0.05 above its origin.
    public readonly string GroundFunctionPrefab;
    /// <summary>Sprite name of the map icon in the "AT_HUD" atlas.</summary>
    public readonly string MapIconName;
    public readonly int NPCType;
    /// <summary>Radius of the interaction trigger around the character.</summary>
    public readonly short InteractRange;
    /// <summary>The character is listed on the zone map's object list.</summary>
    public readonly bool IsMinimapList;
    /// <summary>How the character moves when idle.</summary>
    public readonly eNPCRoamingType RoamingType;
    /// <summary>Radius of the sphere in which a roaming character picks its next point.</summary>
    public readonly short RoamingRadius;
    /// <summary>Id of the level-design roaming route that a patrolling character walks.</summary>
    public readonly short RoamingRouteID;
    public readonly int ReactionGroup;
    // Ids of the TBL.Reaction.ReactionGroup rows offered as interactions, one action button per positive id.
    [Length(4)] public readonly int[] ReactionID;
}
