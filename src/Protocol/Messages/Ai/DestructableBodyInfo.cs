namespace AI;

/// <summary>A part of a character's body that can be destroyed, and what the character cannot do without it.</summary>
public sealed class DestructableBodyInfo
{
    public string destructableBodyPartName = "";
    public bool useDestructedTrigger;

    /// <summary>The trigger of the animator that fires when the part is destroyed.</summary>
    public string destructedTriggerName = "";

    public List<string> disableAttackTriggerNames = [];
}
