using MultiGame;

namespace Game;

/// <summary>A world object of a kind that acts: characters and props.</summary>
public partial class QXPawn : QXObject
{
    /// <summary>How large it is, compared with its model.</summary>
    public float ScaleFactor { get; set; } = 1;

    public bool IsPlayer => _objectType == eObjectType.PLAYER;

    public bool IsMonster => _objectType is eObjectType.MONSTER or eObjectType.SUMMON;

    public bool IsMercenary => _objectType == eObjectType.MERCENARY;

    public bool IsNPC => _objectType == eObjectType.NPC;
}
